import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useStoreActions, useStoreState } from '@/store/hooks';

type Options = {
  /** What the data depend on besides the child: a bracket, a filter. A change loads again. */
  keys?: readonly unknown[];
  /** The full-screen loader or the progress overlay while a load runs. */
  loader?: 'full' | 'progress';
  /** Told about a failed load that still matters. */
  onError?: (error: Error) => void;
};

type Held<Data> = { childId: string; keys: string; data: Data };

/**
 * The one way to load what belongs to the selected child. It loads when the screen gains focus and
 * when the child or a key changes. An answer counts only while it answers the latest request for
 * the child who is still selected. Data of one child are never given out while another is selected;
 * with another key, the former data stay until the new ones are there or have failed to come.
 */
export function useChildData<Data>(
  load: (childId: string) => Promise<Data>,
  { keys = [], loader, onError }: Options = {},
) {
  const isFocused = useIsFocused();
  const childId = useStoreState(state => state.child.id);
  const setShowLoader = useStoreActions(actions =>
    loader === 'full' ? actions.setShowLoader : actions.setShowProgressLoader,
  );
  const key = JSON.stringify(keys);
  const [held, setHeld] = useState<Held<Data> | null>(null);
  const [loading, setLoading] = useState(false);
  const [wanted, setWanted] = useState(0);
  const latest = useRef(0);
  const loaderShown = useRef(false);

  const showLoader = (show: boolean) => {
    if (!loader || loaderShown.current === show) return;
    loaderShown.current = show;
    setShowLoader(show);
  };

  const run = useEffectEvent(async () => {
    const request = ++latest.current;
    if (!childId) {
      setHeld(null);
      setLoading(false);
      showLoader(false);
      return;
    }
    setLoading(true);
    showLoader(true);
    try {
      const data = await load(childId);
      if (request === latest.current) setHeld({ childId, keys: key, data });
    } catch (error) {
      if (request === latest.current) {
        setHeld(former => (former?.childId === childId && former.keys === key ? former : null));
        onError?.(error as Error);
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
    /** Asks again; a screen without the focus does so anyway when it gets it. */
    reload: () => setWanted(count => count + 1),
    /** Shows a change at once, before the service has been asked again. */
    setData: (change: (data: Data) => Data) =>
      setHeld(former => (former && former.childId === childId ? { ...former, data: change(former.data) } : former)),
  };
}
