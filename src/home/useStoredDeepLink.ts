import { useEffect, useEffectEvent } from 'react';

import { deepLinkRoutes } from '@/common/deepLinkRoutes';
import type { Navigation } from '@/common/routes';
import { hasFollowedLink } from '@/home/notices/homeTurns';
import { storage } from '@/platform/storage';

/** A link opened the app before there was a screen for it: its route was kept until now, and counts once. */
export function useStoredDeepLink(navigation: Navigation) {
  const openStored = useEffectEvent(async () => {
    const stored = await storage.getItem('deepLink');
    await storage.removeItem('deepLink');
    const route = Object.values(deepLinkRoutes).find(one => one === stored);
    // Whoever sees the home has the log-in behind them.
    if (!route || route === 'Login') return false;
    navigation.navigate(route, { isDeepLink: true });
    return true;
  });

  useEffect(() => {
    openStored().then(hasFollowedLink.set, () => hasFollowedLink.set(false));
  }, []);
}
