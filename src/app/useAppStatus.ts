/*
 * Keeps the app's state for rendering and passes moves to the front or the background on to the
 * store, by comparing each new state with the one before it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { AppStatusProps } from '@/common/utils/appStatus';
import { currentAppState, listenToAppState } from '@/platform/appState';
import { useStoreActions } from '@/store/hooks';

/** The latest state of the app; the store learns of each way to the background and back. */
export function useAppStatus(): string {
  const [appStatus, setAppStatus] = useState<string>(currentAppState);
  const previous = useRef(appStatus);
  const setAppStatusVal = useStoreActions(actions => actions.setAppStatusVal);
  const setShowClinicInvite = useStoreActions(actions => actions.setShowClinicInvite);

  const handleAppStateChange = useEffectEvent((next: string) => {
    const former = previous.current;
    // From active through inactive to background, only the last step is reported. From inactive
    // straight back to active, `ACTIVE` is set and the invite shown without any `BACKGROUND`
    // before.
    if (next === 'active' && (former === 'inactive' || former === 'background')) {
      setAppStatusVal(AppStatusProps.ACTIVE);
      setShowClinicInvite(true);
    } else if (next === 'background' && (former === 'inactive' || former === 'active')) {
      setAppStatusVal(AppStatusProps.BACKGROUND);
    }
    // After the comparison, which needs the former state.
    previous.current = next;
    setAppStatus(next);
  });

  useEffect(() => listenToAppState(next => handleAppStateChange(next)), []);

  return appStatus;
}
