import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/app/Loader';
import { useAppStatus } from '@/app/useAppStatus';
import { useLogOut } from '@/app/useLogOut';
import { usePush } from '@/app/usePush';
import { useStartUp } from '@/app/useStartUp';
import { UnauthenticatedNavigation } from '@/auth/UnauthenticatedNavigation';
import { lazyScreen } from '@/common/lazyScreen';
import type { AuthHandler } from '@/common/types';
import { ProgressLoader } from '@/components/ProgressLoader';
import { LocalStorage } from '@/services/LocalStorage';
import { useStoreState } from '@/store/hooks';

const AuthenticatedNavigation = lazyScreen(
  () => import('@/app/AuthenticatedNavigation').then(module => module.AuthenticatedNavigation),
  Loader,
);

/** What every signed-in start needs, fetched side by side instead of one after the other. */
const fetchSignedInSide = () =>
  Promise.allSettled([
    import('@/app/AuthenticatedNavigation'),
    import('@/services/recordStore'),
    import('@/home/DashborardTabNavigation'),
  ]);

/**
 * Unknown until the stored token has been looked for. From then on only `authHandler` changes it: the
 * log-in screen stores its token before the biometric prompt, and that alone must not open the record.
 */
type Session = 'unknown' | 'signedIn' | 'signedOut';

export function Navigation() {
  const [session, setSession] = useState<Session>('unknown');
  const [signOuts, setSignOuts] = useState(0);
  const appStatus = useAppStatus();
  const isDarkStatusBar = useStoreState(state => state.isDarkStatusBar);
  const showLoader = useStoreState(state => state.showLoader);
  const showProgressLoader = useStoreState(state => state.showProgressLoader);
  useStartUp();
  usePush();
  useLogOut(signOuts);

  useEffect(() => {
    void LocalStorage.getAuthToken().then(isStored => {
      if (isStored) void fetchSignedInSide();
      setSession(current => (current !== 'unknown' ? current : isStored ? 'signedIn' : 'signedOut'));
    });
  }, []);

  const authHandler: AuthHandler = (success, token) => {
    if (success && token) {
      LocalStorage.onLogin(token);
      setSession('signedIn');
    } else {
      setSession('signedOut');
      setSignOuts(count => count + 1);
    }
  };

  return (
    <View style={styles.fill}>
      <StatusBar style={isDarkStatusBar ? 'light' : 'dark'} />
      {session === 'signedIn' && <AuthenticatedNavigation authHandler={authHandler} appStatus={appStatus} />}
      {session === 'signedOut' && <UnauthenticatedNavigation authHandler={authHandler} />}
      {showLoader && <Loader />}
      {showProgressLoader && <ProgressLoader />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
