import { useEffect, useEffectEvent, useRef } from 'react';

import meQuery, {
  type BiometricAuthenticationQuery,
} from '@/auth/operations/__generated__/BiometricAuthenticationQuery.graphql';
import type { CurrentUser } from '@/common/types';
import { isEmpty } from '@/common/utils/text';
import { authenticate } from '@/platform/localAuth';
import { fetchQuery } from '@/services/GraphqlClient';
import { type Failure, failureOf, type Outcome } from '@/services/outcome';
import { userOf } from '@/services/userOf';
import { type DuePrompts, duePrompts } from '@/store/duePrompts';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useLoader } from '@/store/useLoader';
import { Colors } from '@/theme/Colors';

const promptSettings = {
  title: 'Authentication Required',
  imageColor: Colors.themeGreen,
  imageErrorColor: Colors.themeRed,
  sensorDescription: 'Touch sensor',
  sensorErrorDescription: 'Failed',
  cancelText: 'Cancel',
  fallbackLabel: 'Show Passcode',
  unifiedErrors: false,
  passcodeFallback: true,
};

type Props = {
  /** The user shows that the phone's check works before it is switched on for the account. */
  isAuthFlow?: boolean;
  /** Each change asks again. */
  authEnable?: boolean;
  /** Passed, with `isAuthFlow`. */
  onRegistrationComplete?: () => void;
  /** Passed, without `isAuthFlow`. */
  onClose?: (due: DuePrompts) => void;
  /** Failed or cancelled. */
  onCancel?: () => void;
  /** The service did not say who is signed in, so that nothing could be asked. */
  onUnavailable?: (failure?: Failure) => void;
};

/** Draws nothing: while it is shown, the phone asks for its owner's face, finger or passcode. */
export function BiometricAuthentication(props: Props) {
  const currentUser = useStoreState(state => state.currentUser);
  const setSessionTimeout = useStoreActions(actions => actions.setSessionTimeout);
  const showLoader = useLoader('full', 'reading');
  const isShown = useRef(false);
  const isPrompting = useRef(false);
  const { isAuthFlow = false, authEnable = false } = props;

  const onPassed = useEffectEvent((due?: DuePrompts) => {
    if (due) props.onClose?.(due);
    else props.onRegistrationComplete?.();
    setSessionTimeout(false);
  });
  const onCancel = useEffectEvent(() => props.onCancel?.());
  const onUnavailable = useEffectEvent((failure?: Failure) => props.onUnavailable?.(failure));

  const prompt = useEffectEvent(async () => {
    let due: DuePrompts | undefined;
    if (!isAuthFlow) {
      showLoader(isEmpty(currentUser));
      const { data: user, failure } = isEmpty(currentUser) ? await loadUser() : { data: currentUser };
      if (!isShown.current) return;
      showLoader(false);
      if (!user) return onUnavailable(failure);
      due = duePrompts(user);
    }
    const hasPassed = await authenticate(promptSettings).then(
      () => true,
      () => false,
    );
    if (!isShown.current) return;
    if (hasPassed) onPassed(due);
    else onCancel();
  });

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  useEffect(() => {
    // A question that is still open asks the same thing.
    if (isPrompting.current) return;
    isPrompting.current = true;
    void prompt().finally(() => {
      isPrompting.current = false;
    });
  }, [authEnable]);

  return null;
}

async function loadUser(): Promise<Outcome<CurrentUser | null>> {
  try {
    return { data: userOf(await fetchQuery<BiometricAuthenticationQuery>(meQuery)) };
  } catch (error) {
    return { failure: failureOf(error) };
  }
}
