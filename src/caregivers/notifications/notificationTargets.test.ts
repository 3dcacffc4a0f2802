/*
 * Checks which target `targetOf` derives from a notification's kind and metadata.
 */
import { expect, test } from 'vitest';

import { targetOf } from '@/caregivers/notifications/notificationTargets';
import { Enums } from '@/common/Enums';

const { INVITE_PARENT, INVITE_PATIENT, CLINICAL_HISTORY, JOURNAL } = Enums.NotificationKind;
const [address, text] = ['https://example.com/a', 'May we join?'];

// The id is the third part of the split path: '/invitation/7' gives '', 'invitation', '7'. Without
// the leading slash there is no third part, so the id is empty. JOURNAL ignores its address, and
// 999 is no known kind.
test.each([
  [
    INVITE_PARENT,
    '/invitation/ParentInviteType-7/',
    { invitation: { sender: 'daycare', id: 'ParentInviteType-7', text } },
  ],
  [INVITE_PATIENT, '/invitation/7', { invitation: { sender: 'clinic', id: '7', text } }],
  [INVITE_PATIENT, 'invitation/7', { invitation: { sender: 'clinic', id: '', text } }],
  [INVITE_PATIENT, null, { invitation: { sender: 'clinic', id: '', text } }],
  [CLINICAL_HISTORY, address, { link: address }],
  [CLINICAL_HISTORY, '', undefined],
  [JOURNAL, address, undefined],
  [999, address, undefined],
])('kind %s with %s', (kind, metadata, target) => {
  expect(targetOf({ kind, metadata, text })).toEqual(target);
});
