/*
 * Sends an entry as one mutation, an update when it has a journalId and a create otherwise, and
 * brings both answers into one outcome. The id from the answer is remembered before the outcome
 * goes back, so that findArrived doesn't later take this entry for an attempt that got no answer.
 */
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
  const { data: payload, failure } = await (entry.journalId ? update(entry) : create(entry));
  if (failure) return { failure };
  // An answer without a journal counts like no answer: because fromService is false, logEntry
  // keeps the entry and sendKeptEntries tries again later instead of giving it back.
  if (!payload?.journal) return { failure: { message: requestTexts.unusable, fromService: false } };
  await rememberSent(payload.journal.id);
  // Without upload data the targets are an empty list, so callers needn't check for null.
  return { data: { journalId: payload.journal.id, targets: payload.fileUploadData ?? [] } };
}

async function create(entry: Entry): Promise<Outcome<Payload>> {
  const input = constructInputData(entry);
  const { data, failure } = await sendMutation<APIsCreateJournalEntryMutation>(createJournalEntry, input);
  return failure ? { failure } : { data: data.createJournal };
}

async function update(entry: Entry): Promise<Outcome<Payload>> {
  const input = constructInputData(entry);
  const { data, failure } = await sendMutation<APIsUpdateJournalEntryMutation>(updateJournalEntry, input);
  return failure ? { failure } : { data: data.updateJournal };
}
