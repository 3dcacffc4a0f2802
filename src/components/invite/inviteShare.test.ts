/*
 * Checks the full invitation text for three kinds and for none.
 */
import { expect, test } from 'vitest';

import { invitationMessage, type VillagerKind } from './inviteShare';

const start = "You're invited to my Rarerodud care circle as Ella's ";

// Kind 4 expects the same text as undefined: it has no role of its own and takes the fallback.
test.each<[VillagerKind | undefined, string]>([
  [3, 'clinician. Stay up-to-date on your patient’s development!'],
  [4, 'loved one!. Share memories and see them grow!'],
  [6, 'caregiver. Share memories and see them grow!'],
  [undefined, 'loved one!. Share memories and see them grow!'],
])('an invitation of kind %s', (kind, end) => {
  expect(invitationMessage('Ella', kind)).toBe(start + end);
});
