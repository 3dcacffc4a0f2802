import { useEffect, useState } from 'react';

/** Nobody waits longer for what only might be there. */
export const BRIEFLY = 1000;

/** True while something is awaited, but not for long: then the page shows what it has. */
export function useBriefly(isAwaited: boolean): boolean {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isAwaited) return undefined;
    const timer = setTimeout(() => setLate(true), BRIEFLY);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [isAwaited]);
  return isAwaited && !isLate;
}
