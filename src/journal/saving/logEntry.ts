import { savingTexts } from '@/journal/journalTexts';
import { type Entry, isNew } from '@/journal/saving/entry';
import { keepEntry, newEntryId } from '@/journal/saving/keptEntries';
import { saveEntry, type SavedEntry } from '@/journal/saving/saveEntry';
import { sendKeptEntries } from '@/journal/saving/sendKeptEntries';

type Logged = Partial<SavedEntry> & { /** Why it isn't saved yet, or not at all */ message?: string; isKept?: boolean };

/** Saves an entry that is written outside the journal. Without an answer it is kept, and goes out by itself. */
export async function logEntry(entry: Entry): Promise<Logged> {
  const { data, failure } = await saveEntry(entry);
  if (data) return data;
  if (failure.fromService) return { message: failure.message };
  const { childId, description, date, isSensitive, isReviewWithPhysician } = entry;
  const place = { childId, id: newEntryId() };
  await keepEntry(place, {
    description,
    date,
    isSensitive,
    isReviewWithPhysician,
    isLogged: true,
    attempts: [{ description, date }],
    media: entry.media.filter(isNew),
  });
  void sendKeptEntries();
  return { message: `${failure.message}\n\n${savingTexts.kept}`, isKept: true };
}
