/*
 * Tracks a view each time the screen gains focus, and calls `keepAppOpen`, whose returned cleanup
 * runs when focus goes.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { keepAppOpen } from '@/platform/backButton';
import { analyticsClient } from '@/services/analyticsClient';

export function useHomeVisit() {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return undefined;
    analyticsClient.track('Homescreen', { type: 'View' });
    return keepAppOpen();
  }, [isFocused]);
}
