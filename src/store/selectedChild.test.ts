/*
 * Checks which record `childToSelect` picks from a list for a given earlier choice.
 */
import { expect, test } from 'vitest';

import { childToSelect } from '@/store/selectedChild';

const ada = { id: 'ChildType-1', firstName: 'Ada' };
const ben = { id: 'ChildType-2', firstName: 'Ben' };

// The first name "Benny" differs from the list's "Ben" to prove that the list's record comes back,
// not the one passed in.
test.each([
  ['the chosen child, as the service has it now', [ada, ben], { ...ben, firstName: 'Benny' }, ben],
  ['no other child when the list lacks the chosen one', [ada, ben], { id: 'ChildType-9' }, undefined],
  ['the first child when none was chosen', [ada, ben], {}, ada],
  ['nothing from an empty list', [], {}, undefined],
])('selects %s', (_name, children, selected, expected) => {
  expect(childToSelect(children, selected)).toEqual(expected);
});
