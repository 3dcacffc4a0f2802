import { createShared } from '@/common/createShared';
import { Enums } from '@/common/Enums';
import { FeatureFlags } from '@/common/FeatureFlags';
import type { CurrentUser } from '@/common/types';
import { useStoreState } from '@/store/hooks';

const SHOWINGS = 6;

/** The notice on the lock is for who still has a PIN, until it was seen often enough. */
export function isNoticeFor(user: CurrentUser | null): boolean {
  return (
    user?.authentication_method === Enums.UserAuthenticationMethods.PIN &&
    user.show_security_message === true &&
    (user.security_popup_shown_count ?? 0) < SHOWINGS
  );
}

/** Whether the parent has closed the notice since the home was opened. */
export const noticeClosed = createShared(false);

/** Whether a link has led the parent on from the home; undefined until that is known. */
export const hasFollowedLink = createShared<boolean | undefined>(undefined);

/** Whether the splash of the day may still come, or is there. */
export const splashPending = createShared(FeatureFlags.showDailySplashScreens);

/** Whether the service couldn't say if a clinic invites the parent: nobody else waits for that any longer. */
export const isClinicUnknown = createShared(false);

/** Whether the home still has something to show over itself before it asks anything. */
export function useIsHomeCovered(): boolean {
  const user = useStoreState(state => state.currentUser);
  const isNoticeClosed = noticeClosed.useValue(value => value);
  const isSplashPending = splashPending.useValue(value => value);
  return (isNoticeFor(user) && !isNoticeClosed) || isSplashPending;
}
