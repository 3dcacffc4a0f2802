import dayjs from 'dayjs';

import { buildDateToSQLFmt, calendarDaysBetween, type DateValue, getAge } from '@/common/utils/dates';

/** Ages in days, first and last */
const windows = [
  [534, 579],
  [717, 762],
  [885, 945],
];
const DAYS_AFTER_FIRST = 15;

/** Whether the autism screening can be taken once more: at its ages, and between them soon after the first one. */
export function isRescreenAvailable(dob: DateValue, firstOfGroup: DateValue): boolean {
  const age = getAge(dob, 'days');
  if (windows.some(([from, to]) => from <= age && age <= to)) return true;
  if (!firstOfGroup) return false;
  const day = dayjs(buildDateToSQLFmt(firstOfGroup));
  const ageThen = calendarDaysBetween(dob, day);
  const isBetween = windows.slice(1).some(([next], i) => windows[i][1] < ageThen && ageThen < next);
  return isBetween && getAge(day, 'days') < DAYS_AFTER_FIRST;
}

/** The last age at which the interview is still offered */
export const isInFollowupAge = (dob: DateValue) => getAge(dob, 'days') <= 945;
