import type { Child } from '@/common/types';
import { getChildAgeDateFormat, getChildAgeInDays } from '@/common/utils/dates';

type Birth = Pick<Child, 'dob' | 'isBirthPremature' | 'birthPrematureWeek'>;

/** Detection in videos is made for children younger than this, counted as if born on time. */
const SMART_DETECTION_BEFORE_DAY = 1098;

/** How many weeks too early the child was born. Nothing when the week isn't known. */
export function prematureNote({ isBirthPremature, birthPrematureWeek }: Birth): string {
  return isBirthPremature && birthPrematureWeek ? `(Pre ${40 - birthPrematureWeek}w)*` : '';
}

/** "20 months 5 days ", or "4 m 9 d (Pre 7w)*" for a child born early, whose age is not corrected. */
export function ageLine(child: Birth): string {
  const note = prematureNote(child);
  return `${getChildAgeDateFormat(child.dob, note !== '')} ${note}`;
}

export function isInSmartDetectionAge({ dob, isBirthPremature, birthPrematureWeek }: Birth): boolean {
  return getChildAgeInDays(dob, isBirthPremature, birthPrematureWeek) < SMART_DETECTION_BEFORE_DAY;
}
