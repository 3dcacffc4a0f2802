import { type Entry, isEntry, type Post } from '@/journal/post/post';

/** How many posts the service puts on a page. */
const PAGE = 20;

export type Listing = {
  posts: readonly Post[];
  /** Of the posts on show. */
  lastPage: number;
  hasMore: boolean;
  /** Since the last page has come. Later posts have moved up by so many places. */
  deleted: number;
};

export const emptyListing: Listing = { posts: [], lastPage: 0, hasMore: true, deleted: 0 };

type NextPage = Pick<Listing, 'lastPage' | 'hasMore'> & { added: readonly Entry[] };

/**
 * Reads on until there is an entry that isn't listed yet: a page may hold nothing but milestones, and after a deletion
 * the last pages are read again. Only an empty page is the end.
 */
export async function readNext(
  { posts, lastPage, deleted }: Listing,
  read: (page: number) => Promise<readonly Post[]>,
): Promise<NextPage> {
  const listed = new Set(posts.map(({ id }) => id));
  const added: Entry[] = [];
  for (let page = lastPage + 1 - Math.ceil(deleted / PAGE); ; page += 1) {
    const received = await read(page);
    if (received.length === 0) return { added, lastPage: Math.max(lastPage, page - 1), hasMore: false };
    added.push(...received.filter(isEntry).filter(({ id }) => !listed.has(id)));
    received.forEach(({ id }) => listed.add(id));
    const isLast = page === 1 && received.length < PAGE;
    if (page > lastPage && added.length > 0) return { added, lastPage: page, hasMore: !isLast };
  }
}

/** The list may have lost posts while the page was on its way. */
export function withNext(now: Listing, before: Listing, { added, ...rest }: NextPage): Listing {
  return { ...now, ...rest, posts: [...now.posts, ...added], deleted: now.deleted - before.deleted };
}
