import { useEffect, useState } from 'react';

/** True once so many milliseconds have passed; never without them. Another `key` begins anew. */
export function useLate(ms?: number, key?: unknown): boolean {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (ms === undefined) return undefined;
    const timer = setTimeout(() => setLate(true), ms);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [ms, key]);
  return isLate;
}

/** Nobody waits longer for what only might be there. */
export const BRIEFLY = 1000;

/** True while something is awaited, but not for long: then the page shows what it has. */
export function useBriefly(isAwaited: boolean): boolean {
  const isLate = useLate(isAwaited ? BRIEFLY : undefined);
  return isAwaited && !isLate;
}
