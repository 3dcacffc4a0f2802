import { Enums } from '@/common/Enums';
import type { APIsAssessmentFollowupBaseQuery } from '@/screening/operations/__generated__/APIsAssessmentFollowupBaseQuery.graphql';

export type Interview = NonNullable<APIsAssessmentFollowupBaseQuery['response']['followupAssessment2']>;
export type Level = NonNullable<Interview['followupLevel']>;
export type Question = { id: string; text?: string | null; options?: number | null };

/** What the parent has answered on a level, which is sent as a whole */
export type Answers = {
  /** The ids of the questions answered yes */
  yes: readonly string[];
  /** The one question has been answered, be it with a no. */
  isTouched: boolean;
  /** Of the questions answered yes earlier, the chosen one */
  earlierId?: string;
};

export const noAnswers: Answers = { yes: [], isTouched: false };

export const questionsOf = ({ followupQuestions }: Level): Question[] =>
  followupQuestions?.edges?.flatMap(edge => edge?.node ?? []) ?? [];

export const asksForEarlierYes = ({ options }: Question) =>
  options === Enums.FollowupQuestionOptions.QUESTIONS_WITH_YES_RESPONSES;

/** The one level on which only one thing can be true */
const isSingleChoice = ({ position, question }: Level) => position === 2 && question?.position === 1;

export function withTick(answers: Answers, level: Level, questionId: string): Answers {
  const others = isSingleChoice(level) ? [] : answers.yes.filter(id => id !== questionId);
  return { ...answers, yes: answers.yes.includes(questionId) ? others : [...others, questionId] };
}

export const hasTooFewYes = ({ yes }: Answers, { minYesCount }: Level) => yes.length < (minYesCount ?? 0);

export const isComplete = (answers: Answers, level: Level) =>
  !hasTooFewYes(answers, level) && (!questionsOf(level).some(asksForEarlierYes) || answers.earlierId !== undefined);

/** One answer for each question, or the one that was chosen */
export function responsesOf(answers: Answers, level: Level) {
  const questions = questionsOf(level);
  const asking = questions.find(asksForEarlierYes);
  if (asking) return [{ followupQuestionId: asking.id, isYes: true, customResponse: answers.earlierId }];
  return questions.map(({ id }) => ({ followupQuestionId: id, isYes: answers.yes.includes(id), customResponse: '' }));
}
