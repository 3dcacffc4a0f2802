import { useLayoutEffect } from 'react';

import { areTouchesPaused, pauseTouches } from '@/platform/touchPause';

/**
 * For what opens or covers the page by itself, and for a page on which one tap answers: neither its coming nor its
 * going takes the second tap of an impatient thumb.
 */
export function useTouchPause(isThere = true): void {
  useLayoutEffect(() => {
    if (!isThere) return undefined;
    pauseTouches();
    return () => {
      // A sheet has paused them when it began to leave.
      if (!areTouchesPaused()) pauseTouches();
    };
  }, [isThere]);
}
