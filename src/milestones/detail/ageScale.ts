import { convertDaysToMonths_Days } from '@/common/utils/dates';
import { isEmpty } from '@/common/utils/text';

/** By how much the marker stands right of the band's left edge, for each seventh of the band. */
const STEPS = [21.25, 42.5, 63.75, 85, 106.25, 127.5, 160];

const BEFORE = -10;
const AT_START = 0;
const AT_END = 170;
const AFTER = 180;

/** Where the marker of an age stands against the ages of the band. */
export function progressMapper(start: number, value: number, end: number): number | undefined {
  if (value < start) return BEFORE;
  if (value === start) return AT_START;
  if (value === end) return AT_END;
  if (value > end) return AFTER;
  return STEPS.find((_, index) => value < start + ((end - start) * (index + 1)) / STEPS.length);
}

/** "1m 14d"; a label of one part is shorter and starts further right. */
export function ageLabel(age?: number | null | ''): string {
  if (isEmpty(age)) return '';
  const { totalMonths, days } = convertDaysToMonths_Days(Number(age));
  if (totalMonths && days) return `${totalMonths}m ${days}d`;
  if (totalMonths) return `   ${totalMonths}m`;
  return days ? `   ${days}d` : '';
}
