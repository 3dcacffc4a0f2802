import { useEffect, useEffectEvent, useRef } from 'react';

import { allMediaOf, type EntryForm, type Origin, removedMediaOf } from '@/journal/editor/useEntryForm';
import { savingTexts } from '@/journal/journalTexts';
import { isNew } from '@/journal/saving/entry';
import { isUnsubmitted } from '@/journal/saving/entryFiles';
import { forgetEntry, keepEntry } from '@/journal/saving/keptEntries';
import { sendKeptEntries } from '@/journal/saving/sendKeptEntries';
import type { Attempt } from '@/journal/saving/sentEntries';
import { listenToAppState } from '@/platform/appState';
import { askYesNo } from '@/platform/askYesNo';
import type { Place } from '@/services/keptRecords';
import { useStore } from '@/store/hooks';

const TYPING_PAUSE = 500;

type Progress = {
  isLogged: boolean;
  attempts: readonly Attempt[];
  /** The service has refused it, and the parent knows why. */
  isRefused?: boolean;
};

export type KeptForm = {
  keep: (progress?: Progress) => Promise<void>;
  forget: () => Promise<void>;
  progress: () => Progress;
};

/** Keeps on the phone what is being written, until the service has it or the parent gives it up. */
export function useKeptForm(form: EntryForm, origin: Origin | undefined, childId: string) {
  const store = useStore();
  const latest = useRef<Progress>(undefined);
  const place = useRef<Place>(undefined);
  const isGivenUp = useRef(false);

  const newMedia = allMediaOf(form).filter(item => isNew(item) && isUnsubmitted(item));
  const isBlank = !form.description && newMedia.length === 0;
  /** Under the child who was selected when it was last kept. */
  const keptPlace = () => place.current ?? origin?.draft;
  const progress = (): Progress => latest.current ?? origin ?? { isLogged: false, attempts: [] };

  const forget = async () => {
    latest.current = undefined;
    if (!origin) return;
    await forgetEntry(keptPlace() ?? { childId, id: origin.id });
  };

  const keep = async (next = progress()) => {
    if (!origin) return;
    latest.current = next;
    const former = keptPlace();
    place.current = { childId, id: origin.id };
    // The words have gone along to another child, or belong to an entry that exists by now.
    if (former && (former.childId !== childId || former.id !== origin.id)) await forgetEntry(former);
    if (isBlank) return forgetEntry(place.current);
    const { description, date, isSensitive, isReviewWithPhysician } = form;
    const { isLogged, attempts } = next;
    // A refused entry was written on the day on which it was to be saved.
    const isDayChosen = form.isDayChosen || next.isRefused;
    const text = { description, date, isDayChosen, isSensitive, isReviewWithPhysician };
    const media = { media: newMedia, removed: removedMediaOf(form) };
    await keepEntry(place.current, { ...text, ...media, isLogged, attempts, stored: origin.stored });
  };

  const isChanged = origin !== undefined && form !== origin.form;
  const keepNow = useEffectEvent(() => void (isChanged && !isGivenUp.current && keep()));
  const leave = useEffectEvent(async () => {
    if (!origin || isGivenUp.current) return;
    // Refused because nobody was signed in any more, or because somebody has deleted the entry. Sent once more, the
    // words go out or come back as a new entry; a deleted one could never be opened again.
    const isToSend = progress().isRefused && (store.getState().hasSessionEnded || origin.journalId);
    if (isToSend) await keep({ ...progress(), isLogged: true });
    else if (isChanged) await keep();
    if (progress().isLogged) await sendKeptEntries();
  });

  useEffect(() => {
    const timer = setTimeout(keepNow, TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [form, childId]);

  useEffect(() => {
    const stop = listenToAppState(state => state !== 'active' && keepNow());
    return () => {
      stop();
      void leave();
    };
  }, []);

  return {
    keep,
    forget,
    progress,
    /**
     * Resolves with whether the editor may close. What has been logged goes out all the same, as do the files of an
     * entry that exists.
     */
    giveUp: async (): Promise<boolean> => {
      if (!origin || progress().isLogged || !(isChanged || origin.draft)) return true;
      const question = origin.journalId ? savingTexts.giveUpChanges : savingTexts.giveUp;
      if (!isBlank && !(await askYesNo(question))) return false;
      isGivenUp.current = true;
      void forgetEntry(keptPlace() ?? { childId, id: origin.id });
      return true;
    },
  };
}
