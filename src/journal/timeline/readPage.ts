import journalQuery, {
  type APIsjournalBehaviourUnionListingQuery,
} from '@/journal/operations/__generated__/APIsjournalBehaviourUnionListingQuery.graphql';
import type { Post } from '@/journal/post/post';
import { timeZone } from '@/platform/system';
import { fetchQuery } from '@/services/GraphqlClient';
import { lost } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';

/** Both days or none. */
export type DayRange = { startDate?: string; endDate?: string };

/** Page `pageNum` of the journal, counted from 1: entries and reached milestones, as the service gives them. */
export async function readPage(childId: string, pageNum: number, range: DayRange): Promise<readonly Post[]> {
  const { journalBehaviourUnionListing2: posts } = await fetchQuery<APIsjournalBehaviourUnionListingQuery>(
    journalQuery,
    { id: childId, pageNum, isDayView: true, timezone: timeZone(), ...range },
  );
  // Without a list nobody knows what is in the journal; only an empty one says that there is nothing.
  if (!posts) throw lost(requestTexts.unusable);
  return posts as readonly Post[];
}
