/*
 * Tests the journal resolvers directly on a sample family, without a server. The family helper
 * builds a new state for each test, together with a context for each of two users that share this
 * state, so what one writes the other can look for. One test covers paging, order and the date
 * range, the other who sees a sensitive entry.
 */
import { expect, it } from 'vitest';
import { startFamily } from '../../families';
import type { Context } from '../context';
import { journal } from './journal';

/**
 * One fixed moment serves as clock and as date of new entries, so a run that passes midnight
 * doesn't mix two days.
 */
const now = new Date();
const today = now.toISOString().slice(0, 10);

function family() {
  const { state } = startFamily('sample', now);
  const [maya, erik] = state.users;
  const [ella] = state.children;
  const by = (user: typeof maya): Context => ({ state, user, token: '', address: '', now: () => now });
  type Post = { id: string; day: string };
  const list = (context: Context, given: object): Post[] =>
    journal.Query.journalBehaviourUnionListing2({}, { childId: ella.id, ...given }, context, {} as never) as Post[];
  const write = (input: object) =>
    journal.Mutation.createJournal({}, { input: { childId: ella.id, date: today, ...input } }, by(maya), {} as never);
  return { state, maya: by(maya), erik: by(erik), list, write };
}

it('gives every post once, the latest day first, and an empty page after the last', () => {
  const { maya, list } = family();
  // Nine pages have to reach beyond the end of the sample journal. The empty last page below shows
  // that they do, so the joined pages are the whole journal.
  const pages = [1, 2, 3, 4, 5, 6, 7, 8, 9].map(pageNum => list(maya, { pageNum }));
  const all = pages.flat();
  expect(pages[0]).toHaveLength(20);
  expect(pages.at(-1)).toEqual([]);
  // A post that appeared on two pages would make the set smaller than the list.
  expect(new Set(all.map(({ id }) => id)).size).toBe(all.length);
  // Compares the days only; the order of posts within a day isn't tested here.
  expect(all.map(({ day }) => day)).toEqual(
    all
      .map(({ day }) => day)
      .toSorted()
      .toReversed(),
  );

  // Index 30 lies on the second page, so the range is tested with a day that isn't at the top. All
  // posts of that day have to fit on one page for the comparison to hold.
  const { day } = all[30];
  const ofDay = list(maya, { pageNum: 1, startDate: day, endDate: day });
  expect(ofDay).toEqual(all.filter(post => post.day === day));
});

it('shows a sensitive entry to its writer alone', () => {
  const { maya, erik, list, write } = family();
  write({ description: 'Between us', isSensitive: true });
  // Searches the whole page as text, so the words would be noticed in any member of a post.
  const texts = (context: Context) => JSON.stringify(list(context, { pageNum: 1 }));
  expect(texts(maya)).toContain('Between us');
  expect(texts(erik)).not.toContain('Between us');
});
