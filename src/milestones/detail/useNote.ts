import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { forgetUnsentNote, saveNote } from '@/milestones/detail/notes';
import { listenToAppState } from '@/platform/appState';

export type NoteOptions = {
  childId: string;
  behaviourId: string;
  stored: string;
  /** From an earlier visit, when it couldn't be saved. */
  unsent?: string | null;
  onSaved: (note: string) => void;
};

type SaveState = 'saving' | 'saved' | 'unsaved';

/** A note that saves itself: when editing ends, when the app is left and when the page is. */
export function useNote({ childId, behaviourId, stored, unsent, onSaved }: NoteOptions) {
  const [typed, setTyped] = useState(unsent ?? undefined);
  const [state, setState] = useState<SaveState | undefined>(unsent ? 'unsaved' : undefined);
  const onItsWay = useRef<string>(null);
  const latest = useRef(unsent ?? stored);
  /** Of the service's texts the last that the field has shown: the page may load another one behind what is typed. */
  const seen = useRef(stored);
  const note = typed ?? stored;

  const save = async () => {
    if (note === (onItsWay.current ?? stored)) return;
    if (!note.trim()) {
      // A note can't be erased here: the field shows again what is stored.
      setTyped(undefined);
      void forgetUnsentNote({ childId, behaviourId });
      return;
    }
    setState('saving');
    const replaces = [seen.current, onItsWay.current ?? seen.current];
    onItsWay.current = note;
    const saved = await saveNote({ childId, behaviourId, note, replaces });
    // A later text speaks for itself: one on its way, or one that is still being typed.
    if (onItsWay.current === note) {
      onItsWay.current = null;
      setState(now => (now === 'saving' ? (saved === null ? 'unsaved' : 'saved') : now));
    }
    if (saved === null) return;
    setTyped(now => (now === note ? undefined : now));
    // What somebody else has added counts as seen only once it shows.
    seen.current = latest.current === note ? saved : note;
    onSaved(seen.current);
  };

  const saveNow = useEffectEvent(() => void save());
  useEffect(() => {
    // What an earlier visit has left.
    saveNow();
    const stop = listenToAppState(appState => appState !== 'active' && saveNow());
    return () => {
      stop();
      saveNow();
    };
  }, []);

  return {
    note,
    state,
    save,
    onChangeText: (text: string) => {
      if (note === stored) seen.current = stored;
      latest.current = text;
      setTyped(text);
      setState(undefined);
    },
  };
}
