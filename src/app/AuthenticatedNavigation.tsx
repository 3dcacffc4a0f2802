import { StyleSheet, View } from 'react-native';

import { Loader } from '@/app/Loader';
import { RootStack } from '@/app/RootStack';
import { useCurrentUser } from '@/app/useCurrentUser';
import { useInactivityLock } from '@/app/useInactivityLock';
import { useSessionCount } from '@/app/useSessionCount';
import { BiometricAuthentication } from '@/auth/BiometricAuthentication';
import type { AuthHandler } from '@/common/types';
import { lazyScreen } from '@/common/lazyScreen';
import { IsRecordCovered, RecordCover } from '@/components/RecordCover';
import { useStoreActions, useStoreState } from '@/store/hooks';

const PreRatingScreen = lazyScreen(() => import('@/settings/PreRatingScreen').then(m => m.PreRatingScreen));
const TellAFriendModal = lazyScreen(() => import('@/settings/TellAFriendModal').then(m => m.TellAFriendModal));

type Props = { authHandler: AuthHandler; appStatus: string };

export function AuthenticatedNavigation({ authHandler, appStatus }: Props) {
  const user = useCurrentUser(authHandler);
  const lock = useInactivityLock({ user, appStatus, authHandler });
  useSessionCount();

  if (!user) return <Loader />;

  return (
    // In a browser, only pointer events also come from the layers above the screens.
    <View style={styles.fill} onStartShouldSetResponderCapture={lock.onTouch} onPointerDown={lock.onTouch}>
      <IsRecordCovered value={lock.isCovered}>
        <RootStack authHandler={authHandler} childCount={user.child_count} />
        <RecordCover />
      </IsRecordCovered>
      {lock.isPromptDue && (
        <BiometricAuthentication authEnable={lock.authEnable} onClose={lock.onClose} onCancel={lock.onCancel} />
      )}
      <DuePrompt isLocked={lock.isArmed} />
    </View>
  );
}

/** The rating prompt goes first, the tell-a-friend prompt follows. */
function DuePrompt({ isLocked }: { isLocked: boolean }) {
  const isReview = useStoreState(state => state.isReview);
  const isTellAFriend = useStoreState(state => state.isTellAFriend);
  const refreshCurrentUser = useStoreState(state => state.refreshCurrentUser);
  const { setIsReview, setIsTellAFriend, setSessionTimeout, fetchCurrentUser } = useStoreActions(actions => actions);

  if (isReview) return <PreRatingScreen authPinValidation close={() => setIsReview(false)} />;
  if (!isTellAFriend || isLocked) return null;
  return (
    <TellAFriendModal
      close={() => {
        setIsTellAFriend(false);
        setSessionTimeout(false);
        fetchCurrentUser(!refreshCurrentUser);
      }}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
