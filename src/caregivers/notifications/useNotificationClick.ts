import { useNavigation } from '@react-navigation/native';

import type { NotificationRow } from '@/caregivers/notifications/notificationRows';
import { openTarget, targetOf } from '@/caregivers/notifications/notificationTargets';
import mutationNotificationUpdate, {
  type apiNotificationMutation,
} from '@/caregivers/operations/__generated__/apiNotificationMutation.graphql';
import type { Navigation } from '@/common/routes';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { sendMutation } from '@/services/GraphqlClient';
import { useStoreActions } from '@/store/hooks';
import { whilePatient } from '@/store/useLoader';
import { usePress } from '@/store/usePress';

/** A pressed notification counts as read, and then opens what it names. */
export function useNotificationClick(refresh: () => void): (row: NotificationRow) => void {
  const navigation = useNavigation<Navigation>();
  const setNotificationsCount = useStoreActions(actions => actions.setNotificationsCount);

  const { press } = usePress(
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
      const target = targetOf(row);
      if (target) openTarget(target, navigation);
      // Below an invitation, the list waits for the answer.
      if (!target || !('invitation' in target)) refresh();
    },
    { loader: 'progress' },
  );

  return press;
}
