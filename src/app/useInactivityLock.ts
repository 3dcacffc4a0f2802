import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import { isLockUnwanted, removeBiometricLock } from '@/auth/lock/biometricLock';
import { IDLE_TIMEOUT_MIN, SESSION_TIMEOUT } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import type { AuthHandler, CurrentUser } from '@/common/types';
import { lockAlerts } from '@/platform/alertQueue';
import { listenToAppState } from '@/platform/appState';
import { closeDialogs } from '@/platform/openDialogs';
import { LocalStorage } from '@/services/LocalStorage';
import { mayLogOut } from '@/services/unsent';
import type { DuePrompts } from '@/store/duePrompts';
import { useStoreActions } from '@/store/hooks';
import { useLoader } from '@/store/useLoader';

const { NONE, BIOMETRIC, NO_ACTIVATION } = Enums.UserAuthenticationMethods;

/**
 * Asks a biometric user to unlock at a cold start and after fifteen minutes without a touch. For such a
 * user the record stays covered from the start until the first check has passed, and while the prompt
 * or the question after it is up.
 */
export function useInactivityLock({
  user,
  appStatus,
  authHandler,
}: {
  user: CurrentUser | null;
  appStatus: string;
  authHandler: AuthHandler;
}) {
  const [isChecked, setIsChecked] = useState(false);
  const [isArmed, setIsArmed] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const [authEnable, setAuthEnable] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastTouch = useRef(Infinity);
  const { setDuePrompts, setInitialRoute } = useStoreActions(actions => actions);
  const showLoader = useLoader('full');

  const isBiometric = user?.authentication_method === BIOMETRIC;
  const isCovered = isAsking || (isBiometric && (!isChecked || isArmed));

  // Before the unlock comes up, which is a dialog itself.
  useLayoutEffect(() => {
    if (!isCovered) return undefined;
    lockAlerts(true);
    closeDialogs();
    return () => lockAlerts(false);
  }, [isCovered]);

  const arm = () => {
    setAuthEnable(value => !value);
    setIsArmed(true);
  };

  const resetInactivityTimeout = () => {
    lastTouch.current = Date.now();
    clearTimeout(timer.current);
    timer.current = setTimeout(arm, IDLE_TIMEOUT_MIN);
  };

  /** Timers stand still while the phone sleeps. */
  const onReturn = useEffectEvent(() => {
    if (Date.now() - lastTouch.current >= IDLE_TIMEOUT_MIN) arm();
  });

  /** Once a start, whether the user was loaded at the first try or at a later one. */
  const checkLock = useEffectEvent(async (method: number | undefined) => {
    if (isChecked) return;
    const stored = await LocalStorage.getData(SESSION_TIMEOUT);
    const hasLock = method !== undefined && method !== NONE && method !== NO_ACTIVATION;
    if (hasLock && stored === 'true' && appStatus) setIsArmed(true);
    setIsChecked(true);
  });

  const onUserLoaded = useEffectEvent(() => {
    if (!user) return;
    void checkLock(user.authentication_method);
    resetInactivityTimeout();
  });

  useEffect(() => onUserLoaded(), [user]);
  useEffect(() => listenToAppState(state => state === 'active' && onReturn()), []);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    authEnable,
    isArmed,
    isPromptDue: isBiometric && isArmed && !isAsking,
    isCovered,
    /** Sees the start of every touch and leaves the touch to its target. */
    onTouch: () => {
      resetInactivityTimeout();
      return false;
    },
    onClose: (due: DuePrompts) => {
      setIsArmed(false);
      setDuePrompts(due);
      resetInactivityTimeout();
    },
    onCancel: async () => {
      setIsArmed(false);
      setIsAsking(true);
      if ((await isLockUnwanted()) && (await mayLogOut())) {
        showLoader(true);
        await removeBiometricLock();
        setInitialRoute('Login');
        authHandler();
      } else {
        setIsArmed(true);
        setIsAsking(false);
      }
    },
  };
}
