/*
 * Pins the sentence that resultTextBySection gives for a section, its review flag and its score.
 */
import { expect, test } from 'vitest';

import { resultTextBySection } from '@/reports/swyc/swycScores';

/**
 * Spelled out instead of imported, so a changed wording in swycScores makes these cases fail.
 */
const meets = 'Appears to meet expectations';

// In the last case the flag is known, but section 6 goes by its score.
test.each([
  [1, true, 3, 'Discuss with pediatrician'],
  [5, true, 1, 'Consider bringing up your concerns with your physician'],
  [6, false, 2, 'Discuss with pediatrician'],
  [6, true, 0, meets],
  [7, true, 9, 'Probable Depression'],
  [7, true, 10, 'Possible Depression'],
  [7, true, 12, 'Possible Depression'],
  [7, true, 13, 'Probable Depression'],
  [7, false, 12, meets],
  [9, true, 1, ''],
  [5, null, null, 'Not available'],
  [6, false, null, 'Not available'],
])('section %i, to review: %s, score %i reads %s', (section, needsReview, score, text) => {
  expect(resultTextBySection(section, needsReview, score)).toBe(text);
});
