/*
 * Checks that merging a fresh copy of plain data with the former one gives back the former objects
 * wherever both say the same, and the new data elsewhere.
 */
import { expect, test } from 'vitest';

import { keepEqual } from '@/services/keepEqual';

const former = { list: [{ id: 'a', tags: ['x'] }, { id: 'b' }], count: 2 };
/**
 * A clone shares no object with `former`, so a `toBe` match proves that the former object was
 * handed back.
 */
const copy = () => structuredClone(former);

test('what says the same stays the same object, around it what is new', () => {
  expect(keepEqual(former, copy())).toBe(former);

  const longer = { ...copy(), list: [...copy().list, { id: 'c' }] };
  const kept = keepEqual(former, longer);
  expect(kept).toEqual(longer);
  expect(kept.list[0]).toBe(former.list[0]);
});

test('what stays is kept however deep it lies in what is new', () => {
  const { list } = keepEqual({ list: former.list }, { list: [...copy().list, { id: 'c' }] });
  expect(list[0]).toBe(former.list[0]);
});

test.each([
  ['a list that got shorter', [1, 2], [1]],
  ['a list in place of a record', { 0: 'a' }, ['a']],
  ['another name with nothing in it', { a: undefined }, { b: undefined }],
  ['a day', { day: new Date(0) }, { day: new Date(1) }],
  ['nothing', { a: {} }, { a: null }],
])('%s is new', (_, before, after) => {
  // Strict, because `toEqual` ignores undefined keys and would take `{ a: undefined }` for `{ b:
  // undefined }`.
  expect(keepEqual(before, after)).toStrictEqual(after);
});
