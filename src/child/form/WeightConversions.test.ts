/*
 * Checks that whole pounds and ounces survive the way to grams and back, and that grams between
 * two ounces read as the lower one.
 */
import { expect, test } from 'vitest';

import { GramToPounds, KgToGrams, PoundsToGrams } from '@/child/form/WeightConversions';

test('every weight of the steppers comes back as it was saved', () => {
  for (let pounds = 0; pounds <= 12; pounds++) {
    for (let ounces = 0; ounces < 16; ounces++) {
      expect(GramToPounds(PoundsToGrams(pounds, ounces))).toEqual({ lb: pounds, oz: ounces });
    }
  }
});

// 3500 g is about 123.46 ounces: 123 are kept, so 7 pounds and 11 ounces.
test.each([
  [3500, { lb: 7, oz: 11 }],
  [28.3, { lb: 0, oz: 0 }],
  [5900, { lb: 13, oz: 0 }],
])('%d grams read %o', (grams, expected) => {
  expect(GramToPounds(grams)).toEqual(expected);
});

test('pounds and kilograms are sent in grams', () => {
  expect(PoundsToGrams(7, 0)).toBeCloseTo(3175.14659, 8);
  expect(KgToGrams(3, 5)).toBe(3500);
});
