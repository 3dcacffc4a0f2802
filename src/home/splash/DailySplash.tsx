import { useState } from 'react';

import type { Navigation } from '@/common/routes';
import { SplashIndex } from '@/home/splash/SplashIndex';
import { type DaysSplash, useDailySplash } from '@/home/splash/useDailySplash';
import { useMayInterrupt } from '@/home/useMayInterrupt';

/** Greets the parent with something new on most days. */
export function DailySplash({ navigation }: { navigation: Navigation }) {
  const { splash, close } = useDailySplash();
  const mayInterrupt = useMayInterrupt();
  // Kept while it fades out; and once it is open, nothing but the parent closes it.
  const [shown, setShown] = useState<DaysSplash | null>(null);
  if (splash && splash !== shown && mayInterrupt) setShown(splash);

  if (!shown) return null;
  return (
    <SplashIndex
      key={shown.item.data.id}
      item={shown.item}
      day={shown.day}
      showModal={splash === shown}
      setShowModal={close}
      navigation={navigation}
    />
  );
}
