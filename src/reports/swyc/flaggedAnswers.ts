import { Enums } from '@/common/Enums';
import { nodesOf } from '@/common/utils/lists';
import type { APIsAssessmentQuery } from '@/screening/operations/__generated__/APIsAssessmentQuery.graphql';
import type { APIsAssessmentSwycResponseQuery } from '@/screening/operations/__generated__/APIsAssessmentSwycResponseQuery.graphql';

type Present<T> = NonNullable<T>;
export type Answer = Present<Present<APIsAssessmentSwycResponseQuery['response']['getAllResponse']>[number]>;
export type Question = Present<Present<APIsAssessmentQuery['response']['questions']>[number]>;
export type Option = { value?: number | null; label?: string | null };

const { DEVELOPMENTAL, FAMILY } = Enums.SWYCSection;

export const chosenOptions = ({ swycOptions }: Pick<Answer, 'swycOptions'>): Option[] =>
  nodesOf(swycOptions).flatMap(({ option }) => option ?? []);

/** The answers of a section that are worth a talk, in the order in which they were asked. */
export function flaggedAnswers(section: number, answers: readonly Answer[]): Answer[] {
  return answers.filter(answer => {
    const chosen = chosenOptions(answer);
    if (!chosen.length) return false;
    if (section === DEVELOPMENTAL) return (chosen[0].value ?? 0) <= 1;
    // Of the family's questions some take several answers.
    return section === FAMILY ? chosen.some(({ value }) => value !== 0) : chosen[0].value !== 0;
  });
}

export type FlaggedQuestion = { text: string; options: Option[]; chosen: Option[] };

/** The questions behind those answers, with all that could have been chosen. */
export function filterFailedFamOrEmoQuestion(
  questions: readonly Question[],
  flagged: readonly Answer[],
): FlaggedQuestion[] {
  return questions.flatMap(question => {
    const answer = flagged.find(one => one.question?.text === question.text);
    return answer
      ? [{ text: question.text ?? '', options: nodesOf(question.options), chosen: chosenOptions(answer) }]
      : [];
  });
}
