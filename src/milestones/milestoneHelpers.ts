import dayjs from 'dayjs';

import { Enums } from '@/common/Enums';

const { H, M, L } = Enums.ClinicalPercentageRelevance;

const levels = [
  { level: H, text: 'High', coloredDots: 3 },
  { level: M, text: 'Medium', coloredDots: 2 },
  { level: L, text: 'Low', coloredDots: 1 },
];

/** The first `coloredDots` of three dots are filled. */
export function getClinicalRelevanceLevel(level?: number | null): { text: string; coloredDots: number } {
  const { text, coloredDots } = levels.find(known => known.level === level) ?? { text: 'None', coloredDots: 0 };
  return { text, coloredDots };
}

/** "Mar 05, 2024", or the form of a date while there is none. */
export function showValidDate(date?: string | Date | null): string {
  return date ? dayjs(date).format('MMM DD, YYYY') : 'MM/DD/YYYY';
}
