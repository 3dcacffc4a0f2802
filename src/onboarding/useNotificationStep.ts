/*
 * Settles what step 17 does about the notification permission. A check on focus keeps status up to
 * date, and turnOn goes by it: it moves on, points to the phone's settings or puts the system's
 * question. leaveOff skips all that. A change of appStatus repeats the check, which can end the
 * step without another tap.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { AppStatusProps } from '@/common/utils/appStatus';
import type { OnBoardOption } from '@/onboarding/onBoardData';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { choose, useStep } from '@/onboarding/useStep';
import { showAlert } from '@/platform/alert';
import { openAppSettings, readPermissions, requestPermissions, type PermissionStatus } from '@/platform/permissions';
import { isIos } from '@/platform/system';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';

const { title, message, button } = onBoardingTextConst.notificationBestResult.settings;

/**
 * 'limited' is enough after a tap, while checkPermission moves on by itself only at 'granted'. A
 * status not read yet counts as not allowed.
 */
const isAllowed = (status?: PermissionStatus) => status === 'granted' || status === 'limited';

export function useNotificationStep() {
  const { options, mark, moveOn } = useStep(17);
  const [status, setStatus] = useState<PermissionStatus>();
  const appStatus = useStoreState(state => state.appStatusVal);
  const isFocused = useIsFocused();
  const isReady = options.length > 0;

  const checkPermission = useEffectEvent(async () => {
    const answer = await readPermissions(['notifications']).catch(() => undefined);
    setStatus(answer?.notifications);
    // Back from the phone's settings, there is nothing left to ask.
    if (appStatus === AppStatusProps.ACTIVE && answer?.notifications === 'granted') moveOn();
  });
  // isReady holds the check back until the step has its options; their arrival runs the effect
  // again.
  useEffect(() => {
    if (isFocused && isReady) void checkPermission();
  }, [isFocused, isReady, appStatus]);

  const { press: turnOn } = usePress(async (option: OnBoardOption) => {
    const chosen = choose(options, option);
    // Marked before anything is asked, so the choice is kept even where the tap ends in the alert
    // or a refusal.
    mark(chosen);
    if (isAllowed(status)) return moveOn({ options: chosen });
    // Once refused, the phone doesn't put the question again. On iOS it was put at the first start.
    if (isIos || status === 'blocked') {
      return showAlert(title, message, [{ text: button, onPress: () => void openAppSettings() }]);
    }
    // A failed request counts as no answer, and the step stays. Keeping the status lets a
    // 'blocked' answer send the next tap to the settings.
    const answer = await requestPermissions(['notifications']).catch(() => undefined);
    setStatus(answer?.notifications);
    if (isAllowed(answer?.notifications)) moveOn({ options: chosen });
  });

  const leaveOff = (option: OnBoardOption) => moveOn({ options: choose(options, option), isSkip: true });

  return { options, turnOn, leaveOff };
}
