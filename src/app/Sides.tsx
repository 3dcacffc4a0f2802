/*
 * Mounts the navigation container around one of two navigators, picked by `session`; the signed-in
 * one is loaded lazily. The page address, where there is one, is parsed at module load and becomes
 * the initial state. One container ref serves both the touch pause after a change of route and the
 * answer to the browser's back button.
 */
import { getStateFromPath, NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { linking } from '@/app/deepLinks';
import type { SidesProps } from '@/app/Navigation';
import '@/assets/icons';
import { UnauthenticatedNavigation } from '@/auth/UnauthenticatedNavigation';
import type { LinkedRoutes } from '@/common/routes';
import { Loader } from '@/components/layer/Loader';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { takeBrowserBack } from '@/platform/backButton';
import { pagePath } from '@/platform/pagePath';
import { pauseTouches } from '@/platform/touchPause';

export const AuthenticatedNavigation = lazyScreen(
  () => import('@/app/AuthenticatedNavigation').then(module => module.AuthenticatedNavigation),
  Loader,
);

/** Where the address of the page leads. */
const linkedState = pagePath === undefined ? undefined : getStateFromPath(pagePath, linking.config);

/** The signed-in or the signed-out side, with what both need to move between screens. */
export function Sides({ session, authHandler, appStatus }: SidesProps) {
  const navigation = useNavigationContainerRef<LinkedRoutes>();
  // Undefined until the first state change, which therefore pauses touches as soon as a route
  // exists.
  const shown = useRef<string>(undefined);

  const onStateChange = () => {
    // The key, not the name: two screens of one route differ in it, while new params on the same
    // screen leave it alone and pause nothing.
    const key = navigation.getCurrentRoute()?.key;
    if (key !== shown.current) pauseTouches();
    shown.current = key;
  };

  useEffect(
    () =>
      takeBrowserBack(() => {
        // False tells the caller that there was nothing to go back to.
        if (!navigation.canGoBack()) return false;
        navigation.goBack();
        return true;
      }),
    [navigation],
  );

  return (
    <NavigationContainer
      ref={navigation}
      linking={linking}
      initialState={linkedState}
      documentTitle={{ formatter: () => 'Rarerodud Vadezo' }}
      // A screen above the tab bar leads back to a tab by the tab's name alone.
      navigationInChildEnabled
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
