import { useEffect, useEffectEvent } from 'react';

import { forgetAll } from '@/services/forgetOnLogOut';
import { LocalStorage } from '@/services/LocalStorage';
import { useStoreActions } from '@/store/hooks';

/**
 * Empties the phone and the store after each sign-out. It runs once the signed-out side is drawn,
 * because that side still reads from the store where to open and what to say.
 */
export function useLogOut(signOuts: number) {
  const actions = useStoreActions(all => all);

  const logOutHandler = useEffectEvent(async () => {
    await LocalStorage.clearAllData();
    LocalStorage.onLogout();
    actions.setChild(null);
    void LocalStorage.clearAllData();
    // What the store keeps on the phone by itself.
    actions.swyc.setSywcSequence([]);
    actions.setCurrentUser(null);
    actions.resetAgeGroup();
    actions.setShowClinicInvite(true);
    actions.resetAuthStore();
    forgetAll();
  });

  useEffect(() => {
    if (signOuts > 0) void logOutHandler();
  }, [signOuts]);
}
