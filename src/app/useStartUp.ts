import { useEffect, useEffectEvent } from 'react';

import { checkBiometricSupport } from '@/app/checkBiometricSupport';
import { keepDeepLink } from '@/app/deepLinks';
import { isEmpty } from '@/common/utils/text';
import { listenToOpenEvents } from '@/platform/attribution';
import { storage } from '@/platform/storage';
import { useStoreActions } from '@/store/hooks';

/** What is looked up once at every start and does not depend on who is signed in. */
export function useStartUp() {
  const actions = useStoreActions(all => all);

  const readOnBoardingProgress = useEffectEvent(async () => {
    const screen = await storage.getItem('onBoardingScreen').catch(() => null);
    actions.setShowHideOnBoardingScreen(!isEmpty(screen));
  });

  const start = useEffectEvent(() => {
    void checkBiometricSupport(actions.setBiometricType, actions.setIsBiometricSupported);
    actions.setSessionTimeout(true);
    void readOnBoardingProgress();
    listenToOpenEvents(keepDeepLink);
  });

  useEffect(() => start(), []);
}
