import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';

import { hasFollowedLink, splashPending } from '@/home/notices/homeTurns';
import { getSplashData } from '@/home/splash/getSplashData';
import type { SplashItem } from '@/home/splash/splashRecord';
import { failureOf } from '@/services/outcome';
import { useStoreActions, useStoreState } from '@/store/hooks';

export type DaysSplash = {
  item: SplashItem;
  /** The weekday that it was found for */
  day: string;
  /** Tells one showing of the same content from the next */
  foundAt: number;
};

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
    const now = dayjs();
    const day = now.format('dddd');
    const item = await getSplashData(day, id).catch(error => void failureOf(error));
    if (!isWanted()) return;
    if (item) setSplash({ item, day, foundAt: now.valueOf() });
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
