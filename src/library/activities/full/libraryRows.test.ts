/*
 * Checks the order of the rows, the headings and the placeholder. Rows are reduced to plain texts
 * first, so keys and heading sizes are not covered.
 */
import { expect, test } from 'vitest';

import { libraryRows, type Told } from '@/library/activities/full/libraryRows';

/**
 * The cast allows an activity with nothing but an id, the only part of it that `libraryRows`
 * reads.
 */
const told = (id: string, isTried: boolean, rating: number | null = null) =>
  ({ activity: { id }, isTried, rating }) as Told;

const shown = (list: readonly Told[], difficulty: number | null = null) =>
  libraryRows(list, difficulty).map(row =>
    row.kind === 'heading' ? row.title : row.kind === 'activity' ? row.activity.id : 'No Activities Found',
  );

// The ratings appear as 1, 2, 0 and not in numeric order. In the last case the filter is 0, which
// must not be taken for no filter, and the activity rated 1 drops out.
test.each([
  ['nothing', [], null, ['Try these activities', 'No Activities Found']],
  [
    'tried, and rated from "Perfect" to "Too easy"',
    [told('easy', true, 0), told('new', false), told('hard', true, 2), told('plain', true), told('good', true, 1)],
    null,
    [
      'Try these activities',
      'new',
      'Tried activities',
      'plain',
      'Difficulty: Perfect',
      'good',
      'Difficulty: Too hard',
      'hard',
      'Difficulty: Too easy',
      'easy',
    ],
  ],
  [
    'rated without having been tried: in both places',
    [told('a', false, 1)],
    null,
    ['Try these activities', 'a', 'Tried activities', 'Difficulty: Perfect', 'a'],
  ],
  [
    'filtered by "Too easy"',
    [told('easy', true, 0), told('good', true, 1)],
    0,
    ['Try these activities', 'No Activities Found', 'Tried activities', 'Difficulty: Too easy', 'easy'],
  ],
])('the library shows %s', (_name, list, difficulty, rows) => {
  expect(shown(list, difficulty)).toEqual(rows);
});
