/*
 * Pins down the colour and the place of the score marker, above all at the edges of the parts and
 * at the end of the scale.
 */
import { expect, test } from 'vitest';

import { markerColor, markerOffset } from '@/reports/pieces/scoreScale';

const brackets = [{ point: 0 }, { point: 3, color: 'green' }, { point: 8, color: 'pink' }, { point: 20, color: 'red' }];

test.each([
  [0, 'green'],
  [2, 'green'],
  [3, 'pink'],
  [7, 'pink'],
  [8, 'red'],
  [20, 'red'],
  [21, 'transparent'],
])('a score of %i is marked in %s', (score, color) => {
  expect(markerColor(brackets, score)).toBe(color);
});

// The full score is set back by 11 instead of 8: 19 gives 95 - 8 = 87, and 20 gives 100 - 11 = 89.
test.each([
  [0, -8],
  [19, 87],
  [20, 89],
])('the marker of %i out of 20 starts at %i per cent', (score, offset) => {
  expect(markerOffset(score, 20)).toBe(offset);
});
