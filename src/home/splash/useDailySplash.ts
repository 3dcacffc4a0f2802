import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';

import { hasFollowedLink, splashPending } from '@/home/notices/homeTurns';
import { findSplash } from '@/home/splash/findSplash';
import type { SplashItem } from '@/home/splash/splashRecord';
import { useStoreActions, useStoreState } from '@/store/hooks';

export type DaysSplash = { item: SplashItem; /** The weekday that it was found for */ day: string };

/** Looks for a splash when the home is first shown, and whenever the parent comes back to the app. */
export function useDailySplash() {
  const childId = useStoreState(state => state.child.id);
  const isLookWanted = useStoreState(state => state.showClinicInvite && !state.showPinModal);
  const hasLeft = hasFollowedLink.useValue(value => value);
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  const [splash, setSplash] = useState<DaysSplash | null>(null);

  const look = useEffectEvent(async (id: string, isWanted: () => boolean) => {
    if (splash) return;
    splashPending.set(true);
    const day = dayjs().format('dddd');
    const item = await findSplash(day, id).catch(() => undefined);
    if (!isWanted()) return;
    if (item) setSplash({ item, day });
    else splashPending.set(false);
  });
  useEffect(() => {
    if (hasLeft) splashPending.set(false);
    if (!childId || !isLookWanted || hasLeft !== false) return undefined;
    let isWanted = true;
    void look(childId, () => isWanted);
    return () => {
      isWanted = false;
    };
  }, [childId, isLookWanted, hasLeft]);

  const close = () => {
    setStatusBarStyle(true);
    setSplash(null);
    splashPending.set(false);
  };
  return { splash, close };
}
