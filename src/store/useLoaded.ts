import { useEffect, useEffectEvent, useState } from 'react';

import { type Failure, failureOf } from '@/services/outcome';
import { useLoader } from '@/store/useLoader';

type Held<Data> = { key: unknown; data?: Data; failure?: Failure };

type Options<Data> = {
  key?: unknown;
  /** Loaded by somebody else: counts until it is asked for again. */
  given?: Data;
  hasLoader?: boolean;
};

/**
 * Loads what belongs to the user, not to a child: at first, when the key changes and on `reload`. Only the latest
 * request counts. A failed one leaves what was there, unless that belongs to another key.
 */
export function useLoaded<Data>(load: () => Promise<Data>, { key, given, hasLoader = false }: Options<Data> = {}) {
  const [held, setHeld] = useState<Held<Data>>({ key });
  const [wanted, setWanted] = useState(0);
  const showLoader = useLoader('progress', 'reading');
  const isGiven = given !== undefined && wanted === 0;

  const run = useEffectEvent(async (isLatest: () => boolean) => {
    if (hasLoader) showLoader(true);
    try {
      const data = await load();
      if (isLatest()) setHeld({ key, data });
    } catch (error) {
      const failure = failureOf(error);
      if (isLatest()) setHeld(former => (former.key === key ? { ...former, failure } : { key, failure }));
    }
    if (isLatest()) showLoader(false);
  });
  useEffect(() => {
    if (isGiven) return undefined;
    let isLatest = true;
    void run(() => isLatest);
    return () => {
      isLatest = false;
    };
  }, [key, wanted, isGiven]);

  const reload = () => {
    setHeld(former => ({ ...former, failure: undefined }));
    setWanted(count => count + 1);
  };
  const { data = given, failure } = held.key === key ? held : {};
  return { data, failure, reload };
}
