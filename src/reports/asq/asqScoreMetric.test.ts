/*
 * Pins down how an age picks a row of the cutoff tables, how a score becomes a band and when a
 * screening counts as passed. The cases sit on and just past the limits, and one test checks the
 * tables themselves. Most cases use area 1, communication.
 */
import { expect, test } from 'vitest';

import { AGE_RANGE, CUTOFF_MAP } from '@/reports/asq/asqCutoffTables';
import { asqPassOf, bandOf, getScoreMetricByAgeMax } from '@/reports/asq/asqScoreMetric';

// Bounds are inclusive: day 91 is still in the first row, day 92 in the second. Past 2013, or
// without an age, there are no cutoffs.
test.each([
  [0, { cutoff: 22.77, closeCutoff: 34.6 }],
  [91, { cutoff: 22.77, closeCutoff: 34.6 }],
  [92, { cutoff: 34.6, closeCutoff: 43.6 }],
  [2013, { cutoff: 33.19, closeCutoff: 43.1 }],
  [2014, {}],
  [undefined, {}],
])('communication up to day %s is held against %o', (days, metric) => {
  expect(getScoreMetricByAgeMax(days, 1)).toEqual(metric);
});

test('every cut-off stands below its close one', () => {
  for (const area of [1, 2, 3, 4, 5]) {
    const { cutoffs, close_cutoffs } = CUTOFF_MAP[area]!;
    expect([cutoffs.length, close_cutoffs.length]).toEqual([AGE_RANGE.length, AGE_RANGE.length]);
    // The message names area and row, counted from 1, so a mistyped number can be found in the
    // table.
    cutoffs.forEach((cutoff, row) => expect(cutoff, `area ${area}, row ${row + 1}`).toBeLessThan(close_cutoffs[row]));
  }
});

/**
 * Builds the least that bandOf reads, with one communication answer per score.
 */
const screening = (ageMax: number | null, ...scores: number[]) => ({
  question: { ageMax },
  responses: { edges: scores.map(score => ({ node: { score, question: { asqArea: 1 } } })) },
});

// At 396 days the limits are 15.64 and 30. So 15 is below, 20 and 30 are close, and 35 is above.
// An empty list of answers adds up to 0, but null answers give no score at all.
test.each([
  ['at the cut-off', screening(396, 10, 5), 'below'],
  ['between the two', screening(396, 10, 10), 'close'],
  ['at the close cut-off', screening(396, 30), 'close'],
  ['above both', screening(396, 35), 'above'],
  ['without an answer in the area', screening(396), 'below'],
  ['without answers at all', { question: { ageMax: 396 }, responses: null }, 'none'],
  ['past the last questionnaire', screening(2014, 35), 'none'],
])('communication %s', (_, result, band) => {
  expect(bandOf(result, 1).band).toBe(band);
});

test.each([
  ['areas that have failed', '1,3', null, false],
  ['answers, and none that has failed', null, screening(396, 35).responses, true],
  ['neither', null, null, undefined],
])('with %s', (_, failedAreas, responses, isPass) => {
  expect(asqPassOf({ failedAreas, responses })).toBe(isPass);
});
