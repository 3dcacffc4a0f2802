/*
 * Checks how chosen filters become request variables and pill texts, and what remains when one is
 * removed. The recurring point is that 0 is a real choice, while null and an empty text mean no
 * restriction.
 */
import { expect, test } from 'vitest';

import {
  ageAndDuration,
  type AppliedFilters,
  defaultActivityFilters,
  getAdvFiltersInputData,
  getValidActAdvFilters,
  withoutFilter,
} from '@/library/activities/filters/activityFilters';

/**
 * Lays the given choices over defaults that are all null, so a case names only what it sets.
 */
const chosen = (filters: AppliedFilters) => ({ ...defaultActivityFilters, ...filters });

test.each([
  [
    'the first of an enumeration',
    { Difficulty: 0, 'P.R.O.E.': 0, Location: 0 },
    { difficulty: 0, proeChoice: 0, location: 0 },
  ],
  ['"All" of each kind', { Difficulty: '', Domain: null }, {}],
  ['several', { Domain: 3, Frequency: 4 }, { category: 3, frequency: 4 }],
] as const)('the service is asked for what is chosen: %s', (_name, filters, variables) => {
  expect(getAdvFiltersInputData(chosen(filters), { childId: 'c' })).toEqual({ childId: 'c', ...variables });
});

// A longest duration of 0 falls back to 60, whereas a shortest duration of 0 is kept as it is.
test.each([
  [undefined, { durationMin: 0, durationMax: 60 }],
  [
    { DurationMin: 10, DurationMax: 45 },
    { durationMin: 10, durationMax: 45 },
  ],
  [
    { DurationMin: 0, DurationMax: 0 },
    { durationMin: 0, durationMax: 60 },
  ],
])('a duration of %j', (Duration, variables) => {
  expect(ageAndDuration({ id: 'a', age_min: 549, age_max: 731 }, { Duration })).toEqual({
    ageMin: 549,
    ageMax: 731,
    ...variables,
  });
});

test.each([
  ['Domain', 1, 'Social / Emotional'],
  ['Difficulty', 0, 'Too easy'],
  ['Duration', { DurationMin: 0, DurationMax: 60 }, '0-60 min'],
  ['Location', null, undefined],
  ['Difficulty', '', undefined],
] as const)('the pill of %s %j', (advFilterCat, value, text) => {
  const selectedAdvanceFilters = chosen({ [advFilterCat]: value });
  expect(getValidActAdvFilters({ advFilterCat, selectedAdvanceFilters })).toBe(text);
});

// `Location: 0` has to count as chosen. Otherwise removing the domain would already return an
// empty object. The removed category is reset to null while another remains.
test('a removed filter leaves the others, and with the last one none is left', () => {
  const left = withoutFilter(chosen({ Domain: 3, Location: 0 }), 'Domain');
  expect(left).toEqual(chosen({ Location: 0 }));
  expect(withoutFilter(left, 'Location')).toEqual({});
});
