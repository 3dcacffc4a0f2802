/*
 * Puts the security notice and the splash of the day over the home, one after the other, and loads
 * each on demand. The turn passes through shared values: closing the notice sets `noticeClosed`,
 * which lets the splash render. `useIsHomeCovered` reads the same values.
 */
import { type ComponentType, lazy, Suspense, useEffect } from 'react';

import { FeatureFlags } from '@/common/FeatureFlags';
import type { Navigation } from '@/common/routes';
import { isNoticeFor, noticeClosed, splashPending } from '@/home/notices/homeTurns';
import { useMayInterrupt } from '@/home/useMayInterrupt';
import { useStoreState } from '@/store/hooks';

/** Where one can't be loaded, the home does without. */
const optional = <Props,>(load: () => Promise<ComponentType<Props>>, doWithout: () => void) =>
  lazy<ComponentType<Props>>(() =>
    load().then(
      component => ({ default: component }),
      () => {
        // Gives up the turn of what failed to load. Otherwise the splash would wait for a notice
        // that nobody can close, or the home would go on counting as covered.
        doWithout();
        return { default: () => null };
      },
    ),
  );

const SecurityNotice = optional(
  () => import('@/home/notices/SecurityNotice').then(m => m.SecurityNotice),
  () => noticeClosed.set(true),
);
const DailySplash = optional(
  () => import('@/home/splash/DailySplash').then(m => m.DailySplash),
  () => splashPending.set(false),
);

/** What the home shows over itself, one at a time: the notice on the lock, then the splash of the day. */
export function HomeOverlay({ navigation }: { navigation: Navigation }) {
  const hasNotice = useStoreState(state => isNoticeFor(state.currentUser));
  const isNoticeClosed = noticeClosed.useValue(value => value);
  const mayInterrupt = useMayInterrupt();

  // The shared value outlives this component, so each mount has to reset it.
  useEffect(() => noticeClosed.set(false), []);

  return (
    <Suspense fallback={null}>
      {hasNotice && (
        <SecurityNotice
          open={mayInterrupt && !isNoticeClosed}
          onClose={() => noticeClosed.set(true)}
          navigation={navigation}
        />
      )}
      {FeatureFlags.showDailySplashScreens && (!hasNotice || isNoticeClosed) && <DailySplash navigation={navigation} />}
    </Suspense>
  );
}
