import { useEffect, useEffectEvent } from 'react';

import type { Navigation } from '@/common/NavigationShortcuts';
import { storage } from '@/platform/storage';

/** A link opened the app before there was a screen for it: its route was kept until now, and counts once. */
export function useStoredDeepLink(navigation: Navigation) {
  const openStored = useEffectEvent(async () => {
    const route = await storage.getItem('deepLink');
    await storage.removeItem('deepLink');
    if (route) navigation.navigate(route, { isDeepLink: true });
  });

  useEffect(() => {
    openStored().catch(() => undefined);
  }, []);
}
