import { useEffect, useEffectEvent } from 'react';

import { forgetShared } from '@/common/createShared';
import { forgetFiles } from '@/platform/forgetFiles';
import { LocalStorage } from '@/services/LocalStorage';
import { markUnsentFiles } from '@/services/unsent';
import { useStore } from '@/store/hooks';

/**
 * Empties the phone and the store after each sign-out. It runs once the signed-out side is drawn,
 * because that side still reads from the store where to open and what to say.
 */
export function useLogOut(signOuts: number) {
  const store = useStore();

  const logOutHandler = useEffectEvent(async () => {
    const { hasSessionEnded: keepsUnsent, currentUser } = store.getState();
    await LocalStorage.clearAllData({ keepsUnsent });
    // A log-in that was given up leaves the mark of the session before.
    if (keepsUnsent && currentUser) await markUnsentFiles(true);
    store.getActions().resetAuthStore();
    forgetShared();
    // What screens have still written while they were closing.
    await LocalStorage.clearAllData({ keepsUnsent });
    if (!keepsUnsent) await forgetFiles().catch(() => undefined);
  });

  useEffect(() => {
    if (signOuts > 0) void logOutHandler();
  }, [signOuts]);
}
