import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { listenToBackButton } from '@/platform/backButton';
import { isWeb } from '@/platform/system';
import { analyticsClient } from '@/services/analyticsClient';

/** The home is where the way back ends: on a phone, an impatient thumb must not throw the parent out of the app. */
export function useHomeVisit() {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return undefined;
    analyticsClient.track('Homescreen', { type: 'View' });
    return isWeb ? undefined : listenToBackButton(() => true);
  }, [isFocused]);
}
