/*
 * Serves the questions of a screening and takes its answers. createResponse sends a development
 * form to answerSection, a section at a time, and any other kind to answerItem, one yes or no at a
 * time. Both store through keep before they ask openItem or openSection what is left, and touch
 * then completes the assessment if nothing is.
 */
import { autismItems } from '../../content/screenings/autism';
import { findFormQuestion, questionsOf, sectionsOf } from '../../content/screenings/development';
import { NotificationKind } from '../../records/notifications';
import {
  AssessmentKind,
  AssessmentStatus,
  YesNo,
  type Assessment,
  type ScreeningAnswer,
} from '../../records/screenings';
import { newId, type State } from '../../records/state';
import type { Context, Resolvers } from '../context';
import { tellParents } from '../messages';
import { ownAssessment } from './access';
import { connection } from './connection';
import { prepareInterview } from './interview';
import { openItem, openSection } from './progress';
import { questionRecord } from './questions';

interface FormAnswer {
  questionId?: string;
  option?: number;
  optionIds?: string[];
  tellUsMore?: string;
}

/**
 * One shape for both ways of answering: swycSection and inputs belong to a development form, while
 * questionId, option and isBack belong to a yes or no item.
 */
interface ResponseInput {
  assessmentId?: string;
  questionId?: string;
  option?: number;
  isBack?: boolean;
  swycSection?: number;
  inputs?: FormAnswer[];
}

export const screeningAnswers: Resolvers = {
  Query: {
    questionCount: () => autismItems.length,

    question: (_, { id }: { id: string }) => questionRecord(id),

    allSection: (_, { assessmentId }: { assessmentId: string }, context) =>
      sectionsOf(ownAssessment(assessmentId, context).months),

    questions(_, { assessmentId, swycSection }: { assessmentId: string; swycSection?: number }, context) {
      const { months } = ownAssessment(assessmentId, context);
      return questionsOf(months, swycSection ?? 0).map(({ id }) => questionRecord(id));
    },

    getAllResponse(_, { assessmentId, sectionId }: { assessmentId: string; sectionId?: number }, context) {
      const { months, answers } = ownAssessment(assessmentId, context);
      const asked = questionsOf(months, sectionId ?? 0);
      return answers.filter(({ questionId }) => asked.some(({ id }) => id === questionId));
    },
  },

  Mutation: {
    createResponse(_, { input }: { input: ResponseInput }, context) {
      const assessment = ownAssessment(input.assessmentId, context);
      if (assessment.kind === AssessmentKind.development) {
        answerSection(assessment, input.swycSection ?? 0, input.inputs ?? [], context);
        return { nextAreaOrSection: openSection(assessment) ?? null };
      }
      const place = autismItems.findIndex(({ id }) => id === input.questionId);
      if (place < 0) throw new Error('We couldn’t find this question.');
      // Going back stores nothing and returns the answer to the item before. At place 0 the index
      // is -1, which gives no id and no answer, hence the error.
      if (input.isBack) {
        const former = answerTo(autismItems[place - 1]?.id, assessment);
        if (!former) throw new Error('This is the first question.');
        return { response: former };
      }
      const response = answerItem(assessment, autismItems[place].id, input.option, context);
      return { response, nextQuestionId: openItem(assessment)?.id ?? null };
    },
  },

  ResponseType: {
    text: ({ option }: ScreeningAnswer) => `${option}`,
    score: ({ option }: ScreeningAnswer) => option,
    question: ({ questionId }: ScreeningAnswer) => questionRecord(questionId),
    moreNotes: ({ id, note }: ScreeningAnswer) => (note ? { id: `MoreNoteType-${id}`, text: note } : null),
    swycOptions({ id, questionId, optionIds }: ScreeningAnswer) {
      const options = findFormQuestion(questionId)?.question.options ?? [];
      // Follows the order of the stored ids and drops an id that the question doesn't offer.
      const chosen = optionIds.flatMap(optionId => options.find(option => option.id === optionId) ?? []);
      return connection(chosen.map(option => ({ id: `SwycResponseOptionType-${id}-${option.id}`, option })));
    },
  },
};

export function answerTo(questionId: string | undefined, { answers }: Assessment): ScreeningAnswer | undefined {
  return answers.find(answer => answer.questionId === questionId);
}

export function answerItem(
  assessment: Assessment,
  questionId: string,
  option: number | undefined,
  clock: Pick<Context, 'state' | 'now'>,
): ScreeningAnswer {
  if (option !== YesNo.yes && option !== YesNo.no) throw new Error('Please answer yes or no.');
  // Has to be read before keep, which overwrites the former answer in place. A first answer counts
  // as changed.
  const isChanged = answerTo(questionId, assessment)?.option !== option;
  const response = keep(assessment, { questionId, option, optionIds: [], note: '' }, clock.state);
  touch(assessment, openItem(assessment) === undefined, clock);
  // Runs after touch, so it covers both the answer that completes the screening and a later
  // correction of a completed one. Repeating the same answer does not prepare the interview again.
  if (isChanged && assessment.status === AssessmentStatus.completed) prepareInterview(assessment, clock);
  return response;
}

/** A section is kept whole or not at all */
export function answerSection(
  assessment: Assessment,
  section: number,
  inputs: FormAnswer[],
  clock: Pick<Context, 'state' | 'now'>,
): void {
  const questions = questionsOf(assessment.months, section);
  if (questions.length === 0) throw new Error('We couldn’t find this section.');
  // Every question of the section is checked before the first answer is stored, so an error here
  // leaves the assessment as it was.
  const given = questions.map(question => {
    const input = inputs.find(({ questionId }) => questionId === question.id);
    const chosen = question.options.filter(({ id }) => input?.optionIds?.includes(id));
    if (chosen.length === 0 || (chosen.length > 1 && !question.isMultipleAnswer)) {
      throw new Error(`Please answer the question "${question.text}"`);
    }
    // The highest value among the chosen options counts: values 0 and 2 give option 2. At least
    // one option is chosen by now, so the input exists and Math.max doesn't run on an empty list.
    return {
      questionId: question.id,
      option: Math.max(...chosen.map(({ value }) => value)),
      optionIds: input!.optionIds!,
      note: `${input!.tellUsMore ?? ''}`,
    };
  });
  for (const answer of given) keep(assessment, answer, clock.state);
  touch(assessment, openSection(assessment) === undefined, clock);
}

/**
 * Keeps one answer for each question. A repeated answer changes the former object, which holds on
 * to its id and its place in the list.
 */
function keep(assessment: Assessment, given: Omit<ScreeningAnswer, 'id'>, state: State): ScreeningAnswer {
  const former = answerTo(given.questionId, assessment);
  if (former) return Object.assign(former, given);
  const answer = { id: newId(state, 'ResponseType'), ...given };
  assessment.answers.push(answer);
  return answer;
}

/**
 * Each call renews updatedAt, but the step to completed happens once. Later corrections return
 * early, so the parents aren't told a second time, and the status doesn't go back.
 */
function touch(assessment: Assessment, isComplete: boolean, clock: Pick<Context, 'state' | 'now'>): void {
  assessment.updatedAt = clock.now().toISOString();
  if (!isComplete || assessment.status === AssessmentStatus.completed) return;
  assessment.status = AssessmentStatus.completed;
  tellParents(clock, assessment, (by, child) => ({
    kind: NotificationKind.parentCompletedAssessment,
    title: `${by} finished a screening`,
    text: `The answers about ${child} are complete.`,
  }));
}
