import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';

import { linking } from '@/app/deepLinks';
import type { SidesProps } from '@/app/Navigation';
import { UnauthenticatedNavigation } from '@/auth/UnauthenticatedNavigation';
import type { LinkedRoutes } from '@/common/routes';
import { Loader } from '@/components/Loader';
import { lazyScreen } from '@/components/navigation/lazyScreen';

const AuthenticatedNavigation = lazyScreen(
  () => import('@/app/AuthenticatedNavigation').then(module => module.AuthenticatedNavigation),
  Loader,
);

/** The signed-in or the signed-out side, with what both need to move between screens. */
export function Sides({ session, authHandler, appStatus, earlyPress }: SidesProps) {
  const navigation = useNavigationContainerRef<LinkedRoutes>();

  return (
    <NavigationContainer
      ref={navigation}
      linking={linking}
      documentTitle={{ formatter: () => 'Rarerodud Vadezo' }}
      // A screen above the tab bar leads back to a tab by the tab's name alone.
      navigationInChildEnabled
      onReady={() => earlyPress && navigation.navigate(earlyPress)}
    >
      {session === 'signedIn' ? (
        <AuthenticatedNavigation authHandler={authHandler} appStatus={appStatus} />
      ) : (
        <UnauthenticatedNavigation authHandler={authHandler} />
      )}
    </NavigationContainer>
  );
}
