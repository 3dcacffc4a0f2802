/*
 * Plays whole visits to the app by the words on its screen: registering, logging in and out, and
 * unlocking by finger or face. `openPhone` gives each test a phone of its own, and the test then
 * presses, types and waits for text. What can't be read off the screen is checked in `phone.state`
 * for the backend's side and in `phone.kept()` for what stays on the device. The order of presses
 * matters throughout, since a button can be found only once the step before has brought it up.
 */
import { expect, test } from 'vitest';

import { fillInChild, onBoth, openPhone } from './journey';
import type { Phone } from './phone';

const pressAll = async (phone: Phone, ...buttons: string[]) => {
  for (const button of buttons) await phone.press(button);
};

onBoth('a new parent registers, adds a child and is led to the home', async system => {
  // The date is fixed because the child saved further down is expected to have this very day as
  // its `dob`.
  const phone = await openPhone(system, { family: 'empty', notifications: 'denied', date: '2026-02-28T12:00' });
  await phone.press('Create Account');
  await phone.type('Your Name', 'Ana Silva');
  await phone.type('Email', 'ana@example.com');
  await phone.type('Password', 'Sunshine7!');
  await phone.press(/^I have read and agree/, { role: 'checkbox' });
  await phone.press('Create an Account');

  await phone.expect('Start personalization');
  await phone.press('Start personalization');
  await fillInChild(phone, 'Mila');
  await phone.press('Done');
  await phone.expect('No, continue personalization');
  expect(phone.state.children).toMatchObject([{ firstName: 'Mila', dob: '2026-02-28' }]);

  // These answers go by position. A question added to or taken from the personalization shifts
  // those after it, so both lists have to follow the order of the screens.
  await pressAll(phone, 'No, continue personalization', 'No', 'Skip', 'Skip', 'Yes', 'Next', 'Next', '5%', 'Next');
  await pressAll(phone, 'No', 'Next', 'Next', 'Next', 'Next', 'Next', 'Next', 'Next');
  await phone.expect('Creating a personal plan for Mila...');
  await phone.expect('Get started');
});

const tabs: [name: string, shows: string | RegExp][] = [
  ['Activities', 'Try these activities'],
  ['Smart Detection', /19 Month Highlight Reel/],
  ['Screenings', 'Autism Screening'],
  ['Milestones', 'Cognitive'],
  ['Home', 'Explore more'],
];

onBoth('a parent logs in, opens every tab and logs out, and the phone forgets', async system => {
  const phone = await openPhone(system);
  const [{ email, password }] = phone.backend.accounts;
  // The first try uses a wrong password. Afterwards just the password is typed again, so the email
  // has to survive the refusal.
  await phone.logIn({ email, password: 'sunny' });
  await phone.expect('Please enter valid credentials.');
  await phone.press('OK');
  await phone.type('Password', password);
  await phone.press('Log In');
  for (const [name, shows] of tabs) {
    // The name is matched at its start alone, so a tab whose label goes on after the name is still
    // found.
    await phone.press(new RegExp(`^${name}`), { role: 'tab' });
    await phone.expect(shows);
  }
  // What is shared lies on the phone for a while.
  await phone.press('Share video');
  await phone.press('Send');
  // The token and the shared video must be there before the log-out, or the empty lists at the end
  // would prove nothing.
  const { keychain, files } = phone.kept();
  expect(keychain).toEqual(['authToken']);
  expect(files).toContainEqual(expect.stringMatching(/\.mp4$/));

  // The message arrives while the app is left, shows after the return, and has to be gone once the
  // parent has logged out.
  await phone.leave();
  await phone.push({ title: 'Ella', message: 'Her screening has been reviewed.' });
  await phone.comeBack();
  await phone.expect('Her screening has been reviewed.');
  await phone.press('Settings');
  await phone.press('Log Out');
  await phone.expect('Create Account');
  await phone.expectNot('Her screening has been reviewed.');
  // These two entries may outlast the log-out. The comparison is exact, so any further key left in
  // the store fails the test.
  const stored = { '[Rarerodud][0][swyc]': '{"swycSequence":[]}', referral: '{}' };
  expect(phone.kept()).toEqual({ stored, keychain: [], files: [] });
});

onBoth('what the state store has kept comes back late, and takes nothing with it', async system => {
  const stored: [string, string][] = [['[Rarerodud][0][swyc]', '{"swycSequence":[3]}']];
  const phone = await openPhone(system, { kept: { stored, keychain: [], files: [] }, storageDelay: 2000 });
  await phone.wait(10);
  await phone.logIn();
  await phone.expect('Activity of the Day');
});

onBoth('a protected store that fails signs the parent out, and takes the next log-in', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  const fail = () => Promise.reject(new Error('Could not decrypt the value'));
  // The failing read is put in place for this start. That `logIn` works right after it shows the
  // parent was signed out, and the next restart reaches the home without a log-in, so the new
  // token was kept.
  await phone.restart({ prepare: () => (phone.module('ExpoSecureStore').getValueWithKeyAsync = fail) });
  await phone.logIn();
  await phone.restart();
  await phone.expect('Activity of the Day');
});

test.each([
  ['finger', 'TouchID'],
  ['face', 'FaceID'],
])('a phone that knows its owner’s %s says so, others refuse', async (_, biometry) => {
  const phone = await openPhone('ios', { biometry });
  const path = 'src/platform/localAuth.ts';
  const { authenticate, supportedBiometry } = phone.load<typeof import('@/platform/localAuth')>(path);
  expect(await phone.answerOf(supportedBiometry())).toBe(biometry);
  await phone.answerOf(authenticate({ title: 'Unlock' }));
  // An unrecognised parent makes `authenticate` reject with `user_cancel`, whereas a phone with
  // nothing enrolled makes `supportedBiometry` itself reject instead of answering with an empty
  // value.
  phone.settings.recognises = false;
  await expect(phone.answerOf(authenticate({ title: 'Unlock' }))).rejects.toThrow('user_cancel');
  phone.module('ExpoLocalAuthentication').isEnrolledAsync = async () => false;
  await expect(phone.answerOf(supportedBiometry())).rejects.toThrow('not available');
});
