import type { Child } from '@/common/types';
import { buildDateToSQLFmt, getChildAgeDateFormat, getChildAgeInDays, calendarDaysBetween } from '@/common/utils/dates';

type Birth = Pick<Child, 'dob' | 'isBirthPremature' | 'birthPrematureWeek'>;

/** The app's limits, in days of age. */
export const ageLimits = {
  /** The first age bracket of the milestones begins. */
  firstMilestone: 30,
  /** Detection in videos is made for children younger than this. */
  smartDetection: 1098,
  /** The last age bracket ends. */
  lastMilestone: 1829,
  /** Older children keep their record, but nothing is added to it. */
  lastAnswer: 2195,
} as const;

/** How many weeks too early the child was born. Nothing when the week isn't known. */
export function prematureNote({ isBirthPremature, birthPrematureWeek }: Birth): string {
  return isBirthPremature && birthPrematureWeek ? `(Pre ${40 - birthPrematureWeek}w)*` : '';
}

/** "20 months 5 days ", or "4 m 9 d (Pre 7w)*" for a child born early, whose age is not corrected. */
export function ageLine(child: Birth): string {
  const note = prematureNote(child);
  return `${getChildAgeDateFormat(child.dob, note !== '')} ${note}`;
}

/** The age that the limits count by: as if born on time. */
export function ageInDays({ dob, isBirthPremature, birthPrematureWeek }: Birth): number {
  return getChildAgeInDays(dob, isBirthPremature, birthPrematureWeek);
}

export const isInSmartDetectionAge = (child: Birth) => ageInDays(child) < ageLimits.smartDetection;

/** The milestones can still be looked at, but no longer answered. */
export const isPastAnswers = (child: Birth) => ageInDays(child) > ageLimits.lastAnswer;

/** The profile was made so late after the birth that there never were milestones to answer. */
export function wasAddedPastAnswers({ dob, createdAt }: Pick<Child, 'dob' | 'createdAt'>): boolean {
  return calendarDaysBetween(dob, buildDateToSQLFmt(createdAt)) > ageLimits.lastAnswer;
}
