import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { tappedTarget } from '@/app/usePush';
import { openTarget } from '@/caregivers/notifications/notificationTargets';
import type { Navigation } from '@/common/routes';
import { useStoreState } from '@/store/hooks';

/** Opens what a tapped notification is about: whoever has to log in or to unlock the record first gets there after it. */
export function TappedNotification({ isRecordOpen }: { isRecordOpen: boolean }) {
  const navigation = useNavigation<Navigation>();
  const target = tappedTarget.useValue(value => value);
  // After a log-in, the home below is the one to select a child, without whom most pages load nothing.
  const hasChild = useStoreState(({ child, currentUser }) => Boolean(child.id) || !currentUser?.child_count);
  const canOpen = isRecordOpen && hasChild;

  const open = useEffectEvent(() => {
    if (!target || !canOpen) return;
    tappedTarget.set(undefined);
    openTarget(target, navigation);
  });
  useEffect(() => open(), [target, canOpen]);

  return null;
}
