import { useEffect, useEffectEvent } from 'react';

import { createShared } from '@/common/createShared';
import { showAlert } from '@/platform/alert';
import { useChildData } from '@/store/useChildData';

/** Each asks again for one thing that the connection has cost. */
const lostLoads = createShared<readonly (() => void)[]>([]);

/** One lost connection costs the home one word, however many of its sections miss something. */
export const useHasLostLoads = () => lostLoads.useValue(all => all.length > 0);
export const askAgain = () => lostLoads.get().forEach(ask => ask());

const openAlerts = new Set<string>();

/** Several requests are often refused for the same reason. */
function tellOnce(message: string, title?: string) {
  if (openAlerts.has(message)) return;
  openAlerts.add(message);
  const buttons = [{ text: 'OK', onPress: () => void openAlerts.delete(message) }];
  if (title) showAlert(title, message, buttons);
  else showAlert(message, undefined, buttons);
}

type Options = {
  keys?: readonly unknown[];
  /** What the parent hears of a refusal: nothing, the service's words, or these under a title. */
  onRefusal?: 'silence' | 'words' | { title: string };
};

/** `useChildData` for a section of the home. What was loaded before stays when a later load fails. */
export function useHomeLoad<Data>(
  load: (childId: string) => Promise<Data>,
  { keys, onRefusal = 'words' }: Options = {},
) {
  const loaded = useChildData(load, {
    keys,
    onError: ({ fromService, message }) => {
      if (fromService && onRefusal !== 'silence')
        tellOnce(message, onRefusal === 'words' ? undefined : onRefusal.title);
    },
  });
  const { data, failure, reload } = loaded;
  const isLost = data === undefined && failure !== undefined && !failure.fromService;

  const ask = useEffectEvent(reload);
  useEffect(() => {
    if (!isLost) return undefined;
    const again = () => ask();
    lostLoads.set([...lostLoads.get(), again]);
    return () => lostLoads.set(lostLoads.get().filter(other => other !== again));
  }, [isLost]);

  return { ...loaded, /** Neither here nor given up */ isAwaited: data === undefined && failure === undefined };
}
