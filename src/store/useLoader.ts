import { useEffect, useRef } from 'react';

import { useStoreActions } from '@/store/hooks';

/** "full": the app has nothing to show yet. "progress": the page waits dimmed until something is saved. */
export type LoaderKind = 'full' | 'progress';

/**
 * Shows and hides a loader for one owner. However often it is called, it counts once, and it goes with the owner. A
 * press has it by itself, see `usePress`.
 */
export function useLoader(kind: LoaderKind = 'progress'): (isWanted: boolean) => void {
  const setShown = useStoreActions(actions =>
    kind === 'full' ? actions.setShowLoader : actions.setShowProgressLoader,
  );
  const isWantedNow = useRef(false);

  const show = (isWanted: boolean) => {
    if (isWantedNow.current === isWanted) return;
    isWantedNow.current = isWanted;
    setShown(isWanted);
  };

  useEffect(
    () => () => {
      if (isWantedNow.current) setShown(false);
      isWantedNow.current = false;
    },
    [setShown],
  );
  return show;
}
