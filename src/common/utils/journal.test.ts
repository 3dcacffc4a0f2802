/*
 * Feeds the journal grouping a mixed, unsorted list and checks which days come out, and in what
 * order.
 */
import { expect, it } from 'vitest';

import { getDateWiseJournalData } from './journal';

const entry = (date: string, id: string) => ({ __typename: 'JournalType', date, id });
const milestone = (date_behaviour: string, id: string) => ({
  __typename: 'BehaviourDetailType',
  date_behaviour,
  id,
});

it('groups the items by day, latest first, each day in the order given', () => {
  // Each kind keeps its day under another name. The article lies within the range but is dropped
  // for its kind, the last entry for its day.
  const items = [
    milestone('2024-03-01', 'a'),
    entry('2024-02-28', 'b'),
    entry('2024-03-01', 'c'),
    { __typename: 'ArticleType', date: '2024-02-29', id: 'd' },
    entry('2024-03-02', 'e'),
  ];
  const days = getDateWiseJournalData(items, '2024-02-28', '2024-03-01');
  expect(days.map(day => [day.date, ...day.journalData.map(item => item.id)])).toEqual([
    ['2024-03-01', 'a', 'c'],
    ['2024-02-28', 'b'],
  ]);
  // No day fits a range that ends before it begins.
  expect(getDateWiseJournalData(items, '2024-03-01', '2024-02-28')).toEqual([]);
});
