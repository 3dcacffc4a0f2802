import { useLayoutEffect } from 'react';

import { pauseTouches } from '@/platform/touchPause';

/**
 * For a page on which an answer takes one tap: when it takes the place of its loader, an impatient thumb may just be
 * tapping again.
 */
export function useArrival(isThere: boolean) {
  useLayoutEffect(() => {
    if (isThere) pauseTouches();
  }, [isThere]);
}
