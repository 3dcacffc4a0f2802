/*
 * Walks the marker along its scale, with ages before, at and beyond both ends.
 */
import { expect, test } from 'vitest';

import { rangeMapper } from '@/milestones/journey/rangeMapper';

test.each([
  [2, 1, 6, -10],
  [2, 2, 6, 10],
  [2, 3, 6, 35],
  [2, 6, 6, 101],
  [2, 7, 6, 120],
  [2, 4, 10, 35],
  [2, 9, 10, 90],
  [2, 8, 9, 75],
  [4, 4, 4, 10],
  [0, 0, 3, 10],
])('from %i, the age of %i months up to %i moves the marker by %i', (start, age, end, shift) => {
  expect(rangeMapper(start, age, end)).toBe(`translate(${shift},0)`);
});

test('an age that is no number leaves the marker where it is', () => {
  // Every comparison with NaN is false, so no place is found and no shift is made.
  expect(rangeMapper(2, NaN, 6)).toBeUndefined();
});
