import { action, thunk, type Action, type Thunk } from 'easy-peasy';

import { unreadQuery } from '@/library/DashboardAPIs';
import type { APIsDashboardUnreadCountQuery } from '@/library/__generated__/APIsDashboardUnreadCountQuery.graphql';
import { showAlert } from '@/platform/alert';
import { fetchQuery } from '@/services/GraphqlClient';

export interface NotificationModel {
  /** Unread notifications. */
  notificationsCount: number;
  setNotificationsCount: Action<NotificationModel, number>;
  getNotificationCount: Thunk<NotificationModel>;
}

export const notificationModel: NotificationModel = {
  notificationsCount: 0,
  setNotificationsCount: action((state, count) => {
    state.notificationsCount = count;
  }),
  getNotificationCount: thunk(async actions => {
    try {
      const { notificationsCount } = await fetchQuery<APIsDashboardUnreadCountQuery>(unreadQuery);
      if (notificationsCount != null) actions.setNotificationsCount(notificationsCount);
    } catch (error) {
      showAlert('ERROR', (error as Error).message);
    }
  }),
};
