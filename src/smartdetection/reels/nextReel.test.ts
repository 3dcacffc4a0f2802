/*
 * Pins down the days and month that nextReel returns for three fixed pairs of birth date and
 * current date, read as local midnight.
 */
import { expect, test } from 'vitest';

import { nextReel } from '@/smartdetection/reels/nextReel';

test.each([
  ['on the month’s own day', '2025-07-06', '2026-01-06', { days: 31, month: 6 }],
  ['in the middle of a month of life', '2025-07-31', '2026-01-06', { days: 25, month: 6 }],
  ['born on a day that February has not', '2025-01-29', '2026-02-27', { days: 1, month: 13 }],
])('%s', (_, dob, today, expected) => {
  expect(nextReel(dob, `${today}T00:00`)).toEqual(expected);
});
