import { useEffect, useEffectEvent, useRef } from 'react';

import { createShared, onForget } from '@/common/createShared';
import { showAlert } from '@/platform/alert';
import { isLost, type Failure } from '@/services/outcome';
import { useChildData } from '@/store/useChildData';
import { useOnReturn } from '@/store/useOnReturn';

/** A home that was left open this long, as over night, is out of date. */
const FRESH_MS = 60 * 60_000;

type FailedLoad = {
  failure: Failure;
  /** Nothing stands there from an earlier load. */
  isMissing: boolean;
  ask: () => void;
};

/** Of the whole home: however many of its sections miss something, the page says it in one place. */
const failedLoads = createShared<readonly FailedLoad[]>([]);

export const useFailedLoads = () => failedLoads.useValue(all => all);
export const askAgain = () => failedLoads.get().forEach(({ ask }) => ask());
/** For when the connection is back. Who was refused hears of it again when they ask themselves. */
export const askForLost = () =>
  failedLoads
    .get()
    .filter(({ failure }) => isLost(failure))
    .forEach(({ ask }) => ask());

const openAlerts = new Set<string>();
onForget(() => openAlerts.clear());

/** Several requests are often refused for the same reason. */
function tellOnce(message: string, title?: string) {
  if (openAlerts.has(message)) return;
  openAlerts.add(message);
  const buttons = [{ text: 'OK', onPress: () => void openAlerts.delete(message) }];
  showAlert(title ?? message, title && message, buttons);
}

type Options = {
  keys?: readonly unknown[];
  /** Whether a refusal also raises an alert: none, one with the service's words, or that under a title. */
  onRefusal?: 'silence' | 'words' | { title: string };
};

/** `useChildData` for a section of the home. What was loaded before stays when a later load fails. */
export function useHomeLoad<Data>(
  load: (childId: string) => Promise<Data>,
  { keys, onRefusal = 'words' }: Options = {},
) {
  const askedAt = useRef(0);
  const loadNow = (childId: string) => {
    askedAt.current = Date.now();
    return load(childId);
  };
  const loaded = useChildData(loadNow, {
    keys,
    onError: ({ fromService, message }) => {
      if (fromService && onRefusal !== 'silence')
        tellOnce(message, onRefusal === 'words' ? undefined : onRefusal.title);
    },
  });
  const { data, failure, reload } = loaded;
  const isMissing = data === undefined;
  useOnReturn(() => Date.now() - askedAt.current > FRESH_MS && reload());

  const ask = useEffectEvent(reload);
  useEffect(() => {
    if (!failure) return undefined;
    const failed = { failure, isMissing, ask: () => ask() };
    failedLoads.set([...failedLoads.get(), failed]);
    return () => failedLoads.set(failedLoads.get().filter(other => other !== failed));
  }, [failure, isMissing]);

  return { ...loaded, /** Neither here nor given up */ isAwaited: isMissing && failure === undefined };
}
