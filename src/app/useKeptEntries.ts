import { useEffect } from 'react';

import { storage } from '@/platform/storage';

/**
 * What was written into the journal without a connection goes out when the app starts, and when it is back in front.
 * Pages of a screening wait for the parent, unless they had arrived.
 */
export function useKeptEntries(isSignedIn: boolean, appStatus: string): void {
  useEffect(() => {
    if (isSignedIn && appStatus === 'active') void send().catch(() => undefined);
  }, [isSignedIn, appStatus]);
}

async function send() {
  const keys = await storage.unsentKeys();
  const has = (...kinds: string[]) => keys.some(key => kinds.some(kind => key.startsWith(kind)));
  await Promise.all([
    has('unsentEntry', 'unsentFiles journal') &&
      import('@/journal/screens').then(({ sendKeptEntries }) => sendKeptEntries()),
    has('unsentPage') && import('@/screening/screens').then(({ forgetStoredPages }) => forgetStoredPages()),
  ]);
}
