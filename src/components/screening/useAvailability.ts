import { useRef } from 'react';
import type { GraphQLTaggedNode } from 'relay-runtime';

import { isEmpty } from '@/common/utils/text';
import { getScreeningAvailabilityData, type ScreeningAvailability } from '@/components/screening/screeningStartHelpers';

/** Reads which screenings may start now. Where the service doesn't say, it is as it last was for this child. */
export function useAvailability(query?: GraphQLTaggedNode) {
  const lastKnown = useRef<{ childId: string; available: ScreeningAvailability }>(undefined);

  return async (childId: string): Promise<ScreeningAvailability> => {
    const available = await getScreeningAvailabilityData({ id: childId }, query);
    if (!isEmpty(available)) lastKnown.current = { childId, available };
    return lastKnown.current?.childId === childId ? lastKnown.current.available : {};
  };
}
