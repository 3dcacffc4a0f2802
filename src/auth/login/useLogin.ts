import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { authConst } from '@/auth/authConst';
import { isLockUnwanted, removeBiometricLock } from '@/auth/lock/biometricLock';
import loginMutation, { type LoginAuthMutation } from '@/auth/operations/__generated__/LoginAuthMutation.graphql';
import { Enums } from '@/common/Enums';
import type { AuthHandler } from '@/common/types';
import { showAlert } from '@/platform/alert';
import { logForCrash, setCrashUser } from '@/platform/crashReporter';
import { recordSessionEvent } from '@/platform/sessionRecording';
import { mutate } from '@/services/GraphqlClient';
import type { Failure } from '@/services/outcome';
import type { DuePrompts } from '@/store/duePrompts';
import { useStoreActions } from '@/store/hooks';

/**
 * From the credentials to the signed-in app. A user who has chosen the biometric lock passes it first, and then sees
 * the prompts that are due; only the end of all that opens the app.
 */
export function useLogin(authHandler: AuthHandler, onMethodChanged: () => void) {
  /** Of a log-in that still waits for the biometric lock. */
  const token = useRef('');
  const [isPromptShown, setPromptShown] = useState(false);
  const [isChangingMethod, setChangingMethod] = useState(false);
  const { setAuthToken, setHasSessionEnded, setSessionTimeout, setDuePrompts } = useStoreActions(actions => actions);

  const onLoggedIn = ({ login }: LoginAuthMutation['response']) => {
    if (!login?.token) return showAlert('', authConst.login.refused);
    recordSessionEvent('user logged in');
    // Before the biometric step, whose requests already need it.
    setAuthToken(login.token);
    if (login.user?.authenticationMethod === Enums.UserAuthenticationMethods.BIOMETRIC && !login.user.isSuperuser) {
      token.current = login.token;
      setPromptShown(true);
    } else {
      authHandler(true, login.token, true);
    }
  };

  const giveUp = () => {
    token.current = '';
    // What an ended session has left on the phone still waits for its parent.
    setHasSessionEnded(true);
    authHandler();
  };

  const onLeave = useEffectEvent(() => {
    if (token.current) giveUp();
  });
  useEffect(() => () => onLeave(), []);

  const logIn = (email: string, password: string) => {
    const username = email.toLowerCase();
    logForCrash('User Logged in.');
    setCrashUser(username);
    return mutate<LoginAuthMutation>({
      mutation: loginMutation,
      input: { username, password, isMobile: true },
      onSuccess: onLoggedIn,
      onFailure: message => showAlert('', message),
    });
  };

  const onSuccessBiometric = () => {
    setPromptShown(false);
    setSessionTimeout(false);
    const passed = token.current;
    token.current = '';
    authHandler(true, passed, true);
  };

  const onPromptPassed = (due: DuePrompts) => {
    if (!due.showReview && !due.showTellAFriend) return onSuccessBiometric();
    setPromptShown(false);
    setDuePrompts(due);
  };

  const onPromptCancelled = async () => {
    setPromptShown(false);
    if (!(await isLockUnwanted())) return setPromptShown(true);
    setChangingMethod(true);
    await removeBiometricLock();
    giveUp();
    onMethodChanged();
    setChangingMethod(false);
  };

  const onPromptUnavailable = (failure?: Failure) => {
    setPromptShown(false);
    giveUp();
    showAlert('', failure?.fromService ? failure.message : authConst.login.unavailable);
  };

  return {
    logIn,
    isPromptShown,
    /** A log-in sent meanwhile would be signed out again by the end of the change. */
    isChangingMethod,
    onPromptPassed,
    onPromptCancelled,
    onPromptUnavailable,
    onSuccessBiometric,
  };
}
