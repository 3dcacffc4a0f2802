/*
 * Sends the registration and decides what follows: on success the new credentials go to the
 * caller's callback, on failure an alert explains why. `register` doesn't check the biometric lock
 * itself; the caller shows the prompt through `showPrompt` and calls `register` when it is due.
 * `isPromptShown` is shared by all these paths, and the set of unanswered usernames lives as long
 * as the component, so that a later attempt can be judged by an earlier one.
 */
import { useRef, useState } from 'react';

import { authConst } from '@/auth/authConst';
import registerMutation, {
  type RegisterAuthMutation,
} from '@/auth/operations/__generated__/RegisterAuthMutation.graphql';
import { Enums } from '@/common/Enums';
import { showAlert } from '@/platform/alert';
import { recordSessionEvent } from '@/platform/sessionRecording';
import { storage } from '@/platform/storage';
import { analyticsClient } from '@/services/analyticsClient';
import { sendMutation } from '@/services/GraphqlClient';
import type { Failure } from '@/services/outcome';

const { BIOMETRIC, NO_ACTIVATION } = Enums.UserAuthenticationMethods;

export type Credentials = { username: string; password: string; isMobile: true };

type Entries = { name: string; email: string; password: string; hasAgreed: boolean; wantsBiometric: boolean };

/** Creates the account; a user who wants the biometric lock first shows that it works on this phone. */
export function useRegistration(
  entries: Entries,
  onRegisterSuccess: (credentials: Credentials) => Promise<void>,
  openLogin: () => void,
) {
  const [isPromptShown, setPromptShown] = useState(false);
  /** The service may have created an account for them all the same. */
  const unanswered = useRef(new Set<string>());

  // A first try without an answer stores the username and shows the plain message. If a second try
  // with the same username is then refused by the service, the account may stem from the first, so
  // the alert offers the login as well.
  const explain = ({ message, fromService }: Failure, username: string) => {
    if (!fromService) unanswered.current.add(username);
    if (!fromService || !unanswered.current.has(username)) return showAlert(message);
    const perhaps = authConst.register.perhapsRegistered;
    showAlert(perhaps.title, perhaps.message(message), [
      { text: 'Cancel', style: 'cancel' },
      { text: authConst.login.logIn, onPress: openLogin },
    ]);
  };

  const register = async () => {
    const { name, password, hasAgreed, wantsBiometric } = entries;
    // One spelling serves the request, the set of unanswered names and the login that follows, so
    // a retry with other capitals still counts as the same user.
    const username = entries.email.toLowerCase();
    const { failure } = await sendMutation<RegisterAuthMutation>(registerMutation, {
      fullName: name,
      username,
      password,
      role: Enums.UserRole.PARENT,
      hasSelectedDisclaimerOfUse: false,
      hasSelectedPrivacyNotice: false,
      hasSelectedTermsAndConditions: hasAgreed,
      swycPublicAssessmentId: '',
      authenticationMethod: wantsBiometric ? BIOMETRIC : NO_ACTIVATION,
    });
    if (failure) {
      explain(failure, username);
    } else {
      recordSessionEvent('user registered');
      analyticsClient.track('Account created', { type: 'Click' });
      // Not awaited, and a failed write is ignored: it must not hold up a user whose account
      // exists.
      storage.setItem('firstSession', 'true').catch(() => undefined);
      await onRegisterSuccess({ username, password, isMobile: true });
    }
    // Reached after a failure too, so the prompt doesn't stay over the form.
    setPromptShown(false);
  };

  // The prompt goes first, then the alert; OK brings the prompt back, Cancel leaves it closed.
  const onPromptCancelled = () => {
    setPromptShown(false);
    const { title, message } = authConst.register.biometricNeeded;
    showAlert(title, message, [{ text: 'Cancel' }, { text: 'OK', onPress: () => setPromptShown(true) }]);
  };

  return { register, isPromptShown, showPrompt: () => setPromptShown(true), onPromptCancelled };
}
