/*
 * Pins the age limit from both sides, 60 months still by screen and 61 the journal alone, and the
 * fallback for a screen without a list.
 */
import { expect, test } from 'vitest';

import { quickActions } from '@/journal/quickActions';

test.each([
  ['CareGivers', 60, ['parent', 'daycare', 'nanny', 'clinic', 'family']],
  ['CareGivers', 61, ['entry']],
  ['Milestones', 12, ['entry', 'timeline', 'caregivers']],
  ['HomeTab', 0, ['entry', 'milestones', 'timeline', 'caregivers']],
])('%s at %i months offers %j', (screen, age, expected) => {
  expect(quickActions(screen, age).map(({ action }) => action)).toEqual(expected);
});
