import { useEffect } from 'react';

import { onBoardSetScreenData } from '@/onboarding/progress';
import { storage } from '@/platform/storage';

const LAST_COUNT = 4;

/** Counts signed-in starts up to four; the highlight reel starts the counter and waits for its end. */
async function countSession() {
  const count = Number.parseInt((await storage.getItem('sessionCount')) ?? '', 10) + 1;
  if (count > 1 && count <= LAST_COUNT) await storage.setItem('sessionCount', String(count));
}

export function useSessionCount() {
  useEffect(() => {
    countSession().catch(() => undefined);
    void onBoardSetScreenData();
  }, []);
}
