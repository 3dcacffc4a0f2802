import { useEffect } from 'react';

import { storage } from '@/platform/storage';

/** What was written into the journal without a connection goes out when the app starts, and when it is back in front. */
export function useKeptEntries(isSignedIn: boolean, appStatus: string): void {
  useEffect(() => {
    if (isSignedIn && appStatus === 'active') void send().catch(() => undefined);
  }, [isSignedIn, appStatus]);
}

async function send() {
  const keys = await storage.unsentKeys();
  if (!keys.some(key => key.startsWith('unsentEntry') || key === 'unsentFiles journal')) return;
  const { sendKeptEntries } = await import('@/journal/screens');
  await sendKeptEntries();
}
