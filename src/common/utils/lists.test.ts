/*
 * Checks the order that the list helpers give, including ties and unknown values.
 */
import { expect, it } from 'vitest';

import { getOrderedArray, newestFirst } from './lists';

// 7 is not in the order, so `indexOf` gives -1 and puts it before position 0.
it('sorts by the given order, strangers first', () => {
  const list = [3, 11, 7, 10].map(value => ({ value }));
  expect(getOrderedArray(list, [10, 11, 3], 'value')).toBe(list);
  expect(list.map(item => item.value)).toEqual([7, 10, 11, 3]);
});

it('of two with the same time, the later in the list is the newer', () => {
  const list = ['2026-01-02', '2026-03-01', '2026-03-01'].map((createdAt, id) => ({ createdAt, id }));
  expect(newestFirst(list).map(({ id }) => id)).toEqual([2, 1, 0]);
});
