/*
 * Checks the messages of both tabs at the edges of their age limits, with children whose birth
 * dates are counted back from today so that the cases do not age.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';

import { whyNoAutismScreening, whyNoDevelopmentScreening } from './unavailable';

/**
 * The two dates cover both endings of the message: `mchat` holds a real day that gets printed,
 * while "None" for `swyc` does not parse, so no next date is added.
 */
const child = (dob: dayjs.Dayjs) => ({
  firstName: 'Ella',
  dob: dob.format('YYYY-MM-DD'),
  firstAssessmentDate: { mchat: '2027-03-04', swyc: 'None' },
});
/**
 * Counting from the start of the day keeps the age a whole number of days.
 */
const days = (age: number) => child(dayjs().startOf('day').subtract(age, 'day'));
const months = (age: number) => child(dayjs().startOf('day').subtract(age, 'month'));

test.each([
  [700, true, /^Screening windows have been adjusted .* Ella's premature birth/],
  [533, false, /due to Ella’s age\. The next screening is available on 04 Mar 2027\.$/],
  [946, false, /^The MCHAT screening is only available until a child is 30 months old/],
])('at %i days, premature: %s, the autism tab says why', (age, isPremature, text) => {
  expect(whyNoAutismScreening(days(age), isPremature)).toMatch(text);
});

// Both limits belong to the range: 534 and 945 give no reason, while 533 and 946 above do.
test('between its ages the autism tab has no reason to give', () => {
  expect([534, 945].map(age => whyNoAutismScreening(days(age), false))).toEqual([undefined, undefined]);
});

test.each([
  [67, true, 'Screening is only available until a child is 66 months old.'],
  [66, true, expect.stringContaining('premature birth')],
  [66, false, 'Screening is unavailable at this time due to Ella’s age.'],
])('at %i months, premature: %s, the development tab says why', (age, isPremature, text) => {
  expect(whyNoDevelopmentScreening(months(age), isPremature)).toEqual(text);
});
