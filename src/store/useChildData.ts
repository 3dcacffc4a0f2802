import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { dayOfDate } from '@/platform/plainDay';
import { isLatest, nextReading, stampCopies } from '@/services/answerTimes';
import { keepEqual } from '@/services/keepEqual';
import { type Failure, failureOf } from '@/services/outcome';
import { useStoreState } from '@/store/hooks';
import { type LoaderKind, useLoader } from '@/store/useLoader';

type Options = {
  /** What the data depend on besides the child: a bracket, a filter. A change loads again. */
  keys?: readonly unknown[];
  /** What covers the screen while a load runs. */
  loader?: LoaderKind;
  /** For a word to the parent about a failed load that still matters; the failure itself is given back. */
  onError?: (failure: Failure) => void;
};

type Held<Data> = { childId: string; keys: string; asked: number; day: string; data: Data };

/**
 * The one way to load what belongs to the selected child; sections of the home take it as `useHomeLoad`, so that the
 * page says what is missing. It loads when the screen gains focus and when the child or a key changes. An answer counts
 * only while it answers the latest request for the child who is still selected. Data of one child are never given out
 * while another is selected; with another key, the former data stay until the new ones are there or have failed to come.
 */
export function useChildData<Data>(
  load: (childId: string) => Promise<Data>,
  { keys = [], loader, onError }: Options = {},
) {
  const isFocused = useIsFocused();
  const childId = useStoreState(state => state.child.id);
  const key = JSON.stringify(keys);
  const [held, setHeld] = useState<Held<Data> | null>(null);
  const [loading, setLoading] = useState(false);
  const [failure, setFailure] = useState<Failure>();
  const [wanted, setWanted] = useState(0);
  const latest = useRef(0);
  const showLoader = useLoader(loader, 'reading');

  const run = useEffectEvent(async () => {
    const request = ++latest.current;
    setFailure(undefined);
    if (!childId) {
      setHeld(null);
      setLoading(false);
      showLoader(false);
      return;
    }
    setLoading(true);
    if (loader) showLoader(true);
    const asked = nextReading();
    try {
      const data = await load(childId);
      if (request === latest.current) {
        setHeld(former => {
          const answer = { childId, keys: key, asked, day: dayOfDate(new Date()), data };
          // What shows how many days are left counts them again on a new day.
          if (former?.childId !== childId || former.day !== answer.day) return answer;
          // After a change, the records themselves tell which answers know of it.
          if (!isLatest(former.asked)) return answer;
          const kept = keepEqual(former.data, data);
          stampCopies(kept, asked);
          return { ...answer, data: kept };
        });
      }
    } catch (error) {
      if (request === latest.current) {
        setHeld(former => (former?.childId === childId && former.keys === key ? former : null));
        const reason = failureOf(error);
        setFailure(reason);
        onError?.(reason);
      }
    }
    if (request === latest.current) {
      setLoading(false);
      showLoader(false);
    }
  });

  const stop = useEffectEvent(() => {
    latest.current++;
    setLoading(false);
    showLoader(false);
  });

  useEffect(() => {
    if (!isFocused) return undefined;
    void run();
    return () => stop();
  }, [isFocused, childId, key, wanted]);

  return {
    data: held && held.childId === childId ? held.data : undefined,
    loading,
    /** Of the last load; gone when the next one starts. */
    failure,
    /** Asks again; a screen without the focus does so anyway when it gets it. */
    reload: () => setWanted(count => count + 1),
    /** Shows a change at once, before the service has been asked again. */
    setData: (change: (data: Data) => Data) =>
      setHeld(former => {
        if (!former || former.childId !== childId) return former;
        const data = change(former.data);
        stampCopies(data, former.asked);
        return { ...former, data };
      }),
  };
}
