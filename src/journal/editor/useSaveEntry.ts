import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { Navigation } from '@/common/routes';
import type { PickedMedia, UploadTarget } from '@/common/types';
import { allMediaOf, type EntryForm, type Origin, removedMediaOf } from '@/journal/editor/useEntryForm';
import type { KeptForm } from '@/journal/editor/useKeptForm';
import { savingTexts } from '@/journal/journalTexts';
import type { Entry } from '@/journal/saving/entry';
import { entryFiles, filesOfEntry, isOnWay, sortMedia, tellMediaChanged } from '@/journal/saving/entryFiles';
import { holdEntry, textOver } from '@/journal/saving/keptEntries';
import { readEntry } from '@/journal/saving/readEntry';
import { removeMedia } from '@/journal/saving/removeMedia';
import { saveEntry, type SavedEntry } from '@/journal/saving/saveEntry';
import { sendEntryFiles } from '@/journal/saving/sendEntryFiles';
import { sendKeptEntries } from '@/journal/saving/sendKeptEntries';
import { type Attempt, findArrived } from '@/journal/saving/sentEntries';
import { showAlert } from '@/platform/alert';
import { recordSessionEvent } from '@/platform/sessionRecording';
import { analyticsClient } from '@/services/analyticsClient';
import { failureOf, type Outcome } from '@/services/outcome';
import { usePress } from '@/store/usePress';

/** After an upload the parent sees for a moment that all is well. */
const PAUSE_AFTER_UPLOAD = 2000;

/** With the words that the service has now. */
type SavedText = SavedEntry & { description: string };

type Options = {
  form: EntryForm;
  change: (part: Partial<EntryForm>) => void;
  origin: Origin | undefined;
  childId: string;
  kept: KeptForm;
  /** From now on the form changes the entry that it has made. */
  onTextSaved: (journalId: string, description: string) => void;
};

/** The one button of the editor: the text first, then the files, then back to where the parent came from. */
export function useSaveEntry({ form, change, origin, childId, kept, onTextSaved }: Options) {
  const [leavesAfter, setLeavesAfter] = useState<number>();
  useGoBack(leavesAfter);

  const sendRemovals = async (journalId: string, ids: string[]) => {
    if (ids.length === 0) return;
    if (await removeMedia(ids)) tellMediaChanged(journalId);
    else change({ behaviourMediaIds: ids });
  };

  const sendFiles = async (journalId: string, files: readonly PickedMedia[], targets: readonly UploadTarget[]) => {
    const failure = await sendEntryFiles({ childId, id: journalId }, files, targets);
    if (failure) showAlert('Error', failure.message);
    else setLeavesAfter(PAUSE_AFTER_UPLOAD);
  };

  const save = async ({ journalId, stored: before, form: saved }: Origin) => {
    const { files, media, needsPlaces } = sortMedia(allMediaOf(form));
    // The service has the words, and the store the files: it only has to hear of them.
    if (journalId && form === saved && files.length > 0 && !needsPlaces) return sendFiles(journalId, files, []);

    const behaviours = form.behaviours.filter(({ has_file }) => has_file);
    const text = await sendText({ ...form, childId, journalId, behaviours, media }, kept, before);
    if (!text) return;
    onTextSaved(text.journalId, text.description);
    if (!journalId) trackNewEntry();
    void sendRemovals(text.journalId, removedMediaOf(form));
    const isGone = (file: PickedMedia) => !form.childMedia.includes(file) && !isOnWay(file);
    entryFiles.remove(filesOfEntry(text.journalId).filter(isGone));

    const sending = files.length > 0 && sendFiles(text.journalId, files, text.targets);
    await kept.forget();
    if (sending) await sending;
    else setLeavesAfter(0);
  };

  const { press: onLogJournalEntry, busy: inProg } = usePress(async () => {
    if (!origin) return;
    const release = holdEntry(origin.id);
    await save(origin).finally(release);
  });

  return { onLogJournalEntry, inProg, isSaved: leavesAfter !== undefined };
}

/** The text lies on the phone before it is sent, and until the service has it. */
async function sendText(entry: Entry, kept: KeptForm, stored?: string): Promise<SavedText | undefined> {
  const { attempts } = kept.progress();
  const { description, date } = entry;
  await kept.keep({ isLogged: true, attempts: [...attempts, { description, date }] });
  const { data, failure } = await sendOnce(entry, attempts, stored);
  if (data) return data;
  // What was refused has certainly not arrived. Anything else goes out later, also when the parent has left.
  if (failure.fromService) await kept.keep({ isLogged: false, attempts, isRefused: true });
  else void sendKeptEntries();
  showAlert('Error', failure.fromService ? failure.message : `${failure.message}\n\n${savingTexts.kept}`);
  return undefined;
}

/** A new entry that was sent before without an answer may exist by now, and one that exists may have changed. */
async function sendOnce(entry: Entry, attempts: readonly Attempt[], stored?: string): Promise<Outcome<SavedText>> {
  const { childId } = entry;
  try {
    const isUncertain = !entry.journalId && attempts.length > 0;
    const journalId = isUncertain ? await findArrived(childId, attempts) : entry.journalId;
    const now = journalId && (await readEntry(journalId, childId)).description;
    const description = now === undefined ? entry.description : textOver({ ...entry, stored, attempts }, now);
    const { data, failure } = await saveEntry({ ...entry, journalId, description });
    return failure ? { failure } : { data: { ...data, description } };
  } catch (error) {
    return { failure: failureOf(error) };
  }
}

function trackNewEntry() {
  recordSessionEvent('Journal Entry logged!!');
  analyticsClient.track('Journal Entry added', { type: 'Click' });
}

/** A finished editor leaves only while it is the screen on show, or once it is again. */
function useGoBack(after: number | undefined) {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (after === undefined || !isFocused) return undefined;
    const timer = setTimeout(() => navigation.goBack(), after);
    return () => clearTimeout(timer);
  }, [after, isFocused, navigation]);
}
