import type { UploadTarget } from '@/common/types';
import createJournalEntry, {
  type APIsCreateJournalEntryMutation,
} from '@/journal/operations/__generated__/APIsCreateJournalEntryMutation.graphql';
import updateJournalEntry, {
  type APIsUpdateJournalEntryMutation,
} from '@/journal/operations/__generated__/APIsUpdateJournalEntryMutation.graphql';
import { constructInputData, type Entry } from '@/journal/saving/entry';
import { rememberSent } from '@/journal/saving/sentEntries';
import { sendMutation } from '@/services/GraphqlClient';
import type { Outcome } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';

export type SavedEntry = { journalId: string; targets: readonly UploadTarget[] };

type Payload = { journal?: { id: string } | null; fileUploadData?: UploadTarget[] | null } | null | undefined;

/** Sends the text and asks for places for the new files. Never fails: the outcome says what went wrong. */
export async function saveEntry(entry: Entry): Promise<Outcome<SavedEntry>> {
  const input = constructInputData(entry);
  if (entry.journalId) {
    const { data, failure } = await sendMutation<APIsUpdateJournalEntryMutation>(updateJournalEntry, input);
    return failure ? { failure } : taken(data.updateJournal);
  }
  const { data, failure } = await sendMutation<APIsCreateJournalEntryMutation>(createJournalEntry, input);
  if (failure) return { failure };
  const outcome = taken(data.createJournal);
  if (outcome.data) await rememberSent(outcome.data.journalId);
  return outcome;
}

function taken(payload: Payload): Outcome<SavedEntry> {
  if (!payload?.journal) return { failure: { message: requestTexts.unusable, fromService: false } };
  return { data: { journalId: payload.journal.id, targets: payload.fileUploadData ?? [] } };
}
