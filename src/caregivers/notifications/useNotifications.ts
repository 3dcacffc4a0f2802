/*
 * Loads the notifications, splits them into today's and previous ones, and offers marking,
 * clearing and deleting. Marking and clearing read the list again afterwards, while a single
 * deletion only hides its row here. The unread count that comes with an answer goes to the store.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { filterNotifications, toRow } from '@/caregivers/notifications/notificationRows';
import mutationNotificationAction, {
  type apiNotificationActionMutation,
} from '@/caregivers/operations/__generated__/apiNotificationActionMutation.graphql';
import mutationClearNotification, {
  type apiNotificationClearMutation,
} from '@/caregivers/operations/__generated__/apiNotificationClearMutation.graphql';
import queryNotifications, {
  type apiNotificationQuery,
} from '@/caregivers/operations/__generated__/apiNotificationQuery.graphql';
import { showAlert } from '@/platform/alert';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { sendDeletion } from '@/services/sendDeletion';
import { useStoreActions } from '@/store/hooks';
import { useLoaded } from '@/store/useLoaded';
import { useOnReturn } from '@/store/useOnReturn';
import { usePress } from '@/store/usePress';

async function fetchNotifications() {
  const { notifications } = await fetchQuery<apiNotificationQuery>(queryNotifications);
  // Null entries are dropped, and a null list becomes an empty one. The data is then defined, so
  // the screen shows its empty texts and doesn't go on waiting.
  return notifications?.flatMap(notification => (notification ? toRow(notification) : [])) ?? [];
}

/** The user's notifications, and what is done to them from the list. */
export function useNotifications() {
  // What a notification has opened above the list isn't covered while the list is read again.
  const { data, failure, reload } = useLoaded(fetchNotifications, { hasLoader: useIsFocused() });
  useOnReturn(reload);
  // Ids deleted from this screen. They are filtered out of whatever data is at hand, so the row
  // goes without another load and stays hidden if a later answer still contains it.
  const [deleted, setDeleted] = useState<readonly string[]>([]);
  const setNotificationsCount = useStoreActions(actions => actions.setNotificationsCount);
  // Without another question: the bell is right as soon as the parent is back.
  const tellBell = (unread?: number | null) => unread != null && setNotificationsCount(unread);
  const rows = data?.filter(({ id }) => !deleted.includes(id)) ?? [];

  const { press: notificationAction } = usePress(
    async (input: { isReadAll: boolean }) => {
      // One mutation serves both buttons: true marks everything as read, false clears the list.
      const answer = await sendMutation<apiNotificationActionMutation>(mutationNotificationAction, input);
      if (answer.failure) {
        // The list is read again after a failure as well, to show what the service really holds.
        showAlert(answer.failure.message);
        return reload();
      }
      // A count of 0 is passed on; only a missing one leaves the bell as it was.
      tellBell(answer.data.markAllNotifications?.notifCount);
      reload();
    },
    { loader: 'progress' },
  );
  const { press: deleteRow } = usePress(
    async (id: string) => {
      // The second function fetches a fresh list and tells whether the notification is still in
      // it.
      const { data: cleared, failure: refusal } = await sendDeletion(
        () => sendMutation<apiNotificationClearMutation>(mutationClearNotification, { id }),
        async () => (await fetchNotifications()).some(row => row.id === id),
      );
      // Returning here keeps the row visible, as its id isn't added to `deleted`.
      if (refusal) return showAlert(refusal.message);
      tellBell(cleared?.clearNotification?.count);
      setDeleted(former => [...former, id]);
    },
    { loader: 'progress' },
  );

  // Each row lands in exactly one of the two lists, since they split on the same flag.
  return {
    recent: filterNotifications(rows, false),
    previous: filterNotifications(rows, true),
    isLoaded: data !== undefined,
    failure,
    reload,
    // With no visible rows nothing is sent; rows deleted here don't count.
    markAllReadNotif: () => rows.length > 0 && notificationAction({ isReadAll: true }),
    clearAllNotif: () => rows.length > 0 && notificationAction({ isReadAll: false }),
    deleteRow,
  };
}
