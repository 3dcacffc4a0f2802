/*
 * Keeps the number of unread notifications in the store and fetches it again on request. An
 * answer, or the service's own refusal, takes effect only while the user who asked is still the
 * current one. Other failures pass without a word and leave the number as it was.
 */
import { thunk, type Action, type Thunk } from 'easy-peasy';

import unreadQuery, {
  type APIsDashboardUnreadCountQuery,
} from '@/library/operations/__generated__/APIsDashboardUnreadCountQuery.graphql';
import { showAlert } from '@/platform/alert';
import { fetchQuery } from '@/services/GraphqlClient';
import { failureOf } from '@/services/outcome';
import type { AuthModel } from '@/store/authModel';
import { set } from '@/store/set';

export interface NotificationModel {
  /** Unread notifications. */
  notificationsCount: number;
  setNotificationsCount: Action<NotificationModel, number>;
  getNotificationCount: Thunk<NotificationModel, void, unknown, AuthModel>;
}

export const notificationModel: NotificationModel = {
  notificationsCount: 0,
  setNotificationsCount: set('notificationsCount'),
  getNotificationCount: thunk(async (actions, _payload, { getStoreState }) => {
    const userId = getStoreState().currentUser?.id;
    // Compared after the request with the id read before it, so one user's count can't end up in
    // front of the next.
    const isSignedIn = () => getStoreState().currentUser?.id === userId;
    try {
      const { notificationsCount } = await fetchQuery<APIsDashboardUnreadCountQuery>(unreadQuery);
      // Zero passes and clears the count; only null or undefined keeps the former one.
      if (notificationsCount != null && isSignedIn()) actions.setNotificationsCount(notificationsCount);
    } catch (error) {
      // Asked for at every press on a tab: on a bad connection an alert each time would be in the way.
      const { message, fromService } = failureOf(error);
      if (fromService && isSignedIn()) showAlert('ERROR', message);
    }
  }),
};
