import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import type { Navigation } from '@/common/routes';
import type { PickedMedia } from '@/common/types';
import { allMediaOf, type EntryForm, type Origin, removedMediaOf } from '@/journal/editor/useEntryForm';
import type { KeptForm } from '@/journal/editor/useKeptForm';
import { savingTexts } from '@/journal/journalTexts';
import { type Entry, filesOf } from '@/journal/saving/entry';
import { holdEntry, textOver } from '@/journal/saving/keptEntries';
import { readEntry } from '@/journal/saving/readEntry';
import { removeMedia } from '@/journal/saving/removeMedia';
import { saveEntry, type SavedEntry } from '@/journal/saving/saveEntry';
import { confirmEntryFiles, postEntryFiles, type Sent } from '@/journal/saving/sendEntryFiles';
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
  origin: Origin | undefined;
  childId: string;
  kept: KeptForm;
  /** From now on the form changes the entry that it has made. */
  onTextSaved: (journalId: string, description: string) => void;
};

/** The one button of the editor: the text first, then the files, then back to where the parent came from. */
export function useSaveEntry({ form, origin, childId, kept, onTextSaved }: Options) {
  const [leavesAfter, setLeavesAfter] = useState<number>();
  useGoBack(leavesAfter);
  /** The files of this form have arrived, but the service doesn't know it yet. */
  const unconfirmed = useRef<{ sent: Sent; form: EntryForm }>(undefined);
  const stored = useRef<readonly PickedMedia[]>([]);

  const confirm = async (upload: { sent: Sent; form: EntryForm }): Promise<boolean> => {
    const { files, unsent } = upload.sent;
    const error = await confirmEntryFiles(upload.sent);
    unconfirmed.current = error === undefined ? undefined : upload;
    if (error === undefined) stored.current = [...stored.current, ...files.filter(file => !unsent.includes(file))];
    else showAlert('Error', error);
    return error === undefined;
  };

  const save = async ({ journalId, stored: before }: Origin) => {
    const media = allMediaOf(form).map(item =>
      stored.current.includes(item) ? { ...item, isLocalmedia: false } : item,
    );
    const behaviours = form.behaviours.filter(({ has_file }) => has_file);
    const entry = { ...form, childId, journalId, behaviours, media };
    const saved = await sendText(entry, kept, before);
    if (!saved) return;
    onTextSaved(saved.journalId, saved.description);
    if (journalId) void removeMedia(removedMediaOf(form));
    else trackNewEntry();

    const files = filesOf(entry);
    if (files.length === 0) return setLeavesAfter(0);
    const sent = await postEntryFiles(saved.journalId, saved.targets, files);
    if (sent && (await confirm({ sent, form }))) setLeavesAfter(PAUSE_AFTER_UPLOAD);
  };

  const { press: onLogJournalEntry, busy: inProg } = usePress(async () => {
    if (!origin) return;
    const release = holdEntry(origin.id);
    try {
      const pending = unconfirmed.current;
      if (pending && !(await confirm(pending))) return;
      if (pending?.form === form) setLeavesAfter(PAUSE_AFTER_UPLOAD);
      else await save(origin);
    } finally {
      release();
    }
  });

  return { onLogJournalEntry, inProg, isSaved: leavesAfter !== undefined };
}

/** The text lies on the phone before it is sent, and until the service has it. */
async function sendText(entry: Entry, kept: KeptForm, stored?: string): Promise<SavedText | undefined> {
  const { attempts } = kept.progress();
  const { description, date } = entry;
  await kept.keep({ isLogged: true, attempts: [...attempts, { description, date }] });
  const { data, failure } = await sendOnce(entry, attempts, stored);
  if (data) {
    await kept.forget();
    return data;
  }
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
