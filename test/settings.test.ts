/*
 * Goes through the settings pages as a parent would: notifications, phone number, password,
 * deleting the account and reporting a problem. Most tests start from `openSettings` and compare
 * the page with the backend's `state`. Two kinds of failure are set up: `control` makes the
 * backend refuse or delay, while `loseAnswers` lets a request take effect and hides that from the
 * page. After the second kind, pressing again must succeed although the backend has already made
 * the change.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp } from './app';

const alert = (page: Page, name: string) => page.getByRole('alertdialog', { name, exact: true });
const codeField = (page: Page) => page.getByRole('textbox', { name: 'Code', exact: true });
const sms = (page: Page) => page.getByRole('switch', { name: 'SMS Text' });
/** That of the reminder is the first, that of critical notifications the last. */
const push = (page: Page) => page.getByRole('switch', { name: 'Critical Notifications: Push Notifications' });

/** The next request of each operation arrives, and its answer doesn't. */
async function loseAnswers(page: Page, ...operations: string[]) {
  // Each name is struck off once it has been met, so a repeated request gets its answer.
  const left = new Set(operations);
  await page.route('**/graphql', async route => {
    // A name counts wherever it stands in the request's body, so it must not also be part of
    // another operation's text.
    const lost = [...left].find(name => route.request().postData()?.includes(name));
    if (!lost) return route.fallback();
    // Struck off before the first wait; otherwise a second request arriving during the fetch would
    // be lost as well.
    left.delete(lost);
    // The fetch really carries the request to the backend. Aborting afterwards makes the page see
    // a broken connection, though the change has been made.
    await route.fetch();
    await route.abort();
  });
}

async function openSettings(options: Parameters<typeof openApp>[0] = {}) {
  const app = await openApp({ signedIn: true, ...options });
  const { state } = app.backend.backend;
  await button(app.page, 'Settings').click();
  return { ...app, state };
}

test('settings changed on top of each other are all kept, and a refused one goes back', async () => {
  const { page, state, control } = await openSettings();
  // Looks the entry up at each call, so it also works if the backend replaces the object.
  const preferences = () => state.notificationPreferences[0];
  await button(page, 'Time: 7:00 PM').waitFor();
  // The first change takes 700 ms, and the next two are made on top of it. Its late answer must
  // not put the others back.
  control.answers.push({ operation: 'apiMutation', give: 'late', ms: 700 });
  await sms(page).click();
  await push(page).click();
  await button(page, 'Friday').click();
  await expect.poll(() => sms(page).isChecked()).toBe(true);
  await expect.poll(() => button(page, 'Friday').getAttribute('aria-pressed')).toBe('true');
  expect(await push(page).isChecked()).toBe(false);
  // The seven days have to match as a whole, while fields not named here are ignored. Counted from
  // Monday as 0, Friday is index 4, now true.
  expect(preferences()).toMatchObject({
    enableAllSmsNotifications: true,
    enableAllWebNotifications: false,
    behaviourJournalNotificationDays: [true, false, false, true, true, false, false],
  });

  control.answers.push({ operation: 'apiMutation', give: 'errors', messages: ['Not at night.'] });
  await button(page, 'Time: 7:00 PM').click();
  await page.getByLabel('Time', { exact: true }).last().fill('07:15');
  await button(page, 'Confirm').click();
  await alert(page, 'Error').getByText('Not at night.').waitFor();
  await button(page, 'OK').click();
  // The button is found by its old time, which shows that the refused change was taken back. The
  // second try meets no queued error, and 07:15 is shown as 7:15 AM and stored as 07:15:00.
  await button(page, 'Time: 7:00 PM').click();
  await page.getByLabel('Time', { exact: true }).last().fill('07:15');
  await button(page, 'Confirm').click();
  await button(page, 'Time: 7:15 AM').waitFor();
  await expect.poll(() => preferences().notificationTimeLocalHours).toBe('07:15:00');
});

