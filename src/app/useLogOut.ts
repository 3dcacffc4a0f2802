import { useEffect, useEffectEvent } from 'react';

import { forgetShared } from '@/common/createShared';
import { forgetFiles } from '@/platform/forgetFiles';
import { clearNotifications } from '@/platform/notifications';
import { LocalStorage } from '@/services/LocalStorage';
import { useStore } from '@/store/hooks';

/**
 * Empties the phone and the store after each sign-out. It runs once the signed-out side is drawn,
 * because that side still reads from the store where to open and what to say.
 */
export function useLogOut(signOuts: number) {
  const store = useStore();

  const logOutHandler = useEffectEvent(async () => {
    const keepsUnsent = store.getState().hasSessionEnded;
    await LocalStorage.clearAllData({ keepsUnsent });
    store.getActions().resetAuthStore();
    forgetShared();
    // What screens have still written while they were closing.
    await LocalStorage.clearAllData({ keepsUnsent });
    if (keepsUnsent) return;
    await clearNotifications();
    await forgetFiles().catch(() => undefined);
  });

  useEffect(() => {
    if (signOuts > 0) void logOutHandler();
  }, [signOuts]);
}
