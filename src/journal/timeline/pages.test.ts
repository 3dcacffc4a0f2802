/*
 * Checks the paging of the journal against a made-up service that cuts an array into pages of 20.
 * Each test reads with `more`, which puts `readNext` and `withNext` together, and then compares
 * what is listed. Deletions and additions are played by handing a changed array to the next read.
 */
import { expect, test } from 'vitest';

import type { Post } from '@/journal/post/post';
import { emptyListing, type Listing, readNext, withNext } from '@/journal/timeline/pages';

/**
 * Both ends count: `entries(1, 19)` makes 19 posts.
 */
const entries = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({ __typename: 'JournalType', id: `${from + index}` }) as Post);
/**
 * Ids start at 1001, so they don't meet those of the entries used here. The spread comes first, so
 * that the new `__typename` wins.
 */
const milestones = (count: number) =>
  entries(1001, 1000 + count).map(post => ({ ...post, __typename: 'BehaviourDetailType' }) as Post);

/** The service's pages of 20, as they are when they are asked for. */
const journal = (posts: readonly Post[]) => async (page: number) => posts.slice((page - 1) * 20, page * 20);

/**
 * The same listing is `now` and `before`, as if nothing was deleted during the read; `deleted` is
 * 0 afterwards.
 */
const more = async (listing: Listing, read: ReturnType<typeof journal>) =>
  withNext(listing, listing, await readNext(listing, read));
const ids = ({ posts }: Listing) => posts.map(({ id }) => Number(id));

test.each<[string, readonly Post[], { listed: number; hasMore: boolean }]>([
  ['nothing', [], { listed: 0, hasMore: false }],
  ['less than a page', entries(1, 19), { listed: 19, hasMore: false }],
  ['a page', entries(1, 20), { listed: 20, hasMore: true }],
  ['a page that is thinned by milestones', [...milestones(5), ...entries(1, 30)], { listed: 15, hasMore: true }],
  ['a page of nothing but milestones', [...milestones(20), ...entries(1, 3)], { listed: 3, hasMore: true }],
])('%s', async (_, posts, { listed, hasMore }) => {
  // A short page is the end only when it is page 1. After 20 milestones the three entries come
  // from page 2, so `hasMore` stays true.
  const listing = await more(emptyListing, journal(posts));
  expect(listing).toMatchObject({ hasMore });
  expect(listing.posts).toHaveLength(listed);
});

// With 20 deletions, entries 41 to 60 move up to page 2, which was read before. `readNext` has to
// go back to that page, or they would be skipped.
test.each([1, 20, 21])('after %i deletions no later entry is skipped, and none is there twice', async deletions => {
  const all = entries(1, 70);
  const first = await more(emptyListing, journal(all));
  const second = await more(first, journal(all));
  const left = all.slice(deletions);
  let listing: Listing = { ...second, posts: second.posts.slice(deletions), deleted: deletions };
  while (listing.hasMore) listing = await more(listing, journal(left));
  expect(ids(listing)).toEqual(left.map(({ id }) => Number(id)));
});

// Entry 0 pushes 20 onto page 2, where it is dropped as listed already. Entries 21 to 39 are
// added, which makes 39; entry 0 itself isn't listed.
test('an entry that somebody else adds moves the pages, but nothing is there twice', async () => {
  const all = entries(1, 45);
  const first = await more(emptyListing, journal(all));
  const second = await more(first, journal([...entries(0, 0), ...all]));
  expect(ids(second)).toEqual(ids({ ...second, posts: all.slice(0, 39) }));
});
