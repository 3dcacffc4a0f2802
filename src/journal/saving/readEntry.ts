import type { PickedMedia } from '@/common/types';
import { savingTexts } from '@/journal/journalTexts';
import getJournalDetails, {
  type APIsGetJournalDetailsQuery,
} from '@/journal/operations/__generated__/APIsGetJournalDetailsQuery.graphql';
import type { Behaviour, EntryText } from '@/journal/saving/entry';
import { fetchQuery } from '@/services/GraphqlClient';
import { gone } from '@/services/outcome';

export type StoredEntry = EntryText & { media: PickedMedia[]; behaviours: Behaviour[] };

/** An entry as the service has it now. Fails as refused when the service doesn't have it any more. */
export async function readEntry(journalId: string, childId: string): Promise<StoredEntry> {
  const { journalDetailQuery: detail } = await fetchQuery<APIsGetJournalDetailsQuery>(getJournalDetails, {
    journalId,
    childId,
  });
  if (!detail) throw gone(savingTexts.gone);
  return {
    date: plainDay(detail.date),
    description: detail.description ?? '',
    isSensitive: Boolean(detail.is_sensitive),
    isReviewWithPhysician: Boolean(detail.is_review_with_physician),
    media: detail.has_file ? [...(detail.multimedia_urls ?? [])] : [],
    behaviours: [...(detail.behaviours ?? [])],
  };
}

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** "05 Mar 2024" is "2024-03-05". Not every phone reads such a text as a date. */
export function plainDay(text: string): string {
  const [day, month, year] = text.split(' ');
  return `${year}-${String(MONTHS.indexOf(month) + 1).padStart(2, '0')}-${day.padStart(2, '0')}`;
}
