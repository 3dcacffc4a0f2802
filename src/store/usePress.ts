import { useRef, useState } from 'react';

import { type LoaderKind, useLoader } from '@/store/useLoader';

/**
 * For every control that records something: the handler does not run again before the promise of its first run has
 * settled. `busy` greys the control out meanwhile; with a `loader`, the whole screen waits.
 */
export function usePress<Args extends unknown[]>(
  handler: (...args: Args) => Promise<unknown> | void,
  { loader }: { loader?: LoaderKind } = {},
): { press: (...args: Args) => void; busy: boolean } {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);
  const showLoader = useLoader(loader);

  const press = (...args: Args) => {
    if (running.current) return;
    const work = handler(...args);
    if (!work) return;
    running.current = true;
    setBusy(true);
    if (loader) showLoader(true);
    void work.finally(() => {
      running.current = false;
      setBusy(false);
      showLoader(false);
    });
  };

  return { press, busy };
}
