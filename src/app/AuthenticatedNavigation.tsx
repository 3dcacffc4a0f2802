/*
 * Keeps the signed-in side together: without a user it shows `AccountWaiting`, with one the
 * screens and, above them, the prompts of the lock. The lock learns of touches from the outer view
 * and tells in return whether the record is covered, which goes down to the screens and also holds
 * back a tapped notification. When `DuePrompt` ends, the timeout is cleared and the user is asked
 * for again.
 */
import { StyleSheet, View } from 'react-native';

import { AccountWaiting } from '@/app/AccountWaiting';
import { RootStack } from '@/app/RootStack';
import { TappedNotification } from '@/app/TappedNotification';
import { useCurrentUser } from '@/app/useCurrentUser';
import { useInactivityLock } from '@/app/useInactivityLock';
import { useKeptEntries } from '@/app/useKeptEntries';
import { useLostFiles } from '@/app/useLostFiles';
import { useSessionCount } from '@/app/useSessionCount';
import { BiometricAuthentication } from '@/auth/lock/BiometricAuthentication';
import { DuePrompt } from '@/auth/lock/DuePrompt';
import type { AuthHandler } from '@/common/types';
import { IsRecordCovered, RecordCover } from '@/components/layer/Covers';
import { useStoreActions } from '@/store/hooks';

type Props = { authHandler: AuthHandler; appStatus: string };

export function AuthenticatedNavigation({ authHandler, appStatus }: Props) {
  // All hooks run before the return for a missing user, so they also have to cope with `null` or
  // `false` and start their work when the user arrives.
  const user = useCurrentUser(authHandler);
  const lock = useInactivityLock({ user, appStatus, authHandler });
  const { setSessionTimeout, fetchCurrentUser } = useStoreActions(actions => actions);
  useSessionCount();
  useKeptEntries(user !== null, appStatus);
  useLostFiles(user !== null);

  // `RootStack` passes `child_count` on as a first parameter, from which the first screen is
  // chosen. It must therefore not be mounted before the user is known.
  if (!user) return <AccountWaiting authHandler={authHandler} />;

  // In the capture phase the outer view is asked before its children, so the lock also hears of
  // touches that a button inside then takes.
  return (
    // In a browser, only pointer events also come from the layers above the screens.
    <View style={styles.fill} onStartShouldSetResponderCapture={lock.onTouch} onPointerDown={lock.onTouch}>
      <IsRecordCovered value={lock.isCovered}>
        <RootStack authHandler={authHandler} childCount={user.child_count} />
        <RecordCover />
      </IsRecordCovered>
      <TappedNotification isRecordOpen={!lock.isCovered && appStatus === 'active'} />
      {lock.isPromptDue && (
        <BiometricAuthentication authEnable={lock.authEnable} onClose={lock.onClose} onCancel={lock.onCancel} />
      )}
      <DuePrompt
        authPinValidation
        isLocked={lock.isArmed}
        onEnd={() => {
          setSessionTimeout(false);
          fetchCurrentUser();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
