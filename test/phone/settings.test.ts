/*
 * Drives the profile form on a phone and checks what the parent reads when an answer is lost or a
 * code doesn't match. Both scenarios log in first, since the form is reached through Settings and
 * Profile, and faults are set before the save that meets them.
 */
import { expect } from 'vitest';

import { onBoth, openPhone } from './journey';

onBoth('a new email counts also when the answer gets lost', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.press('Settings');
  await phone.press('Profile');
  await phone.type('Email', 'Maya@example.org');
  phone.settings.lostAnswer = 'apiUpdateProfileMutation';
  phone.settings.unanswered = 'AuthenticatedNavigationQuery';
  await phone.press('Save Changes');
  await phone.wait(70);
  await phone.expect(/Your new email may have been saved anyway/);
  await phone.press('OK');

  phone.settings.unanswered = '';
  await phone.press('Save Changes');
  await phone.expect(/Please login again with your new email/);
  await phone.press('OK');
  await phone.expect('Forgot Password?');
  // A plain log-out leaves me readable, as turns.test.ts shows, so its absence goes with the
  // changed email.
  expect(phone.me).toBeUndefined();
});

onBoth('a wrong code is wrong, also for a number that another phone has verified', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.press('Settings');
  await phone.press('Profile');
  await phone.type('Phone', '6125550199');
  await phone.press('Save Changes');
  await phone.expect('Phone Verification');
  phone.me.phone = '6125550199';
  const { code } = phone.state.messages.at(-1)!;
  // Makes sure the code differs from the one sent: 0000, or 0001 if 0000 was sent.
  await phone.type('Code', code === '0000' ? '0001' : '0000');
  await phone.press('Continue');
  await phone.expect('That code is incorrect.');
});
