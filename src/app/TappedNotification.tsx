import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { tappedTarget } from '@/app/usePush';
import { openTarget } from '@/caregivers/notifications/notificationTargets';
import type { Navigation } from '@/common/routes';

/** Opens what a tapped notification is about: whoever has to log in or to unlock the record first gets there after it. */
export function TappedNotification({ isRecordOpen }: { isRecordOpen: boolean }) {
  const navigation = useNavigation<Navigation>();
  const target = tappedTarget.useValue(value => value);

  const open = useEffectEvent(() => {
    if (!target || !isRecordOpen) return;
    tappedTarget.set(undefined);
    openTarget(target, navigation);
  });
  useEffect(() => open(), [target, isRecordOpen]);

  return null;
}
