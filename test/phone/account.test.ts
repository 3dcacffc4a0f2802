import { expect, test } from 'vitest';

import { openPhone, type Phone, systems } from './phone';

const pressAll = async (phone: Phone, ...buttons: string[]) => {
  for (const button of buttons) await phone.press(button);
};

async function choose(phone: Phone, field: string, choice: string) {
  await phone.press(new RegExp(`^${field}: `));
  await phone.press(choice);
}

test.each(systems)('%s: a new parent registers, adds a child and is led to the home', async system => {
  const phone = await openPhone(system, { family: 'empty', notifications: 'denied', date: '2026-02-28T12:00' });
  await phone.press('Create Account');
  await phone.type('Your Name', 'Ana Silva');
  await phone.type('Email', 'ana@example.com');
  await phone.type('Password', 'Sunshine7!');
  await phone.press(/^I have read and agree/, { role: 'checkbox' });
  await phone.press('Create an Account');

  await phone.expect('Start personalization');
  await phone.press('Start personalization');
  await phone.type("My child's name is...", 'Mila');
  await phone.press('Female');
  await choose(phone, 'Date of Birth', system === 'ios' ? 'Confirm' : 'OK');
  await choose(phone, 'Race/Ethnicity', 'Prefer not to answer');
  await choose(phone, 'Your Relation to the child', 'Mother');
  await pressAll(phone, 'Next: Prematurity', 'No', 'Done');
  await phone.expect('No, continue personalization');
  expect(phone.state.children).toMatchObject([{ firstName: 'Mila', dob: '2026-02-28' }]);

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

test.each(systems)('%s: a parent logs in, opens every tab and logs out, and the phone forgets', async system => {
  const phone = await openPhone(system);
  const [{ email, password }] = phone.backend.accounts;
  await phone.logIn({ email, password: 'sunny' });
  await phone.expect('Please enter valid credentials.');
  await phone.press('OK');
  await phone.type('Password', password);
  await phone.press('Log In');
  for (const [name, shows] of tabs) {
    await phone.press(new RegExp(`^${name}`), { role: 'tab' });
    await phone.expect(shows);
  }
  // What is shared lies on the phone for a while.
  await phone.press('Share video');
  await phone.press('Send');
  const { keychain, files } = phone.kept();
  expect(keychain).toEqual(['authToken']);
  expect(files).toContainEqual(expect.stringMatching(/\.mp4$/));

  await phone.press('Settings');
  await phone.press('Log Out');
  await phone.expect('Create Account');
  const stored = { '[Rarerodud][0][swyc]': '{"swycSequence":[]}', referral: '{}' };
  expect(phone.kept()).toEqual({ stored, keychain: [], files: [] });
});
