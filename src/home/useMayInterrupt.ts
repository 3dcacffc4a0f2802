import { useIsFocused } from '@react-navigation/native';

import { Enums } from '@/common/Enums';
import { duePrompts } from '@/store/duePrompts';
import { useStoreState } from '@/store/hooks';

/** Nothing is asked over a record that is still locked: what is asked stands above the lock's cover. */
export function useIsHomeOpen(): boolean {
  const isFocused = useIsFocused();
  const user = useStoreState(state => state.currentUser);
  const sessionTimeout = useStoreState(state => state.sessionTimeout);
  const isLocked = user?.authentication_method === Enums.UserAuthenticationMethods.BIOMETRIC && sessionTimeout;
  return user !== null && isFocused && !isLocked;
}

/** One question at a time. */
export function useMayInterrupt(): boolean {
  const isHomeOpen = useIsHomeOpen();
  const user = useStoreState(state => state.currentUser);
  const { showReview, showTellAFriend } = duePrompts(user ?? {});
  return isHomeOpen && !showReview && !showTellAFriend;
}
