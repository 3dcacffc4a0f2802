/*
 * Checks that a day turned into a date and back is still the same day, in zones far ahead of and
 * behind UTC and on days when clocks change. Each case sets TZ before it makes a date, as both
 * functions work in local time.
 */
import { afterEach, expect, test } from 'vitest';

import { dateOfDay, dayOfDate } from '@/platform/plainDay';

const home = process.env.TZ;
afterEach(() => {
  process.env.TZ = home;
});

test.each([
  ['Pacific/Kiritimati', '2024-02-29'],
  ['Pacific/Pago_Pago', '2024-12-31'],
  ['America/New_York', '2024-03-10'],
  // Its clocks went forward at midnight: that day has no 00:00.
  ['America/Sao_Paulo', '2018-11-04'],
  ['Asia/Kathmandu', '2021-01-01'],
])('in %s the picker shows and returns %s', (zone, day) => {
  process.env.TZ = zone;
  const shown = dateOfDay(day);
  expect(shown.getDate()).toBe(Number(day.slice(-2)));
  expect(dayOfDate(shown)).toBe(day);
});
