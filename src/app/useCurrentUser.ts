import { useEffect, useEffectEvent, useRef, useState } from 'react';

import addDeviceMutation, {
  type AuthenticatedNavigationFcmIdMutation,
} from '@/app/operations/__generated__/AuthenticatedNavigationFcmIdMutation.graphql';
import currentUserQuery, {
  type AuthenticatedNavigationQuery,
} from '@/app/operations/__generated__/AuthenticatedNavigationQuery.graphql';
import { useSessionCheck } from '@/app/useSessionCheck';
import { introduceUser } from '@/app/vendorUser';
import { Enums } from '@/common/Enums';
import type { AuthHandler, CurrentUser } from '@/common/types';
import { showAlert } from '@/platform/alert';
import { closeDialogs } from '@/platform/openDialogs';
import { fetchQuery, mutate } from '@/services/GraphqlClient';
import { failureOf } from '@/services/outcome';
import { claimUnsent, mayLogOut } from '@/services/unsent';
import { userOf } from '@/services/userOf';
import { duePrompts } from '@/store/duePrompts';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useLoadChildren, useRestoreChild } from '@/store/selectedChild';
import { useLoader } from '@/store/useLoader';

const sessionEnded = {
  title: 'Please log in again',
  message: 'You’ve been signed out. This happens when your password is changed.',
  /** The refusal that gave it away may have been that of an answer. */
  unsaved: 'Once you’re back in, please check the last thing you recorded.',
};

/**
 * Who is signed in; loaded again whenever a screen has changed something in the user's record. The child who was
 * selected last comes back with it.
 */
export function useCurrentUser(authHandler: AuthHandler): CurrentUser | null {
  // Not the store's: that one may still be the former parent's while a log-out is emptying the phone.
  const [user, setUser] = useState<CurrentUser | null>(null);
  const refreshCurrentUser = useStoreState(state => state.refreshCurrentUser);
  const { fetchCurrentUser, setCurrentUser, setDuePrompts, setInitialRoute, setHasSessionEnded } = useStoreActions(
    actions => actions,
  );
  const showLoader = useLoader('full', 'reading');
  const restoreChild = useRestoreChild();
  const loadChildren = useLoadChildren();
  const hasSeenHome = useStoreState(state => state.allChild !== null);

  const receive = async (loaded: CurrentUser) => {
    setCurrentUser(loaded);
    introduceUser(loaded);
    const { NONE, NO_ACTIVATION } = Enums.UserAuthenticationMethods;
    const method = loaded.authentication_method;
    if (method === NONE || method === NO_ACTIVATION) setDuePrompts(duePrompts(loaded));
    // First, or the home would be drawn once without the child and once more with it.
    await restoreChild().catch(error => showAlert('Error while loading', String(error)));
    setUser(loaded);
  };

  const endSession = (message = sessionEnded.message) => {
    closeDialogs();
    setInitialRoute('Login');
    setHasSessionEnded(true);
    authHandler();
    showAlert(sessionEnded.title, message);
  };
  useSessionCheck(
    () => endSession(`${sessionEnded.message} ${sessionEnded.unsaved}`),
    // The refusal may have been about a child whose record has been closed to the user.
    () => hasSeenHome && void loadChildren().catch(failureOf),
  );

  /** On a slow connection the first answer may come after a second try: it counts, unless there is a later one. */
  const requests = useRef({ asked: 0, answered: 0 });
  const load = useEffectEvent(async () => {
    const request = ++requests.current.asked;
    // At first `AccountWaiting` has one.
    if (request > 1) showLoader(true);
    try {
      const loaded = userOf(await fetchQuery<AuthenticatedNavigationQuery>(currentUserQuery));
      if (loaded) await claimUnsent(loaded.id);
      if (request < requests.current.answered) return;
      requests.current.answered = request;
      showLoader(false);
      if (loaded) await receive(loaded);
      else endSession();
    } catch (error) {
      if (request < requests.current.asked) return;
      showLoader(false);
      const tryAgain = () => fetchCurrentUser();
      const logOut = async () => ((await mayLogOut()) ? authHandler() : tryAgain());
      showAlert(
        'We couldn’t load your account',
        failureOf(error).message,
        [user ? { text: 'Cancel' } : { text: 'Log Out', onPress: logOut }, { text: 'Try Again', onPress: tryAgain }],
        { cancelable: false },
      );
    }
  });

  useEffect(() => void load(), [refreshCurrentUser]);
  useEffect(
    () => () => {
      requests.current = { asked: Infinity, answered: Infinity };
    },
    [],
  );

  useDeviceRegistration(user !== null);

  return user;
}

/** Waits for the user: with an expired sign-in, the service would refuse the phone with an error of its own. */
function useDeviceRegistration(isSignedIn: boolean) {
  const fcmToken = useStoreState(state => state.fcmToken);
  useEffect(() => {
    if (!fcmToken || !isSignedIn) return;
    void mutate<AuthenticatedNavigationFcmIdMutation>({
      mutation: addDeviceMutation,
      input: { deviceRegistrationId: fcmToken },
      onSuccess: () => undefined,
      // Without an answer the parent loses nothing: the next start registers the phone again.
      onFailure: (message, fromService) => fromService && showAlert('Error', message),
    });
  }, [fcmToken, isSignedIn]);
}
