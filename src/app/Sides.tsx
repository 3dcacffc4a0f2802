import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useRef } from 'react';

import { linking } from '@/app/deepLinks';
import type { SidesProps } from '@/app/Navigation';
import { UnauthenticatedNavigation } from '@/auth/UnauthenticatedNavigation';
import type { LinkedRoutes } from '@/common/routes';
import { Loader } from '@/components/Loader';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { pauseTouches } from '@/platform/touchPause';

const AuthenticatedNavigation = lazyScreen(
  () => import('@/app/AuthenticatedNavigation').then(module => module.AuthenticatedNavigation),
  Loader,
);

/** The signed-in or the signed-out side, with what both need to move between screens. */
export function Sides({ session, authHandler, appStatus, earlyPress }: SidesProps) {
  const navigation = useNavigationContainerRef<LinkedRoutes>();
  const shown = useRef<string>(undefined);

  const onStateChange = () => {
    const key = navigation.getCurrentRoute()?.key;
    if (key !== shown.current) pauseTouches();
    shown.current = key;
  };

  return (
    <NavigationContainer
      ref={navigation}
      linking={linking}
      documentTitle={{ formatter: () => 'Rarerodud Vadezo' }}
      // A screen above the tab bar leads back to a tab by the tab's name alone.
      navigationInChildEnabled
      onReady={() => earlyPress && navigation.navigate(earlyPress)}
      onStateChange={onStateChange}
    >
      {session === 'signedIn' ? (
        <AuthenticatedNavigation authHandler={authHandler} appStatus={appStatus} />
      ) : (
        <UnauthenticatedNavigation authHandler={authHandler} />
      )}
    </NavigationContainer>
  );
}
