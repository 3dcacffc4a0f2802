import { useIsFocused } from '@react-navigation/native';

import { Enums } from '@/common/Enums';
import { useStoreState } from '@/store/hooks';

/** One question at a time, and none over a record that is still locked: what is asked stands above the lock's cover. */
export function useMayInterrupt(): boolean {
  const isFocused = useIsFocused();
  const user = useStoreState(state => state.currentUser);
  const sessionTimeout = useStoreState(state => state.sessionTimeout);
  if (!user || !isFocused) return false;
  const isLocked = user.authentication_method === Enums.UserAuthenticationMethods.BIOMETRIC && sessionTimeout;
  return !isLocked && !user.show_rating_popup && !user.show_tell_a_friend_popup;
}
