/*
 * Pins the rule for picking a child after a load: stored choice first, then the list's first
 * child, or no change.
 */
import { expect, test } from 'vitest';

import { childToSelect } from '@/child/selectedChild';

const ada = { id: 'ChildType-1', firstName: 'Ada' };
const ben = { id: 'ChildType-2', firstName: 'Ben' };

// In the first row the stored record says Benny, yet the expected child is Ben: only the stored id
// counts once the list has that child.
test.each([
  ['the last choice, as the service has it now', JSON.stringify({ ...ben, firstName: 'Benny' }), {}, ben],
  ['a last choice that the list lacks', '{"id":"ChildType-9"}', ada, { id: 'ChildType-9' }],
  ['the first child when nothing was chosen', null, {}, ada],
  ['no change when nothing is stored but one is selected', 'null', ben, undefined],
  ['the first child when the stored one is unreadable', '{"id":', ben, ada],
])('selects %s', (_name, stored, selected, expected) => {
  expect(childToSelect([ada, ben], stored, selected)).toEqual(expected);
});

test('selects nothing from an empty list', () => {
  expect(childToSelect([], null, {})).toBeUndefined();
});
