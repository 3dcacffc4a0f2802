import currentUserQuery, {
  type AuthenticatedNavigationQuery,
} from '@/app/operations/__generated__/AuthenticatedNavigationQuery.graphql';
import { createShared } from '@/common/createShared';
import { createTurns } from '@/common/createTurns';
import { savingTexts } from '@/journal/journalTexts';
import type { Entry } from '@/journal/saving/entry';
import { entryFiles, filesOfEntry, sortMedia } from '@/journal/saving/entryFiles';
import {
  forgetEntry,
  isHeld,
  isNewEntry,
  keepEntry,
  keptEntries,
  newEntryId,
  presentMedia,
  tellWaiting,
  textOver,
  type WaitingEntry,
} from '@/journal/saving/keptEntries';
import { readEntry } from '@/journal/saving/readEntry';
import { removeMedia } from '@/journal/saving/removeMedia';
import { saveEntry } from '@/journal/saving/saveEntry';
import { sendEntryFiles } from '@/journal/saving/sendEntryFiles';
import { findArrived } from '@/journal/saving/sentEntries';
import { showAlert } from '@/platform/alert';
import { dayOfDate } from '@/platform/plainDay';
import { fetchQuery } from '@/services/GraphqlClient';
import { type Place, rememberSession } from '@/services/keptRecords';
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
    await sendLeftFiles(isSameParent);
  });
}

const hasTriedLeftFiles = createShared(false);

/** What an earlier run of the app has left on the way is tried once more. After that it waits in its entry. */
async function sendLeftFiles(isSameParent: () => Promise<boolean>): Promise<void> {
  if (hasTriedLeftFiles.get()) return;
  await entryFiles.find();
  let isDone = true;
  const places = new Map(entryFiles.get().flatMap(({ place, isSending }) => (isSending ? [] : [[place.id, place]])));
  for (const place of places.values()) {
    const failure = isHeld(place.id) ? inEditor : await send(place, isSameParent);
    if (!(await isSameParent())) return;
    // Somebody may have deleted the entry.
    if (failure?.fromService && (await isSignedIn())) await giveBack({ ...place, ...noWords() }, failure.message);
    else if (failure) isDone = false;
  }
  hasTriedLeftFiles.set(isDone);
  if (!isDone) tryLater();
}

const noWords = () => ({
  description: '',
  date: dayOfDate(new Date()),
  isSensitive: false,
  isReviewWithPhysician: false,
  attempts: [],
  media: [],
});

/** Without words of its own, only the files of an entry go out. */
async function send(kept: WaitingEntry | Place, isSameParent: () => Promise<boolean>): Promise<Failure | undefined> {
  const { childId, id } = kept;
  const isWritten = 'media' in kept;
  try {
    const picked = isWritten ? await presentMedia(kept) : [];
    const entry = await (isWritten ? onTopOfStored(kept) : storedEntry(kept));
    const { files, media } = sortMedia([...entry.media, ...picked]);
    if (!(await isSameParent())) return undefined;
    const { data, failure } = await saveEntry({ ...entry, media });
    if (failure) return failure;
    if (!(await isSameParent())) return undefined;
    const sending = files.length > 0 && sendEntryFiles({ childId, id: data.journalId }, files, data.targets);
    if (isWritten) {
      // First: the journal is read again as soon as the entry no longer waits.
      await removeMedia(kept.removed ?? []);
      await forgetEntry({ childId, id });
      if (picked.length < kept.media.length) showAlert(savingTexts.filesLost.title, savingTexts.filesLost.message);
    }
    if (await sending) showAlert(savingTexts.filesWait.title, savingTexts.filesWait.message);
    return undefined;
  } catch (error) {
    return failureOf(error);
  }
}

/** As the service has it, with those of its files that are still here. */
async function storedEntry({ childId, id: journalId }: Place): Promise<Entry> {
  const stored = await readEntry(journalId, childId);
  return {
    ...stored,
    childId,
    journalId,
    behaviours: stored.behaviours.filter(({ has_file }) => has_file),
    media: [...stored.media, ...filesOfEntry(journalId)],
  };
}

/** Hours may have passed since it was written. */
async function onTopOfStored(kept: WaitingEntry): Promise<Entry> {
  const { childId, id, attempts, description, date, isSensitive, isReviewWithPhysician } = kept;
  const journalId = isNewEntry(id) ? await findArrived(childId, attempts) : id;
  const text = { description, date, isSensitive, isReviewWithPhysician };
  if (!journalId) return { childId, ...text, behaviours: [], media: [] };
  const stored = await storedEntry({ childId, id: journalId });
  return {
    ...stored,
    ...text,
    description: textOver(kept, stored.description),
    media: stored.media.filter(item => !kept.removed?.includes(item.id ?? '')),
  };
}

/** What the service refuses, as when somebody has deleted the entry, is there again in the next new one. */
async function giveBack({ childId, id, ...entry }: Omit<WaitingEntry, 'isLogged'>, reason: string): Promise<void> {
  const files = filesOfEntry(id);
  const draft = { ...entry, media: [...entry.media, ...files], isLogged: false, isDayChosen: true };
  await keepEntry({ childId, id: newEntryId() }, { ...draft, attempts: [], stored: undefined, removed: [] });
  entryFiles.remove(files);
  await forgetEntry({ childId, id });
  showAlert('Error', `${reason}\n\n${entry.description ? savingTexts.givenBack : savingTexts.filesGivenBack}`);
}
