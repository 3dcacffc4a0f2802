import { useRef, useState } from 'react';

/**
 * For every control that records something: the handler does not run again before the promise of
 * its first run has settled. `busy` greys the control out meanwhile.
 */
export function usePress<Args extends unknown[]>(
  handler: (...args: Args) => Promise<unknown> | void,
): { press: (...args: Args) => void; busy: boolean } {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const press = (...args: Args) => {
    if (running.current) return;
    running.current = true;
    const work = handler(...args);
    if (!work) {
      running.current = false;
      return;
    }
    setBusy(true);
    const end = () => {
      running.current = false;
      setBusy(false);
    };
    work.then(end, error => {
      end();
      throw error;
    });
  };

  return { press, busy };
}
