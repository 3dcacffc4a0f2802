import type { Child, Day } from '../records/children';

export const DAY_MS = 24 * 60 * 60 * 1000;
const TERM_WEEK = 40;
const FIRST_TERM_WEEK = 37;

export function isPremature(child: Child): boolean {
  return child.birthPrematureWeek < FIRST_TERM_WEEK;
}

/** Whole days since birth, less the weeks by which a premature child came early */
export function ageInDays(child: Child, now: Date): number {
  return Math.floor((now.getTime() - adjustedBirth(child)) / DAY_MS);
}

/** The day on which the child reaches an age in days */
export function dayOfAge(child: Child, days: number): Day {
  return new Date(adjustedBirth(child) + days * DAY_MS).toISOString().slice(0, 10);
}

/** The last day that can be today somewhere: east of Greenwich it can be tomorrow already */
export function latestDay(now: Date): Day {
  return new Date(now.getTime() + 14 * 60 * 60 * 1000).toISOString().slice(0, 10);
}

function adjustedBirth(child: Child): number {
  const weeksEarly = isPremature(child) ? TERM_WEEK - child.birthPrematureWeek : 0;
  return Date.parse(child.dob) + weeksEarly * 7 * DAY_MS;
}
