/*
 * Checks which ages a section lists and in what order, folded and unfolded, for the developmental
 * and the autism screening.
 */
import { expect, it } from 'vitest';

import { reportRows } from './reportRows';

/**
 * The two status codes that count as past; null and the 1 below don't.
 */
const [completed, missed] = [2, 6];
/**
 * Ages are numbered from 1 in the order given, so the expected lists read as positions.
 */
const items = (...statuses: (number | null)[]) => statuses.map((status, i) => ({ age_bracket: i + 1, status }));

// With five past, the last three reversed give 5, 4, 3. With none past, the first three are taken
// instead and give 3, 2, 1.
it.each([
  ['five past', items(completed, missed, completed, completed, missed, null), [5, 4, 3], [5, 4, 3, 2, 1], true],
  ['three past', items(completed, null, missed, completed), [4, 3, 1], [4, 3, 1], false],
  ['none past', items(null, 1, null, null, null), [3, 2, 1], [5, 4, 3, 2, 1], true],
  ['only two ages', items(null, null), [2, 1], [2, 1], true],
])('lists the developmental results, latest first: %s', (_, data, collapsed, unfolded, canUnfold) => {
  const shown = [true, false].map(isCollapsed => reportRows(data, true, isCollapsed));
  expect(shown.map(({ rows }) => rows.map(({ age_bracket }) => age_bracket))).toEqual([collapsed, unfolded]);
  expect(shown.map(one => one.canUnfold)).toEqual([canUnfold, canUnfold]);
});

it('lists every age of the autism screening, with or without a result', () => {
  const { rows, canUnfold } = reportRows(items(completed, null, null, missed), false, true);
  expect([rows.map(({ age_bracket }) => age_bracket), canUnfold]).toEqual([[4, 3, 2, 1], false]);
});
