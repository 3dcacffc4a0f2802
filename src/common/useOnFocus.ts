import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs each time the screen comes to the front. */
export function useOnFocus(handler: () => void) {
  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(handler);

  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
}