test('a setting is only sent once the others are known, and then means what the parent saw', async () => {
  const { page, backend } = await openApp({ signedIn: true });
  const { state, control } = backend.backend;
  // Two failed queries leave the page without the settings even after the first press on a switch,
  // so that press must end in the error and store nothing.
  control.answers.push({ operation: 'apiQuery', give: 'errors', messages: ['Busy.'], times: 2 });
  await button(page, 'Settings').click();
  await sms(page).click();
  await alert(page, 'Error').getByText('Busy.').waitFor();
  await button(page, 'OK').click();
  expect(state.notificationPreferences).toEqual([]);

  // It has been on all along, and looked off.
  await push(page).click();
  await button(page, 'Monday').waitFor();
  expect(await push(page).isChecked()).toBe(true);
  // The parent saw the switch off, so pressing it meant on. Simply reversing the stored value
  // would have turned it off.
  expect(state.notificationPreferences[0].enableAllWebNotifications).toBe(true);

  // Nobody knows what became of a change without an answer: the page asks when the parent comes back to it.
  await loseAnswers(page, 'apiMutation', 'apiQuery');
  await sms(page).click();
  await alert(page, 'Error').getByText('We couldn’t connect').waitFor();
  await button(page, 'OK').click();
  // The backend has the change, but the page lost both that answer and the one to its next query,
  // so it shows the last state it knew. Coming back from Profile asks again and finds the switch
  // on.
  expect(await sms(page).isChecked()).toBe(false);
  await button(page, 'Profile').click();
  await button(page, 'Back').click();
  await expect.poll(() => sms(page).isChecked()).toBe(true);
});

test('a new phone number counts once its code has come back', async () => {
  const { page, state } = await openSettings();
  const [maya] = state.users;
  // Reads the newest message at each call, so after a second sending it gives the new code.
  const code = () => state.messages.at(-1)!.code!;
  await button(page, 'Profile').click();
  await page.getByRole('button', { name: 'Country code: ' }).click();
  await button(page, '+47 Norway').click();
  // Nine digits, one too few; the number filled in afterwards has ten.
  await page.getByRole('textbox', { name: 'Phone' }).fill('(612) 555-019');
  await button(page, 'Save Changes').click();
  await page.getByText('Please enter a valid phone number').waitFor();
  await page.getByRole('textbox', { name: 'Phone' }).fill('(612) 555-0199');

  await button(page, 'Save Changes').click();
  await expect.poll(() => state.messages).toHaveLength(1);
  // Sure to be wrong: 0000 is used unless that happens to be the code, and then 0001.
  await codeField(page).fill(code() === '0000' ? '0001' : '0000');
  await button(page, 'Continue').click();
  await alert(page, 'Error').getByText('That code is incorrect.').waitFor();
  await button(page, 'OK').click();
  // `maya` was taken from the state at the start, so these checks rely on the backend changing
  // that same object. A wrong code must leave the old number and country in place.
  expect(maya).toMatchObject({ phone: '6125550142', countryCode: '+1' });

  await button(page, 'Save Changes').click();
  // Waiting for the second message matters, as `code()` would otherwise still return the first
  // one's code.
  await expect.poll(() => state.messages).toHaveLength(2);
  expect(state.messages[1].to).toBe('+476125550199');
  // As it is copied from a message.
  await codeField(page).fill(` ${code()} `);
  await loseAnswers(page, 'PhoneVerificationMutation', 'AuthenticatedNavigationQuery');
  await button(page, 'Continue').click();
  await alert(page, 'Error').getByText('We couldn’t connect').waitFor();
  await button(page, 'OK').click();
  // The code was already accepted when the answer got lost. Sending it once more must lead on, not
  // call it incorrect.
  await button(page, 'Continue').click();
  await button(page, 'Delete Account').waitFor();
  expect(maya).toMatchObject({ phone: '6125550199', countryCode: '+47', isPhoneVerified: true });
});

test('a new password takes the old one, twice the same new one, and a new log-in', async () => {
  // The key of a note that is still waiting in the phone's storage; it has to outlast the forced
  // log-out below.
  const note = 'unsentNote ChildType-1 BehaviourType-1';
  const { page } = await openSettings({ stored: { [note]: '{"note":"First steps!","replaces":[""]}' } });
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  const change = async (old: string) => {
    await button(page, 'Change Password').click();
    await field('Current Password').fill(old);
    await button(page, 'Next: Change Password').click();
    await field('New Password').fill('a-new-garden-9');
    await field('Confirm New Password').fill('a-new-garden-8');
    await page.getByText('The passwords do not match').waitFor();
    // The Profile page has a Save Changes button too, so the dialog's is the last. It stays
    // disabled while the two new passwords differ by their final digit.
    expect(await button(page, 'Save Changes').last().isDisabled()).toBe(true);
    await field('Confirm New Password').fill('a-new-garden-9');
    await button(page, 'Save Changes').last().click();
  };
  await button(page, 'Profile').click();
  await change('a-wrong-one');
  await alert(page, 'Error').getByText('The current password is incorrect.').waitFor();
  await button(page, 'OK').click();
  await loseAnswers(page, 'apiChangePasswordMutation');
  await change('sunny-garden-8');
  await alert(page, 'Error').getByText('We couldn’t connect').waitFor();
  await button(page, 'OK').click();
  // The backend has changed the password by now, so the current one in the form is out of date.
  // The same form sent again must still end in success.
  await button(page, 'Save Changes').last().click();
  await alert(page, 'Success').waitFor();
  await button(page, 'OK').click();
  await page.getByRole('heading', { name: 'Login to Existing Account' }).waitFor();
  await expect.poll(() => page.evaluate(() => localStorage.getItem('authToken'))).toBeNull();
  // The parent hasn't chosen to leave.
  expect(await page.evaluate(key => localStorage.getItem(key), note)).toContain('First steps!');
});

