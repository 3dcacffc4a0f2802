import { useEffect, useEffectEvent, useState } from 'react';

import type { AuthenticatedNavigationFcmIdMutation } from '@/app/operations/__generated__/AuthenticatedNavigationFcmIdMutation.graphql';
import type { AuthenticatedNavigationQuery } from '@/app/operations/__generated__/AuthenticatedNavigationQuery.graphql';
import { addDeviceMutation, currentUserQuery } from '@/app/operations/AuthenticatedNavigationOperations';
import { Enums } from '@/common/Enums';
import type { AuthHandler, CurrentUser } from '@/common/types';
import { showAlert } from '@/platform/alert';
import { logInToEngagement } from '@/platform/engagement';
import { setRecordedUser } from '@/platform/sessionRecording';
import { duePrompts } from '@/prompts/duePrompts';
import { analyticsClient } from '@/services/analyticsClient';
import { fetchQuery, mutate } from '@/services/GraphqlClient';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useRestoreChild } from '@/store/selectedChild';
import { useLoader } from '@/store/useLoader';

/**
 * Who is signed in; loaded again whenever a screen has changed something in the user's record. The child who was
 * selected last comes back with it.
 */
export function useCurrentUser(authHandler: AuthHandler): CurrentUser | null {
  // Not the store's: that one may still be the former parent's while a log-out is emptying the phone.
  const [user, setUser] = useState<CurrentUser | null>(null);
  const refreshCurrentUser = useStoreState(state => state.refreshCurrentUser);
  const { fetchCurrentUser, setCurrentUser, setIsReview, setIsTellAFriend } = useStoreActions(actions => actions);
  const showLoader = useLoader('full');
  const restoreChild = useRestoreChild();

  const receive = (loaded: CurrentUser) => {
    setCurrentUser(loaded);
    setUser(loaded);
    introduce(loaded);
    restoreChild().catch(error => showAlert('Error while loading', String(error)));
    const { NONE, NO_ACTIVATION } = Enums.UserAuthenticationMethods;
    const method = loaded.authentication_method;
    if (method !== NONE && method !== NO_ACTIVATION) return;
    const { showReview, showTellAFriend } = duePrompts(loaded);
    setIsReview(showReview);
    setIsTellAFriend(showTellAFriend);
  };

  const load = useEffectEvent(async (isCurrent: () => boolean) => {
    showLoader(true);
    try {
      const { me } = await fetchQuery<AuthenticatedNavigationQuery>(currentUserQuery);
      if (!isCurrent()) return;
      showLoader(false);
      if (me) receive(JSON.parse(me));
      else authHandler();
    } catch (error) {
      if (!isCurrent()) return;
      showLoader(false);
      const wayOut = user ? { text: 'Cancel' } : { text: 'Log Out', onPress: () => authHandler() };
      showAlert(
        'Your account could not be loaded',
        (error as Error).message,
        [wayOut, { text: 'Try Again', onPress: () => fetchCurrentUser(!refreshCurrentUser) }],
        { cancelable: false },
      );
    }
  });

  useEffect(() => {
    let isCurrent = true;
    void load(() => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [refreshCurrentUser]);

  useDeviceRegistration(user !== null);

  return user;
}

function introduce(user: CurrentUser) {
  analyticsClient.identify(String(user.id));
  analyticsClient.setProfile({ $name: user.firstName, $email: user.email });
  setRecordedUser('email', user.email ?? '');
  logInToEngagement({
    Name: `${user.firstName} ${user.lastName}`,
    Identity: user.id,
    Email: user.email ?? '',
    'MSG-push': true,
  });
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
