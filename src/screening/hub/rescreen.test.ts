/*
 * Each case is built from today's date, so the table never ages: one day count gives the birth
 * date, another the time of the first screening.
 */
import dayjs from 'dayjs';
import { expect, it } from 'vitest';

import { isInFollowupAge, isRescreenAvailable } from './rescreen';

const daysAgo = (days: number) => dayjs().startOf('day').subtract(days, 'day');
const born = (age: number) => daysAgo(age).format('YYYY-MM-DD');

// Taken 5 days ago at 584 days means at 579, still inside a window; at 585 it means 580, in the
// gap.
it.each([
  [533, null, false],
  [534, null, true],
  [579, null, true],
  [580, null, false],
  [717, null, true],
  [763, null, false],
  [885, null, true],
  [946, null, false],
  // taken at 600 days of age
  [614, 14, true],
  [615, 15, false],
  // at the edge of the gap
  [584, 5, false],
  [585, 5, true],
])('at %i days, %s days after the first one, it can be taken again: %s', (age, sinceFirst, expected) => {
  const first = sinceFirst === null ? undefined : daysAgo(sinceFirst).add(9, 'hour').toISOString();
  expect(isRescreenAvailable(born(age), first)).toBe(expected);
});

it('offers the interview until the last day of the screening', () => {
  expect([945, 946].map(age => isInFollowupAge(born(age)))).toEqual([true, false]);
});
