import { useEffect, useEffectEvent } from 'react';

import { type Target, targetOf } from '@/caregivers/notifications/notificationTargets';
import { createShared } from '@/common/createShared';
import { isEmpty } from '@/common/utils/text';
import { clearBadge, configurePush, postLocalNotification, type PushNotification } from '@/platform/notifications';
import { openLink } from '@/services/LinkHelper';
import { useStoreActions } from '@/store/hooks';

/** Marks the local copy of a notification, so that the copy is not posted again. */
const COPY = 'isLocalCopy';

/** What the parent wants to see, until `TappedNotification` opens it. */
export const tappedTarget = createShared<Target | undefined>(undefined);

/** Push notifications lead to pages, links and invitations; one that arrives in the foreground is made visible. */
export function usePush() {
  const setFcmToken = useStoreActions(actions => actions.setFcmToken);
  const setParentInviteId = useStoreActions(actions => actions.setParentInviteId);

  const onToken = useEffectEvent((token: string) => {
    if (token) setFcmToken(token);
    void clearBadge();
  });

  const onNotification = useEffectEvent((notification: PushNotification) => {
    const { foreground, userInteraction, title, message, data = {} } = notification;
    // The copy carries the same data: they count when it is tapped, not when it appears.
    if (data[COPY] && !userInteraction) return;
    const hasUrl = !isEmpty(data.url);
    if (userInteraction && hasUrl) void openLink(String(data.url));
    // The home asks about it.
    if (!isEmpty(data.invitation_id)) setParentInviteId(`PatientInvitationType-${String(data.invitation_id)}`);
    else if (userInteraction && !hasUrl) tappedTarget.set(targetOf({ ...data, text: message }));
    if (foreground && !userInteraction && (title || message)) {
      void postLocalNotification({ title, message, data: { ...data, [COPY]: 'true' } });
    }
  });

  useEffect(
    () =>
      configurePush({
        onToken: token => onToken(token),
        onNotification: notification => onNotification(notification),
        onError: error => console.error(error.message, error),
      }),
    [],
  );
}
