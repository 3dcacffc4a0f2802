import { useState } from 'react';

import type { NotificationRow } from '@/caregivers/notifications/notificationRows';
import mutationNotificationUpdate, {
  type apiNotificationMutation,
} from '@/caregivers/operations/__generated__/apiNotificationMutation.graphql';
import { Enums } from '@/common/Enums';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { sendMutation } from '@/services/GraphqlClient';
import { openLink } from '@/services/LinkHelper';
import { useStoreActions } from '@/store/hooks';
import { whilePatient } from '@/store/useLoader';
import { usePress } from '@/store/usePress';

const { INVITE_PARENT, INVITE_PATIENT, CLINICAL_HISTORY, FUTURE_UPDATE } = Enums.NotificationKind;

/** A pressed notification counts as read, and then opens what it names. */
export function useNotificationClick(refresh: () => void) {
  const [invitation, setInvitation] = useState<NotificationRow>();
  const [isInvitationOpen, setInvitationOpen] = useState(false);
  const setNotificationsCount = useStoreActions(actions => actions.setNotificationsCount);

  const { press: onNotificationClick } = usePress(
    async (row: NotificationRow) => {
      analyticsClient.track('In-app Notifications Open Click', { type: 'Click' });
      const input = { notificationId: row.id, isSeen: true };
      const marking = sendMutation<apiNotificationMutation>(mutationNotificationUpdate, input);
      void marking.then(({ data }) => {
        const unread = data?.updateNotification?.notifCount;
        if (unread != null) setNotificationsCount(unread);
      });
      // The parent wants to read it, whether or not the service is quick to note that.
      const outcome = await whilePatient(marking);
      if (outcome?.failure) {
        showAlert('ERROR', outcome.failure.message);
        // One that is gone leaves the list.
        return refresh();
      }
      if (row.kind === INVITE_PARENT || row.kind === INVITE_PATIENT) {
        setInvitation(row);
        return setInvitationOpen(true);
      }
      refresh();
      if ((row.kind === CLINICAL_HISTORY || row.kind === FUTURE_UPDATE) && row.metadata) void openLink(row.metadata);
    },
    { loader: 'progress' },
  );

  return { onNotificationClick, invitation, isInvitationOpen, closeInvitation: () => setInvitationOpen(false) };
}
