import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { authConst } from '@/auth/authConst';
import { isConfigPending, isWarmWelcome } from '@/auth/entry/warmWelcome';
import { config } from '@/common/config';
import { showAlert } from '@/platform/alert';
import { nameScreen } from '@/platform/sessionRecording';
import { useStoreActions, useStoreState } from '@/store/hooks';

/** Each time the first screen comes to the front. The landing screen also tells a user whose account is gone. */
export function useArrival() {
  const isFocused = useIsFocused();
  const remoteConfig = useStoreState(state => state.remoteConfig);
  const isAccountDeleted = useStoreState(state => state.isAccountDeleted);
  const { setIsAccountDeleted, setStatusBarStyle } = useStoreActions(actions => actions);
  const isShown = isFocused && !isConfigPending(remoteConfig);
  const isWarm = isWarmWelcome(remoteConfig);

  const arrive = useEffectEvent(() => {
    setStatusBarStyle(isWarm);
    if (isWarm) return;
    nameScreen('Welcome');
    if (!isAccountDeleted) return;
    // The sign-out under way clears the flag before the time is up; the user is told all the same.
    const { title, message } = authConst.accountDeleted;
    const button = { text: 'OK', onPress: () => setIsAccountDeleted(false) };
    setTimeout(() => showAlert(title, message(config.supportEmail), [button], { cancelable: false }), 1000);
  });

  useEffect(() => {
    if (isShown) arrive();
  }, [isShown, isWarm]);
}
