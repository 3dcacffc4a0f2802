/*
 * Leads a parent through the follow-up interview on the items that an autism assessment found
 * risky. The interview record holds the whole progress: `levelId` is the level to answer now,
 * `failedItems` the items that still count, `answers` what was said so far. It is created by
 * `prepareInterview` or by the first mutation. New answers reach `answerLevel` through the second
 * mutation, and it moves `levelId` to another level of the same item, to the next failed item, or
 * to null once the interview is completed.
 */
import { interviewLevels, QuestionKind, type InterviewLevel } from '../../content/screenings/interview';
import {
  AssessmentKind,
  AssessmentStatus,
  RiskLevel,
  type Assessment,
  type Interview,
  type InterviewAnswer,
} from '../../records/screenings';
import { newId } from '../../records/state';
import type { Context, Resolvers } from '../context';
import { ownAssessment, ownInterview } from './access';
import { connection } from './connection';
import { questionRecord } from './questions';
import { autismResult, riskyItems } from './scores';
import { interviewsOf } from './standing';

/**
 * The functions that take this need no signed-in user, only the state and the time; a whole
 * `Context` fits as well.
 */
type Clock = Pick<Context, 'state' | 'now'>;

interface LevelAnswer {
  followupQuestionId?: string;
  isYes?: boolean;
  customResponse?: string;
}

interface LevelInput {
  followupAssessment2Id?: string;
  followupLevelId?: string;
  followupResponses2?: LevelAnswer[];
}

export const interviews: Resolvers = {
  Query: {
    followupAssessment2: (_, { id }: { id: string }, context) => ownInterview(id, context),

    followupResponses2(
      _,
      { followupAssessment2Id, questionId }: { followupAssessment2Id: string; questionId: string },
      context,
    ) {
      const { answers } = ownInterview(followupAssessment2Id, context);
      // `questionId` is the id of the screening item here, not of a question in the interview, so
      // the answers from all levels of that item come back.
      return answers.filter(answer => levelOfQuestion(answer.questionId).itemId === questionId);
    },

    followupQuestions2: (_, { followupLevelId }: { followupLevelId: string }) =>
      findLevel(followupLevelId)?.questions ?? [],

    mchatFailedQuestionsResponse(
      _,
      { questionId, assessmentId }: { questionId: string; assessmentId: string },
      context,
    ) {
      return ownAssessment(assessmentId, context).answers.find(answer => answer.questionId === questionId) ?? null;
    },

    getPreviousLevelYesQuestions(
      _,
      { followupLevelId, followupAssessment2Id }: { followupLevelId: string; followupAssessment2Id: string },
      context,
    ) {
      const interview = ownInterview(followupAssessment2Id, context);
      const level = findLevel(followupLevelId);
      return level ? earlierYes(level, interview) : [];
    },
  },

  Mutation: {
    /** An interview that was begun goes on where it was left */
    createFollowupAssessment2(_, { input }: { input: { assessmentId?: string } }, context) {
      const assessment = ownAssessment(input.assessmentId, context);
      if (assessment.kind !== AssessmentKind.autism || assessment.status !== AssessmentStatus.completed) {
        throw new Error('There’s no result to follow up on.');
      }
      const [begun] = interviewsOf(assessment, context.state);
      if (begun?.status === AssessmentStatus.completed) throw new Error('This interview has already been completed.');
      return { followupAssessment2: begun ?? newInterview(assessment, context) };
    },

    createFollowupResponse2(_, { input }: { input: LevelInput }, context) {
      const interview = ownInterview(input.followupAssessment2Id, context);
      const level = findLevel(input.followupLevelId ?? null);
      if (!level) throw new Error('We couldn’t find this question.');
      // Both sides are found in `interviewLevels`, so comparing the objects themselves is enough.
      // Answers to a level that is done are neither checked nor stored again; the reply is the
      // level where the interview stands now.
      const isAnswered = interview.answers.some(({ questionId }) => levelOfQuestion(questionId) === level);
      // who has not heard that an answer arrived sends it once more
      if (interview.levelId === level.id) answerLevel(interview, level, input.followupResponses2 ?? [], context);
      else if (!isAnswered) throw new Error('This question can’t be answered now.');
      return { nextFollowupLevel: findLevel(interview.levelId) ?? null };
    },
  },

  FollowupAssessment2Type: {
    assessment: ({ assessmentId }: Interview, _, { state }) => state.assessments.find(({ id }) => id === assessmentId),
    followupLevel: ({ levelId }: Interview) => findLevel(levelId),
  },

  FollowupLevelType: {
    question: ({ itemId }: InterviewLevel) => questionRecord(itemId),
    followupQuestions: ({ questions }: InterviewLevel) => connection(questions),
  },

  FollowupQuestionType: {
    followupLevel: ({ id }: { id: string }) => levelOfQuestion(id),
  },

  FollowupResponse2Type: {
    followupQuestion: ({ questionId }: InterviewAnswer) =>
      levelOfQuestion(questionId).questions.find(({ id }) => id === questionId),
  },
};

