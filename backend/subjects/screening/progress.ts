import { autismItems, type AutismItem } from '../../content/screenings/autism';
import { questionsOf, sectionsOf } from '../../content/screenings/development';
import type { Assessment } from '../../records/screenings';

type Answered = Pick<Assessment, 'months' | 'answers'>;

/** What is still to answer: nobody is asked twice who comes back, or has gone back to change an answer */
export function openItem({ answers }: Pick<Assessment, 'answers'>): AutismItem | undefined {
  return autismItems.find(({ id }) => !answers.some(({ questionId }) => questionId === id));
}

export function currentItem(assessment: Pick<Assessment, 'answers'>): AutismItem {
  return openItem(assessment) ?? autismItems[autismItems.length - 1];
}

export function openSection({ months, answers }: Answered): number | undefined {
  return sectionsOf(months).find(section =>
    questionsOf(months, section).some(({ id }) => !answers.some(({ questionId }) => questionId === id)),
  );
}

export function currentSection(assessment: Answered): number {
  return openSection(assessment) ?? sectionsOf(assessment.months).at(-1)!;
}
