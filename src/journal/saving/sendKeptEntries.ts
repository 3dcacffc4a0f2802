import currentUserQuery, {
  type AuthenticatedNavigationQuery,
} from '@/app/operations/__generated__/AuthenticatedNavigationQuery.graphql';
import { createTurns } from '@/common/createTurns';
import { savingTexts } from '@/journal/journalTexts';
import { type Entry, filesOf } from '@/journal/saving/entry';
import { holdFiles, waitingFiles } from '@/journal/saving/entryFiles';
import {
  forgetEntry,
  isHeld,
  isNewEntry,
  keepEntry,
  keptEntries,
  newEntryId,
  tellWaiting,
  textOver,
  type WaitingEntry,
} from '@/journal/saving/keptEntries';
import { readEntry } from '@/journal/saving/readEntry';
import { removeMedia } from '@/journal/saving/removeMedia';
import { saveEntry } from '@/journal/saving/saveEntry';
import { confirmEntryFiles, postEntryFiles } from '@/journal/saving/sendEntryFiles';
import { findArrived } from '@/journal/saving/sentEntries';
import { showAlert } from '@/platform/alert';
import { fetchQuery } from '@/services/GraphqlClient';
import { rememberSession } from '@/services/keptRecords';
import { type Failure, failureOf } from '@/services/outcome';

const PAUSE = 60_000;
let nextTry: ReturnType<typeof setTimeout> | undefined;

const inTurn = createTurns();
const inEditor: Failure = { message: '', fromService: false };

/** Whoever isn't any more is refused everything, and finds the words where they were when they are back. */
async function isSignedIn(): Promise<boolean> {
  const answer = await fetchQuery<AuthenticatedNavigationQuery>(currentUserQuery).catch(() => undefined);
  return Boolean(answer?.me);
}

function tryLater(): void {
  clearTimeout(nextTry);
  nextTry = setTimeout(() => void sendKeptEntries(), PAUSE);
}

/** Sends what was logged without a connection, or when the app was closed too soon. */
export function sendKeptEntries(): Promise<void> {
  return inTurn('entries', async () => {
    clearTimeout(nextTry);
    await tellWaiting();
    const isSameParent = await rememberSession();
    for (const kept of (await keptEntries()).filter(({ isLogged }) => isLogged)) {
      // What an editor has open may be left there.
      const failure = isHeld(kept.id) ? inEditor : await send(kept, isSameParent);
      if (!(await isSameParent())) return;
      if (failure?.fromService && (await isSignedIn())) await giveBack(kept, failure.message);
      else if (failure) tryLater();
    }
  });
}

async function send(kept: WaitingEntry, isSameParent: () => Promise<boolean>): Promise<Failure | undefined> {
  const { childId, id, files: wanted, removed = [] } = kept;
  const files = waitingFiles(id);
  try {
    const entry = await onTopOfStored(kept);
    if (!(await isSameParent())) return undefined;
    const { data, failure } = await saveEntry({ ...entry, media: [...entry.media, ...files] });
    if (failure) return failure;
    if (!(await isSameParent())) return undefined;
    // First: the journal is read again as soon as the entry no longer waits.
    await removeMedia(removed);
    await forgetEntry({ childId, id });
    holdFiles(id, []);
    if (files.length < wanted) showAlert(savingTexts.filesLost.title, savingTexts.filesLost.message);
    const uploads = filesOf({ media: files });
    const sent = uploads.length > 0 && (await postEntryFiles(data.journalId, data.targets, uploads));
    if (sent) {
      const error = await confirmEntryFiles(sent);
      if (error !== undefined) showAlert(savingTexts.filesWait.title, savingTexts.filesWait.message);
    }
    return undefined;
  } catch (error) {
    return failureOf(error);
  }
}

/** Hours may have passed since it was written. */
async function onTopOfStored(kept: WaitingEntry): Promise<Entry> {
  const { childId, id, attempts, description, date, isSensitive, isReviewWithPhysician } = kept;
  const journalId = isNewEntry(id) ? await findArrived(childId, attempts) : id;
  const entry = { childId, journalId, description, date, isSensitive, isReviewWithPhysician };
  if (!journalId) return { ...entry, behaviours: [], media: [] };
  const stored = await readEntry(journalId, childId);
  return {
    ...entry,
    description: textOver(kept, stored.description),
    behaviours: stored.behaviours.filter(({ has_file }) => has_file),
    media: stored.media.filter(item => !kept.removed?.includes(item.id ?? '')),
  };
}

/** What the service refuses, as when somebody has deleted the entry, is there again in the next new one. */
async function giveBack({ childId, id, ...entry }: WaitingEntry, reason: string): Promise<void> {
  const draft = { childId, id: newEntryId() };
  await keepEntry(draft, { ...entry, isLogged: false, attempts: [], stored: undefined, removed: [] });
  holdFiles(draft.id, waitingFiles(id));
  holdFiles(id, []);
  await forgetEntry({ childId, id });
  showAlert('Error', `${reason}\n\n${savingTexts.givenBack}`);
}
