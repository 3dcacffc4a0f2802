import type { Assessment } from '../../records/screenings';

const AREAS = [1, 2, 3, 4, 5];
const DISCUSSED_UP_TO = 35;
const DAYS_A_MONTH = 30.5;
/** A form serves for a while longer than its age */
const DAYS_OF_GRACE = 46;

/** These results come from a clinic, with one answer for each of the five areas: the area's points */
export function asqQuestionId(months: number, area: number): string {
  return `QuestionType-asq-${months}-${area}`;
}

export function asqQuestion(id: string) {
  const [, months, area] = /^QuestionType-asq-(\d+)-(\d)$/.exec(id)?.map(Number) ?? [];
  return area ? { id, asqArea: area, ageMax: Math.floor(months * DAYS_A_MONTH) + DAYS_OF_GRACE } : undefined;
}

export function asqFailedAreas({ months, answers }: Assessment): number[] {
  return AREAS.filter(area =>
    answers.some(({ questionId, option }) => questionId === asqQuestionId(months, area) && option <= DISCUSSED_UP_TO),
  );
}
