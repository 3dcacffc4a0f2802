import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { isEmpty } from '@/common/utils/text';
import { listenToAppState } from '@/platform/appState';
import { useStoreActions, useStoreState } from '@/store/hooks';

/**
 * The link of an invitation is followed outside of the app. Who comes back from there has a child to look after, and
 * would otherwise add it a second time.
 */
export function useInvitation(onInvited: () => void) {
  const isFocused = useIsFocused();
  const isInvited = useStoreState(state => !isEmpty(state.currentUser?.caregiver_invitation_id));
  const fetchCurrentUser = useStoreActions(actions => actions.fetchCurrentUser);

  useEffect(() => {
    if (!isFocused) return undefined;
    return listenToAppState(state => state === 'active' && fetchCurrentUser());
  }, [isFocused, fetchCurrentUser]);

  const goOn = useEffectEvent(onInvited);
  useEffect(() => {
    if (isFocused && isInvited) goOn();
  }, [isFocused, isInvited]);
}
