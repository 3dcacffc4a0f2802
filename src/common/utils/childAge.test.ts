/*
 * Pins the age limits at their edges, pairing the last day inside a limit with the first day
 * outside it, for children born on time and early.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';

import { ageLine, isInSmartDetectionAge, isPastAnswers, wasAddedPastAnswers } from '@/common/utils/childAge';

const bornDaysAgo = (days: number, birthPrematureWeek?: number) => ({
  dob: dayjs().subtract(days, 'day').format('YYYY-MM-DD'),
  isBirthPremature: birthPrematureWeek !== undefined,
  birthPrematureWeek,
});

// 100 days are 3 months of 30.5 days and 8.5 days over, rounded down to 8. An unknown week gives
// no note, so the long form stays, with its blank at the end.
test.each([
  [bornDaysAgo(100), '3 months 8 days '],
  [bornDaysAgo(100, 32), '3 m 8 d (Pre 8w)*'],
  [bornDaysAgo(100, 38), '3 m 8 d (Pre 2w)*'],
  [{ ...bornDaysAgo(100), isBirthPremature: true, birthPrematureWeek: null }, '3 months 8 days '],
])('the age of %o reads "%s"', (child, line) => {
  expect(ageLine(child)).toBe(line);
});

// The limit itself is already too old. Ten missing weeks take off 70 days: 1150 counts as 1080,
// 1168 as 1098.
test.each([
  [bornDaysAgo(1097), true],
  [bornDaysAgo(1098), false],
  [bornDaysAgo(1150, 30), true],
  [bornDaysAgo(1168, 30), false],
  [{ ...bornDaysAgo(1098), isBirthPremature: true, birthPrematureWeek: null }, false],
])('%o is young enough for smart detection: %s', (child, isYoungEnough) => {
  expect(isInSmartDetectionAge(child)).toBe(isYoungEnough);
});

test('who was added on the last day for answers still has milestones, a day later none', () => {
  const added = (days: number) => ({
    dob: '2018-03-01',
    createdAt: dayjs('2018-03-01').add(days, 'day').toISOString(),
  });
  expect([2195, 2196].map(days => wasAddedPastAnswers(added(days)))).toEqual([false, true]);
});

// 2251 days less 56 are 2195, still within the limit.
test('a child born eight weeks early can answer milestones eight weeks longer', () => {
  const children = [bornDaysAgo(2195), bornDaysAgo(2196), bornDaysAgo(2251, 32), bornDaysAgo(2252, 32)];
  expect(children.map(isPastAnswers)).toEqual([false, true, false, true]);
});
