import { useLayoutEffect, useRef } from 'react';

import { pauseTouches } from '@/platform/touchPause';

/** For a list that loses an entry by a tap: the next one moves under the thumb, and the second tap must not hit it. */
export function useShrinkingList(length: number | undefined): void {
  const former = useRef(length);
  useLayoutEffect(() => {
    if (length !== undefined && former.current !== undefined && length < former.current) pauseTouches();
    former.current = length;
  }, [length]);
}
