/*
 * Checks weakestAreaOf with a single lowest score, a tie, an empty list and no trend.
 */
import { expect, test } from 'vitest';

import { weakestAreaOf } from '@/smartdetection/results/weakestAreaOf';

/**
 * The position gives the area, counted from 1: in trend(80, 65, 90, 70) the 65 belongs to area 2,
 * for which the first case expects Language.
 */
const trend = (...scores: number[]) => JSON.stringify(scores.map((comp_dq, index) => ({ area: index + 1, comp_dq })));

test.each([
  ['the lowest score', trend(80, 65, 90, 70), { label: 'Language', activityCategory: 3 }],
  ['two lowest scores', trend(65, 65, 90, 70), { label: undefined, activityCategory: undefined }],
  ['no scores', '[]', null],
  ['no trend', null, null],
])('%s', (_, text, expected) => {
  expect(weakestAreaOf(text)).toEqual(expected);
});
