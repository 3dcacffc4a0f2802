import { useIsFocused } from '@react-navigation/native';

import { Enums } from '@/common/Enums';
import { duePrompts } from '@/prompts/duePrompts';
import { useStoreState } from '@/store/hooks';

/** One question at a time, and none over a record that is still locked: what is asked stands above the lock's cover. */
export function useMayInterrupt(): boolean {
  const isFocused = useIsFocused();
  const user = useStoreState(state => state.currentUser);
  const sessionTimeout = useStoreState(state => state.sessionTimeout);
  if (!user || !isFocused) return false;
  const isLocked = user.authentication_method === Enums.UserAuthenticationMethods.BIOMETRIC && sessionTimeout;
  const { showReview, showTellAFriend } = duePrompts(user);
  return !isLocked && !showReview && !showTellAFriend;
}
