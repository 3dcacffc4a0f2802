import type { CurrentUser } from '@/common/types';
import { forgetCrashUser } from '@/platform/crashReporter';
import { logInToEngagement, logOutOfEngagement } from '@/platform/engagement';
import { setRecordedUser } from '@/platform/sessionRecording';
import { analyticsClient } from '@/services/analyticsClient';

/** Tells the services of vendors whose events they get from now on. */
export function introduceUser(user: CurrentUser): void {
  analyticsClient.identify(String(user.id));
  analyticsClient.setProfile({ $name: user.firstName, $email: user.email });
  setRecordedUser('email', user.email ?? '');
  logInToEngagement({
    Name: `${user.firstName} ${user.lastName}`,
    Identity: user.id,
    Email: user.email ?? '',
    'MSG-push': true,
  });
}

/** Before the first event of the signed-out side: what follows is somebody else's. */
export function forgetUser(): void {
  analyticsClient.forgetUser();
  forgetCrashUser();
  setRecordedUser('email', '');
  logOutOfEngagement();
}
