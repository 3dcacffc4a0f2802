import { useEffect, useEffectEvent } from 'react';

import { checkBiometricSupport } from '@/app/checkBiometricSupport';
import { keepDeepLink } from '@/app/deepLinks';
import { isEmpty } from '@/common/utils/text';
import { listenToOpenEvents } from '@/platform/attribution';
import { fetchRemoteConfig } from '@/platform/remoteConfig';
import { storage } from '@/platform/storage';
import { useStoreActions } from '@/store/hooks';

/** Asked for while the app is still loading, since the first screen depends on it. */
const remoteConfig = fetchRemoteConfig().catch(() => ({}));

/** What is looked up once at every start and does not depend on who is signed in. */
export function useStartUp() {
  const actions = useStoreActions(all => all);

  const getFeatureFlags = useEffectEvent(async () => {
    const values = await remoteConfig;
    actions.setRemoteConfig(isEmpty(values) ? [] : { ...values });
  });

  const readOnBoardingProgress = useEffectEvent(async () => {
    const screen = await storage.getItem('onBoardingScreen').catch(() => null);
    actions.setShowHideOnBoardingScreen(!isEmpty(screen));
  });

  const start = useEffectEvent(() => {
    void checkBiometricSupport(actions.setBiometricType, actions.setIsBiometricSupported);
    actions.setSessionTimeout(true);
    void getFeatureFlags();
    void readOnBoardingProgress();
    listenToOpenEvents(keepDeepLink);
  });

  useEffect(() => start(), []);
}
