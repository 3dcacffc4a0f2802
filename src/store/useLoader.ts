import { useEffect, useRef } from 'react';

import { listenToBackButton } from '@/platform/backButton';
import { useStoreActions } from '@/store/hooks';

/** A parent waits for a saving to its end. While something is only read, the screen is theirs again after this. */
export const PATIENCE = 5000;

/** Resolves when a reading has ended, and before that once nobody should wait for it any longer. */
export const whilePatient = <Answer>(reading: Promise<Answer>): Promise<Answer | undefined> =>
  Promise.race([reading, new Promise<undefined>(resolve => setTimeout(resolve, PATIENCE))]);

/** "full": the app has nothing to show yet. "progress": the page waits dimmed until something is saved. */
export type LoaderKind = 'full' | 'progress';

/**
 * Shows and hides a loader for one owner. However often it is called, it counts once, and it goes with the owner. A
 * press has it by itself, see `usePress`. Nobody leaves a saving by the back button: its end would take them from
 * where they have gone.
 */
export function useLoader(
  kind: LoaderKind = 'progress',
  waitsFor: 'saving' | 'reading' = 'saving',
): (isWanted: boolean) => void {
  const setShown = useStoreActions(actions =>
    kind === 'full' ? actions.setShowLoader : actions.setShowProgressLoader,
  );
  const isWantedNow = useRef(false);
  const patience = useRef<ReturnType<typeof setTimeout>>(undefined);
  const freeBackButton = useRef<() => void>(undefined);

  const show = (isWanted: boolean) => {
    if (isWantedNow.current === isWanted) return;
    isWantedNow.current = isWanted;
    setShown(isWanted);
    clearTimeout(patience.current);
    freeBackButton.current?.();
    if (!isWanted) return;
    if (waitsFor === 'reading') patience.current = setTimeout(() => show(false), PATIENCE);
    else freeBackButton.current = listenToBackButton(() => true);
  };

  useEffect(
    () => () => {
      clearTimeout(patience.current);
      freeBackButton.current?.();
      if (isWantedNow.current) setShown(false);
      isWantedNow.current = false;
    },
    [setShown],
  );
  return show;
}
