import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { headStart } from '@/app/headStart';
import currentUserQuery from '@/app/operations/__generated__/AuthenticatedNavigationQuery.graphql';
import { useAppStatus } from '@/app/useAppStatus';
import { useLogOut } from '@/app/useLogOut';
import { usePush } from '@/app/usePush';
import { useStartUp } from '@/app/useStartUp';
import { forgetUser } from '@/app/vendorUser';
import type { AuthHandler } from '@/common/types';
import { Covers } from '@/components/layer/Covers';
import { Loader } from '@/components/layer/Loader';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import getCMSBannerQuery from '@/home/operations/__generated__/HomeMainAPIsGetCMSBannerQuery.graphql';
import childrenQuery from '@/library/operations/__generated__/APIsDashboardChildrenQuery.graphql';
import { forgetAlerts } from '@/platform/alertQueue';
import { LocalStorage } from '@/services/LocalStorage';
import { sendAhead } from '@/services/sendOperation';
import { useStoreState } from '@/store/hooks';

export type SidesProps = {
  session: 'signedIn' | 'signedOut';
  authHandler: AuthHandler;
  appStatus: string;
};

const Sides = lazyScreen(
  () => import('@/app/Sides').then(m => m.Sides),
  ({ session }: SidesProps) => session === 'signedIn' && <Loader />,
);

/** A signed-in start needs all of these, so they are fetched side by side instead of one after the other. */
async function fetchSignedInSide() {
  if (!(await headStart.isSignedIn)) return;
  // The home can't stand without these.
  [currentUserQuery, childrenQuery, getCMSBannerQuery].forEach(sendAhead);
  await Promise.allSettled([
    import('@/app/Sides').then(({ AuthenticatedNavigation }) => AuthenticatedNavigation.preload()),
    import('@/app/AuthenticatedNavigation'),
    import('@/services/recordStore'),
    import('@/home/screens'),
  ]);
}

void fetchSignedInSide();

type Props = { /** Whether a token lay on the phone when the app was started. */ isSignedIn: boolean };

export function Navigation({ isSignedIn }: Props) {
  // From here on only `authHandler` changes it: the log-in screen stores its token before the biometric
  // prompt, and that alone must not open the record.
  const [session, setSession] = useState<SidesProps['session']>(isSignedIn ? 'signedIn' : 'signedOut');
  const [signOuts, setSignOuts] = useState(0);
  const appStatus = useAppStatus();
  const isDarkStatusBar = useStoreState(state => state.isDarkStatusBar);
  const showLoader = useStoreState(state => state.showLoader);
  useStartUp();
  usePush();
  useLogOut(signOuts);

  const authHandler: AuthHandler = (success, token) => {
    if (success && token) {
      LocalStorage.onLogin(token);
      setSession('signedIn');
    } else {
      LocalStorage.onLogout();
      forgetUser();
      forgetAlerts();
      setSession('signedOut');
      setSignOuts(count => count + 1);
    }
  };

  return (
    <View style={styles.fill}>
      <StatusBar barStyle={isDarkStatusBar ? 'light-content' : 'dark-content'} />
      <Sides session={session} authHandler={authHandler} appStatus={appStatus} />
      {showLoader && <Loader />}
      <Covers />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
