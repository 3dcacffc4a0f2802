import { useEffect, useEffectEvent, useRef } from 'react';

import { allMediaOf, type EntryForm, type Origin } from '@/journal/editor/useEntryForm';
import { isNew } from '@/journal/saving/entry';
import { holdFiles } from '@/journal/saving/entryFiles';
import { forgetEntry, keepEntry } from '@/journal/saving/keptEntries';
import { sendKeptEntries } from '@/journal/saving/sendKeptEntries';
import type { Attempt } from '@/journal/saving/sentEntries';
import { listenToAppState } from '@/platform/appState';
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

  const progress = (): Progress => latest.current ?? origin ?? { isLogged: false, attempts: [] };

  const forget = async () => {
    latest.current = undefined;
    if (!origin) return;
    holdFiles(origin.id, []);
    await forgetEntry(place.current ?? { childId, id: origin.id });
  };

  const keep = async (next = progress()) => {
    if (!origin) return;
    latest.current = next;
    const former = place.current;
    place.current = { childId, id: origin.id };
    // The words have gone along to another child, or belong to an entry that exists by now.
    if (former && (former.childId !== childId || former.id !== origin.id)) await forgetEntry(former);
    const { description, date, isSensitive, isReviewWithPhysician } = form;
    const files = allMediaOf(form).filter(isNew).length;
    if (!description && files === 0) return forgetEntry(place.current);
    const { isLogged, attempts } = next;
    const text = { description, date, isSensitive, isReviewWithPhysician };
    await keepEntry(place.current, { ...text, isLogged, attempts, stored: origin.stored, files });
  };

  const isChanged = origin !== undefined && form !== origin.form;
  const keepNow = useEffectEvent(() => void (isChanged && !isGivenUp.current && keep()));
  const leave = useEffectEvent(() => {
    if (!origin || isGivenUp.current) return;
    // Refused only because nobody was signed in any more: it goes out when the parent is back.
    const isCutOff = progress().isRefused && store.getState().hasSessionEnded;
    if (isCutOff) void keep({ ...progress(), isLogged: true });
    else keepNow();
    if (isChanged) holdFiles(origin.id, allMediaOf(form).filter(isNew));
    // Once this editor no longer holds it.
    if (progress().isLogged) setTimeout(() => void sendKeptEntries());
  });

  useEffect(() => {
    const timer = setTimeout(keepNow, TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [form, childId]);

  useEffect(() => {
    const stop = listenToAppState(state => state !== 'active' && keepNow());
    return () => {
      stop();
      leave();
    };
  }, []);

  return {
    keep,
    forget,
    progress,
    /** What has been logged goes out all the same, as do the files of an entry that exists. */
    giveUp: () => {
      if (!origin || progress().isLogged || !(isChanged || origin.isDraft)) return;
      isGivenUp.current = true;
      if (!origin.journalId) holdFiles(origin.id, []);
      void forgetEntry(place.current ?? { childId, id: origin.id });
    },
  };
}
