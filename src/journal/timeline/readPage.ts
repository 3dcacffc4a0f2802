import journalQuery, {
  type APIsjournalBehaviourUnionListingQuery,
} from '@/journal/operations/__generated__/APIsjournalBehaviourUnionListingQuery.graphql';
import type { Post } from '@/journal/post/post';
import { timeZone } from '@/platform/system';
import { fetchQuery } from '@/services/GraphqlClient';

/** Both days or none. */
export type DayRange = { startDate?: string; endDate?: string };

/** Page `pageNum` of the journal, counted from 1: entries and reached milestones, as the service gives them. */
export async function readPage(childId: string, pageNum: number, range: DayRange): Promise<readonly Post[]> {
  const { journalBehaviourUnionListing2: posts } = await fetchQuery<APIsjournalBehaviourUnionListingQuery>(
    journalQuery,
    { id: childId, pageNum, isDayView: true, timezone: timeZone(), ...range },
  );
  return (posts ?? []) as readonly Post[];
}

/** Among all posts of these days. Fails when the service can't be asked. */
export async function findPost(
  childId: string,
  range: DayRange,
  isWanted: (post: Post) => boolean,
): Promise<Post | undefined> {
  for (let page = 1; ; page += 1) {
    const posts = await readPage(childId, page, range);
    const found = posts.find(isWanted);
    if (found || posts.length === 0) return found;
  }
}
