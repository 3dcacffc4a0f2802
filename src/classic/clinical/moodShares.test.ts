/*
 * Checks the rounded shares, including that the divisor is the reported total: five moods of 1
 * with a total of 4 give 25 each.
 */
import { expect, test } from 'vitest';

import { moodShares } from './moodShares';

test.each([
  [{ overall: 3, HAPPY: 1, SAD: 2 }, [0, 33, 0, 67, 0]],
  [{ overall: 4, EXTREMELY_HAPPY: 1, HAPPY: 1, NEUTRAL: 1, SAD: 1, EXTREMELY_SAD: 1 }, [25, 25, 25, 25, 25]],
  [{ overall: 0, HAPPY: 1 }, undefined],
  [{ HAPPY: 1 }, undefined],
])('the moods %o divide into %o', (report, shares) => {
  expect(moodShares(report)?.map(({ share }) => Math.round(share))).toEqual(shares);
});
