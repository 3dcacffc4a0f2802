import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { listenToAppState } from '@/platform/appState';

/** Runs when the parent comes back from another app to this screen: meanwhile, somebody may have gone on elsewhere. */
export function useOnReturn(handler: () => void) {
  const isFocused = useIsFocused();
  const onReturn = useEffectEvent(handler);

  useEffect(() => (isFocused ? listenToAppState(state => state === 'active' && onReturn()) : undefined), [isFocused]);
}
