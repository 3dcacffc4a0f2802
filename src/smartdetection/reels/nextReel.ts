import dayjs, { type ConfigType } from 'dayjs';

import { ageCalculator } from '@/common/utils/dates';

/** How many days there are to the film of which month, counted from the day of birth. */
export function nextReel(dob: string, now: ConfigType = new Date()) {
  const today = dayjs(now);
  const { days } = ageCalculator({ fromDate: dob, toDate: today });
  return { days: Math.abs(today.daysInMonth() - days), month: Math.ceil(today.diff(dob, 'month', true)) };
}
