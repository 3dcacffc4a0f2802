import { autismItems } from './autism';

/** A question is answered by yes or no, or by choosing one of the questions answered yes on the level before */
export const QuestionKind = { yesNo: 0, earlierYes: 2 } as const;

export interface InterviewQuestion {
  id: string;
  text: string;
  options: number;
}

/** How an item ends, or the position of its next level */
export type Outcome = 'passed' | 'failed' | number;

export interface InterviewLevel {
  id: string;
  itemId: string;
  position: number;
  text: string;
  minYesCount: number;
  questions: InterviewQuestion[];
  /** what follows, by the places of the questions that were answered yes */
  outcome(yes: number[]): Outcome;
}

/** The one item about hearing asks for a test's result, of which there is only one */
const HEARING = 1;

export const interviewLevels: InterviewLevel[] = autismItems.flatMap(({ id: itemId, signs }, item) => {
  const level = (
    position: number,
    given: Pick<InterviewLevel, 'text' | 'outcome'> & { questions: string[]; options?: number; minYesCount?: number },
  ): InterviewLevel => ({
    minYesCount: 0,
    ...given,
    id: `FollowupLevelType-${item}-${position}`,
    itemId,
    position,
    questions: given.questions.map((text, i) => ({
      id: `FollowupQuestionType-${item}-${position}-${i}`,
      text,
      options: given.options ?? QuestionKind.yesNo,
    })),
  });

  const hearingTest = level(2, {
    text: 'What did his/her last hearing test show?',
    questions: ['Normal hearing', 'Less than normal hearing', 'No clear result, or no test yet'],
    minYesCount: 1,
    outcome: ([result]) => (result === 0 ? 'passed' : 'failed'),
  });
  const mostOften = level(2, {
    text: '',
    questions: ['Which of these does he/she do most often?'],
    options: QuestionKind.earlierYes,
    outcome: () => 3,
  });
  return [
    level(1, {
      text: 'Which of these does your child do?',
      questions: signs,
      outcome: yes => (yes.length === 0 ? 'failed' : yes.length === 1 ? 3 : 2),
    }),
    item === HEARING ? hearingTest : mostOften,
    level(3, {
      text: '',
      questions: ['Has he/she done this several times in the past week?'],
      outcome: yes => (yes.length > 0 ? 'passed' : 'failed'),
    }),
  ];
});
