import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useStoreActions } from '@/store/hooks';

/** Makes the phone's status bar readable on this page, and on the app's green header afterwards. */
export function useStatusBarOver(isDark: boolean): void {
  const isFocused = useIsFocused();
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);

  useEffect(() => {
    if (!isFocused) return undefined;
    setStatusBarStyle(isDark);
    return () => {
      setStatusBarStyle(true);
    };
  }, [isDark, isFocused]);
}
