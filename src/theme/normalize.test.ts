/*
 * Checks how sizes are scaled and rounded, on a made-up screen whose density and height each case
 * sets.
 */
import { PixelRatio } from 'react-native';
import { expect, test, vi } from 'vitest';

import { fontPixel, heightPixel, widthPixel } from '@/theme/normalize';

/**
 * Hoisted, because vi.mock runs before the imports. The tests change this one object, and
 * normalize reads the factors anew on each call.
 */
const screen = vi.hoisted(() => ({ widthFactor: 1, heightFactor: 1 }));
vi.mock('@/theme/screenMeasures', () => screen);

// The first row: 14 × 0.9 = 12.6, to the nearest third 12.67, then 13.
test.each([
  { scale: 3, height: 0.9, size: 14, becomes: 13 },
  { scale: 2, height: 1, size: 20.8, becomes: 21 },
  { scale: 2, height: 1, size: 12.49, becomes: 13 }, // to the pixel first: 12.5
  { scale: 1, height: 1, size: 12.49, becomes: 12 },
])('$size on a screen of $scale pixels a unit, $height of it high, is $becomes', ({ scale, height, size, becomes }) => {
  vi.spyOn(PixelRatio, 'roundToNearestPixel').mockImplementation(length => Math.round(length * scale) / scale);
  screen.heightFactor = height;
  expect(fontPixel(size)).toBe(becomes);
});

test('a window that is only lower than its screen shrinks heights alone', () => {
  vi.spyOn(PixelRatio, 'roundToNearestPixel').mockImplementation(length => length);
  screen.heightFactor = 0.95;
  expect([heightPixel(100), widthPixel(100)]).toEqual([95, 100]);
});
