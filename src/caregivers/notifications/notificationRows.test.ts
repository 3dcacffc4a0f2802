/*
 * Checks how `toRow` writes a creation time and tells today from other days.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';

import { type Notification, toRow } from '@/caregivers/notifications/notificationRows';

/**
 * Fixed, so the results don't depend on the day of the run.
 */
const now = dayjs('2024-03-05T15:07:00');

// Midnight still counts as today; a later day counts as previous too.
test.each([
  ['2024-03-05T00:00:00', false, '05 Mar 2024 @12:00am'],
  ['2024-03-05T15:07:00', false, '05 Mar 2024 @3:07pm'],
  ['2024-03-04T23:59:00', true, '04 Mar 2024 @11:59pm'],
  ['2024-03-06T08:00:00', true, '06 Mar 2024 @8:00am'],
])('a notification of %s', (createdAt, isPrev, shown) => {
  expect(toRow({ createdAt } as Notification, now)).toMatchObject({ isPrev, createdAt: shown });
});
