/*
 * Searches early intervention centres by zip code for one child. A known zip code is searched at
 * once, and a typed one comes in through search. Every search takes a number, and only the newest
 * may change the state.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { Child } from '@/common/types';
import type { EisCenter } from '@/reports/nextSteps/eisCenters';
import earlyInterventionQuery, { type APIsEISQuery } from '@/screening/operations/__generated__/APIsEISQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { type Failure, failureOf } from '@/services/outcome';
import { useStore, useStoreActions } from '@/store/hooks';

async function fetchCenters(id: string, zipcode: string): Promise<EisCenter[]> {
  const { eiscenters } = await fetchQuery<APIsEISQuery>(earlyInterventionQuery, { id, zipcode });
  return eiscenters?.flatMap(center => center ?? []) ?? [];
}

/** The centres near a child, by the zip code that is known or by one that the parent types. */
export function useEisCenters(child: Partial<Child>) {
  const [zipcode, setZipcode] = useState('');
  // Undefined until a search has succeeded; an empty list means that none was found.
  const [centers, setCenters] = useState<readonly EisCenter[]>();
  const [isSearching, setSearching] = useState(false);
  const [failure, setFailure] = useState<Failure>();
  const rememberZipcode = useRememberZipcode();
  const latest = useRef(0);
  // Kept for retry, which repeats the last search and not what is in the field now.
  const asked = useRef('');
  const { id, zipcode: known } = child;

  const search = async (wanted: string) => {
    if (!id) return;
    const request = ++latest.current;
    asked.current = wanted;
    setSearching(true);
    setFailure(undefined);
    try {
      const found = await fetchCenters(id, wanted);
      // A slow reply must not overwrite a newer search.
      if (request !== latest.current) return;
      // Stored only after success, so a zip code whose search failed isn't kept.
      if (wanted !== known) rememberZipcode(id, wanted);
      setCenters(found);
      setZipcode('');
    } catch (error) {
      if (request === latest.current) setFailure(failureOf(error));
    }
    if (request === latest.current) setSearching(false);
  };

  // As an effect event it reads the current zip code without being a dependency; remembering a new
  // one therefore doesn't search again.
  const start = useEffectEvent(() => {
    setCenters(undefined);
    if (known) void search(known);
  });
  useEffect(() => {
    start();
    return () => {
      // Makes replies for the previous child, or after unmounting, outdated.
      latest.current++;
    };
  }, [id]);

  return { zipcode, setZipcode, centers, isSearching, failure, search, retry: () => void search(asked.current) };
}

/** The zip code stays with the child on this phone. */
function useRememberZipcode() {
  const store = useStore();
  const { setChild, setAllChild } = useStoreActions(actions => actions);

  return (childId: string, zipcode: string) => {
    // Read when the reply is in, not at render, so changes made meanwhile aren't lost.
    const { child, allChild } = store.getState();
    if (allChild) setAllChild(allChild.map(one => (one.id === childId ? { ...one, zipcode } : one)));
    if (child.id === childId) setChild({ ...child, zipcode });
  };
}
