/*
 * Checks that the card gets five columns from the named bracket on, filled up with empty ones, and
 * that an unknown bracket starts at the first column.
 */
import { expect, test } from 'vitest';

import { columnsFrom, onCard } from './progressColumns';

const column = (age: string) => ({ age, age_bracket: `${age} Months`, status: [1, 2, 3, null] });
const three = ['12-15', '15-18', '18-24'].map(column);

test.each([
  ['12-15 Months', ['12-15', '15-18', '18-24', '', '']],
  ['18-24 Months', ['18-24', '', '', '', '']],
  ['5+ Years', ['12-15', '15-18', '18-24', '', '']],
])('from the bracket %s on, the card shows five columns', (bracket, ages) => {
  expect(onCard(columnsFrom(three, bracket)).map(({ age }) => age)).toEqual(ages);
});
