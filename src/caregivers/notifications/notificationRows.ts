/*
 * Turns notifications from the service into rows for display and sorts them by day.
 */
import dayjs from 'dayjs';

import type { apiNotificationQuery } from '@/caregivers/operations/__generated__/apiNotificationQuery.graphql';

export type Notification = NonNullable<NonNullable<apiNotificationQuery['response']['notifications']>[number]>;

/** `isPrev`: not from today. `createdAt` is ready to be shown. */
export type NotificationRow = Omit<Notification, 'createdAt'> & { createdAt: string; isPrev: boolean };

const DAY = 'DD MMM YYYY';

export function toRow(notification: Notification, now = dayjs()): NotificationRow {
  // `dayjs(undefined)` would mean now, whereas null gives an invalid date. Such a row shows an
  // empty time and counts as previous, because "Invalid Date" never equals today's text.
  const created = dayjs((notification.createdAt as string | null) ?? null);
  return {
    ...notification,
    createdAt: created.isValid() ? created.format(`${DAY} @h:mma`) : '',
    isPrev: created.format(DAY) !== now.format(DAY),
  };
}

export const filterNotifications = (rows: readonly NotificationRow[], isPrev: boolean) =>
  rows.filter(row => row.isPrev === isPrev);