/** A result of medium risk waits for its interview, also when the app is closed before the parent has read of it */
export function prepareInterview(assessment: Assessment, clock: Clock): void {
  // The old interview goes first, so a repeated call leaves at most one for the assessment, and
  // none when the result isn't medium.
  clock.state.interviews = clock.state.interviews.filter(({ assessmentId }) => assessmentId !== assessment.id);
  if (autismResult(assessment).level === RiskLevel.medium) newInterview(assessment, clock);
}

function newInterview(assessment: Assessment, { state, now }: Clock): Interview {
  const failedItems = riskyItems(assessment);
  // The first level is looked up from `failedItems[0]`, so the list must not be empty. A call from
  // `prepareInterview` brings at least 3 items, because medium starts there.
  if (failedItems.length === 0) throw new Error('There’s nothing to follow up on.');
  const interview: Interview = {
    id: newId(state, 'FollowupAssessment2Type'),
    childId: assessment.childId,
    assessmentId: assessment.id,
    status: AssessmentStatus.inProgress,
    levelId: firstLevel(failedItems[0]).id,
    failedItems,
    answers: [],
    updatedAt: now().toISOString(),
  };
  state.interviews.push(interview);
  return interview;
}

/**
 * The checks come before the interview is changed, so an error in one of them leaves its answers
 * and its level as they were. `level` has to be the one where the interview stands, which the
 * mutation has compared already.
 */
export function answerLevel(interview: Interview, level: InterviewLevel, given: LevelAnswer[], clock: Clock): void {
  const createdAt = clock.now().toISOString();
  const answers = given.map(({ followupQuestionId, isYes, customResponse }) => {
    const question = level.questions.find(({ id }) => id === followupQuestionId);
    if (!question) throw new Error('We couldn’t find this question.');
    const chosenId = `${customResponse ?? ''}`;
    // Such a question asks to pick one of the things confirmed a level before, so the chosen id
    // must belong to a question answered yes there.
    if (
      question.options === QuestionKind.earlierYes &&
      !earlierYes(level, interview).some(({ id }) => id === chosenId)
    ) {
      throw new Error('Please choose one of the answers.');
    }
    const id = newId(clock.state, 'FollowupResponse2Type');
    return { id, questionId: question.id, isYes: isYes === true, chosenId, createdAt };
  });
  // `level.outcome` gets places, not ids, counted from 0 in the order of `level.questions`: yes,
  // no, yes becomes [0, 2].
  const yes = level.questions.flatMap(({ id }, place) =>
    answers.some(answer => answer.questionId === id && answer.isYes) ? place : [],
  );
  if (answers.length < level.questions.length) throw new Error('Please answer all questions.');
  if (yes.length < level.minYesCount) throw new Error('Select at least one response');

  interview.answers.push(...answers);
  interview.updatedAt = createdAt;
  // A number is the position of another level of the same item, which is asked next. Anything else
  // settles the item: 'passed' takes it off the failed items, otherwise it stays there and counts
  // in `interviewResult`.
  const outcome = level.outcome(yes);
  if (typeof outcome === 'number') {
    interview.levelId = interviewLevels.find(
      ({ itemId, position }) => itemId === level.itemId && position === outcome,
    )!.id;
    return;
  }
  // This must come before the item is removed. With items a, b, c and b passed, it finds c; after
  // the removal `indexOf` would give -1, and the interview would go back to a.
  const next = nextItem(interview, level.itemId);
  if (outcome === 'passed') interview.failedItems = interview.failedItems.filter(id => id !== level.itemId);
  interview.levelId = next ? firstLevel(next).id : null;
  if (!next) interview.status = AssessmentStatus.completed;
}

/** The items before this one are settled already */
function nextItem({ failedItems }: Interview, itemId: string): string | undefined {
  return failedItems[failedItems.indexOf(itemId) + 1];
}

/**
 * Looks only at the level one position before, within the same item; where there is none, the list
 * is empty.
 */
function earlierYes({ itemId, position }: InterviewLevel, { answers }: Interview) {
  const earlier = interviewLevels.find(level => level.itemId === itemId && level.position === position - 1);
  return (earlier?.questions ?? []).filter(({ id }) =>
    answers.some(({ questionId, isYes }) => questionId === id && isYes),
  );
}

/**
 * Takes the first match, so the levels of an item have to be listed in the order they are asked.
 */
function firstLevel(itemId: string): InterviewLevel {
  return interviewLevels.find(level => level.itemId === itemId)!;
}

export function findLevel(id: string | null): InterviewLevel | undefined {
  return interviewLevels.find(level => level.id === id);
}

function levelOfQuestion(questionId: string): InterviewLevel {
  return interviewLevels.find(({ questions }) => questions.some(({ id }) => id === questionId))!;
}
