import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { type AppliedFilters, defaultActivityFilters } from '@/library/activities/filters/activityFilters';
import { domainPill, everything, type QuickFilter } from '@/library/activities/filters/quickFilters';
import { useStoreActions, useStoreState } from '@/store/hooks';

type Chosen = {
  quick: QuickFilter;
  advanced: AppliedFilters;
  /** Another screen has chosen the pill. */
  isPreset?: boolean;
};

/**
 * What the full library is narrowed by: one quick pill, or the advanced filters. Other screens preset either before
 * they open it. The advanced filters stay when the library is left, a quick pill doesn't.
 */
export function useLibraryFilters() {
  const isFocused = useIsFocused();
  const domain = useStoreState(state => state.fullLibraryCat);
  const proe = useStoreState(state => state.proeFullLibraryFilter);
  const { setFullLibraryCat, setProeFullLibraryFilter } = useStoreActions(actions => actions);
  const [own, setOwn] = useState<Chosen>({ quick: everything, advanced: {} });

  // Counts at once, so that nothing is asked for by the filters of the last visit.
  const chosen: Chosen =
    proe !== null
      ? { quick: everything, advanced: { ...defaultActivityFilters, 'P.R.O.E.': proe } }
      : domain !== null
        ? { quick: domainPill(domain), advanced: {}, isPreset: true }
        : own;

  const keepPreset = useEffectEvent(() => {
    setOwn(chosen);
    setFullLibraryCat(null);
    setProeFullLibraryFilter(null);
  });
  useEffect(() => {
    if (isFocused && (domain !== null || proe !== null)) keepPreset();
  }, [isFocused, domain, proe]);

  useEffect(() => {
    if (!isFocused) return undefined;
    return () => setOwn(({ advanced }) => ({ advanced, quick: everything }));
  }, [isFocused]);

  return {
    ...chosen,
    isPreset: chosen.isPreset ?? false,
    setQuick: (quick: QuickFilter) => setOwn({ advanced: chosen.advanced, quick }),
    setAdvanced: (advanced: AppliedFilters) => setOwn({ quick: everything, advanced }),
  };
}