test('an account goes by the code alone, and the phone forgets the family even when the answer is lost', async () => {
  const { page, state, control } = await openSettings();
  // Copied now, because the user is looked for by it after the account is gone.
  const { email } = state.users[0];
  // The request for a code fails, so no message goes out until Resend is pressed.
  control.answers.push({ operation: 'DeleteVerificationQuery', give: 'errors', messages: ['Busy.'] });
  await button(page, 'Delete Account').click();
  await button(page, 'Yes').click();
  await page.getByRole('textbox', { name: 'Message' }).fill('They have grown up.');
  await button(page, 'Submit').click();
  await alert(page, 'Error').getByText('Busy.').waitFor();
  await button(page, 'OK').click();
  await page.getByText('Resend').click();
  await expect.poll(() => state.messages.at(-1)?.to).toBe(email);
  const { code } = state.messages.at(-1)!;
  await codeField(page).fill(code === '0000' ? '0001' : '0000');
  await button(page, 'Submit').click();
  await alert(page, 'Error').getByText('That code is incorrect.').waitFor();
  await button(page, 'OK').click();
  // Neither the failed sending nor the wrong code may remove the account.
  expect(state.users.some(user => user.email === email)).toBe(true);

  await loseAnswers(page, 'DeleteVerificationMutation', 'AuthenticatedNavigationQuery');
  await codeField(page).fill(code!);
  await button(page, 'Submit').click();
  await alert(page, 'Error').getByText('We couldn’t connect').waitFor();
  await button(page, 'OK').click();
  // The first Submit has already deleted the account, so this one comes from a user who no longer
  // exists and must still bring the confirmation.
  await button(page, 'Submit').click();
  await alert(page, 'Your Account Has Been Successfully Deleted').waitFor();
  expect(state.users.some(user => user.email === email)).toBe(false);
  // Keys that begin with `phone`, `referral` or `[` may stay; any other, such as `authToken`,
  // counts as left over. The list is polled because the clearing may end after the alert shows.
  const left = () => page.evaluate(() => Object.keys(localStorage).filter(key => !/^(phone|referral|\[)/.test(key)));
  await expect.poll(left).toEqual([]);
});

test('a report keeps the photo that didn’t arrive, and arrives once itself', async () => {
  const { page, state, control, sent } = await openSettings();
  await button(page, 'Report a Problem').click();
  await page.getByPlaceholder('Add your concerns…').fill('The journey is upside down.');
  // Starts listening before the presses that open the chooser, since an event that came earlier
  // would be missed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add screenshot / screen recording').click();
  await button(page, 'Choose media library').click();
  const buffer = Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  );
  // Both files have the same bytes and differ by name, which is how the refusal below picks out
  // the second.
  await (await chooser).setFiles(['one.png', 'two.png'].map(name => ({ name, mimeType: 'image/png', buffer })));
  await button(page, 'Remove photo 2').waitFor();

  control.uploads.push({ file: 'two.png', give: 'refuse' });
  await button(page, 'SUBMIT MESSAGE').click();
  await alert(page, 'Upload failed for some file.').waitFor();
  await button(page, 'OK').click();
  await alert(page, 'Thank you').getByText('1 of 2 files').waitFor();
  await button(page, 'OK').click();
  expect(
    state.uploads.filter(({ ownerId, isConfirmed }) => ownerId.startsWith('UserHelp') && isConfirmed),
  ).toHaveLength(1);
  // The photo that arrived has left the form, so the refused one is now the only one and no longer
  // number 2.
  expect(await button(page, 'Remove photo 2').count()).toBe(0);

  await button(page, 'SUBMIT MESSAGE').click();
  await alert(page, 'Thank you').getByText('We will get in touch with you soon.').waitFor();
  await button(page, 'OK').click();
  await button(page, 'Log Out').waitFor();
  // The second Submit uploads the remaining photo for the report that already exists. The
  // confirmed files go from 1 to 2 while the report itself is sent once.
  expect(sent('ReportAProblemMutation')).toHaveLength(1);
  expect(state.messages[0].text).toMatch(/^The journey is upside down.\n\nBrowser, Mozilla/);
  expect(
    state.uploads.filter(({ ownerId, isConfirmed }) => ownerId.startsWith('UserHelp') && isConfirmed),
  ).toHaveLength(2);
});
