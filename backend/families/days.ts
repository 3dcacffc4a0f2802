/*
 * Reckons days and times back from a given now, in UTC throughout.
 */
import type { Day } from '../records/children';

/** The day that lies so many months and days back */
export function dayBefore(now: Date, { months = 0, days = 0 }): Day {
  // Starts from the first of the month, because 31 March less a month would otherwise overflow
  // into March again. The day is then capped at the month's last, here 28 or 29 February, before
  // the days are taken off.
  const day = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - months, 1));
  const lastOfMonth = new Date(Date.UTC(day.getUTCFullYear(), day.getUTCMonth() + 1, 0)).getUTCDate();
  day.setUTCDate(Math.min(now.getUTCDate(), lastOfMonth) - days);
  return day.toISOString().slice(0, 10);
}

export function hoursBefore(now: Date, hours: number): string {
  return new Date(now.getTime() - hours * 60 * 60 * 1000).toISOString();
}
