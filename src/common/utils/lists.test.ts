import { expect, it } from 'vitest';

import { getOrderedArray } from './lists';

it('sorts by the given order, strangers first', () => {
  const list = [3, 11, 7, 10].map(value => ({ value }));
  expect(getOrderedArray(list, [10, 11, 3], 'value')).toBe(list);
  expect(list.map(item => item.value)).toEqual([7, 10, 11, 3]);
});
