/*
 * Checks what opens without a press, and in which order, when several things are due or a sheet or
 * the lock is in the way. Scenarios make something due by changing the service's records or by
 * requesting an alert, then log in or leave and come back. The last two share leaveWithResult,
 * which ends behind the lock with an alert still unanswered.
 */
import { expect, test } from 'vitest';

import { alertsOf, onBoth, openPhone } from './journey';
import type { Phone } from './phone';

/* What opens by itself: one after the other, and nothing of the family in front of the lock. */

const clinicInvites = ({ state }: Phone) =>
  void (state.invitations.find(({ type }) => type === 'PatientInvitationType')!.status = 1);

onBoth('a clinic’s invitation waits until the parent has closed what is open', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.press('Invite to the care circle');
  // The invitation becomes due while the sheet is open, and the short absence gives the app an
  // occasion to notice it.
  clinicInvites(phone);
  await phone.leave();
  await phone.comeBack({ minutes: 2 });
  await phone.wait(5);
  // The sheet opened by the parent must still be in front after five seconds; the invitation
  // follows once it is closed.
  await phone.expect('Invite Daycare');
  await phone.press('Close');
  await phone.expect('Primary Care Provider Invite');
});

onBoth('a clinic’s invitation also comes to a parent who has put the phone away in front of a prompt', async system => {
  const phone = await openPhone(system);
  phone.me.showTellAFriendPopup = true;
  clinicInvites(phone);
  await phone.logIn();
  await phone.expect('Tell a Friend');
  await phone.leave();
  await phone.comeBack({ minutes: 20 });
  // The prompt was left unanswered, and that must not hold the invitation back.
  await phone.expect('Primary Care Provider Invite');
});

test('ios: nothing opens below a sheet of the system, and what has waited comes after it', async () => {
  const phone = await openPhone('ios');
  await phone.logIn();
  await phone.press('Share video');
  clinicInvites(phone);
  await phone.leave();
  await phone.comeBack({ minutes: 2 });
  await phone.wait(5);
  // The system's own sheet has to go first. An invitation opened underneath it would not be there
  // to see afterwards.
  await phone.press('Cancel');
  await phone.expect('Primary Care Provider Invite');
});

onBoth('a log-in with the lock asks both questions that are due, and is in', async system => {
  const phone = await openPhone(system);
  Object.assign(phone.me, { authenticationMethod: 2, showRatingPopup: true, showTellAFriendPopup: true });
  await phone.logIn();
  await phone.press('Rate Now');
  await phone.press('Tell a Friend');
  await phone.press('Send');
  await phone.expect('Activity of the Day');
});

onBoth('without a connection the app’s questions keep nobody from the record, and come again', async system => {
  const phone = await openPhone(system);
  Object.assign(phone.me, { showRatingPopup: true, showTellAFriendPopup: true });
  await phone.logIn();
  await phone.expect('Love Our App?');
  // Cut off after the first question is on screen, so that the answers given from here on can't
  // reach the service.
  phone.settings.connection = 'none';
  for (const button of ['No Thanks', 'OK', 'No Thanks', 'Close', 'OK']) await phone.press(button);
  await phone.expect('Activity of the Day');
  phone.settings.connection = 'good';
  await phone.restart();
  // The service never heard the answers, so the question is still due at the next start.
  await phone.expect('Love Our App?');
});

onBoth('an invited caregiver is asked who they are to the child, whatever else is due', async system => {
  const phone = await openPhone(system, { family: 'invited' });
  phone.me.showTellAFriendPopup = true;
  await phone.logIn();
  await phone.press('Tell a Friend');
  await phone.press('Send');
  await phone.expect('Caregiver Profile');
});

const result = 'Ella has scored 5';

/**
 * Ends at the question whether to go on without the lock: the alert with the result was open, the
 * app was away for 20 minutes, and recognition fails. Callers choose from there, Cancel to try the
 * lock again or Yes to give it up.
 */
async function leaveWithResult(phone: Phone) {
  phone.me.authenticationMethod = 2;
  await phone.logIn();
  alertsOf(phone).showAlert('Your result', result);
  await phone.expect(result);
  phone.settings.recognises = false;
  await phone.leave();
  await phone.comeBack({ minutes: 20 });
  await phone.expect('Continue Without Activation?');
}

test('android: an alert about the child waits behind the lock, also one that comes meanwhile', async () => {
  const phone = await openPhone('android');
  await leaveWithResult(phone);
  alertsOf(phone).showAlert('Your second result', result);
  // Both alerts carry the same text, so this one check covers the first and the second.
  await phone.expectNot(result);
  phone.settings.recognises = true;
  await phone.press('Cancel');
  for (const title of ['Your result', 'Your second result']) {
    await phone.expect(title);
    await phone.press('OK');
  }
  await phone.expect('Activity of the Day');
});

onBoth('who gives up the lock is logged out, and leaves no alert to the next parent', async system => {
  const phone = await openPhone(system);
  await leaveWithResult(phone);
  await phone.press('Yes');
  if (system === 'ios') await phone.press('OK');
  await phone.expect('Forgot Password?');
  await phone.expectNot(result);
  // Giving up the lock is also recorded with the account: the method goes from 2 to 3.
  expect(phone.me.authenticationMethod).toBe(3);
});
