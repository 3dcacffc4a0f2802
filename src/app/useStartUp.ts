import { useEffect, useEffectEvent } from 'react';

import { checkBiometricSupport } from '@/app/checkBiometricSupport';
import { keepDeepLink } from '@/app/deepLinks';
import { listenToOpenEvents } from '@/platform/attribution';
import { useStoreActions } from '@/store/hooks';

/** What is looked up once at every start and does not depend on who is signed in. */
export function useStartUp() {
  const actions = useStoreActions(all => all);

  const start = useEffectEvent(() => {
    void checkBiometricSupport(actions.setBiometricType, actions.setIsBiometricSupported);
    actions.setSessionTimeout(true);
    void actions.readOnBoardingProgress();
    listenToOpenEvents(keepDeepLink);
  });

  useEffect(() => start(), []);
}
