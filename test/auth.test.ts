/*
 * Follows parents into and out of their accounts in a browser: log-in, registration, the biometric
 * lock, sessions that end and passwords that are replaced. Each test has an app and a backend of
 * its own. What counts as signed in is decided by expectSignedIn, from a request that the backend
 * received under the right account, and not by the look of the page alone. Other checks read the
 * browser's storage, because a token left there would outlive the form on the screen.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp, type RunningApp } from './app';

/**
 * Has to match an account that the test backend starts with; logIn falls back on it when a test
 * gives nothing else.
 */
const email = 'maya.lindqvist@example.com';
const password = 'sunny-garden-8';

const emailField = (page: Page) => page.getByRole('textbox', { name: 'Email' });
const passwordField = (page: Page) => page.getByRole('textbox', { name: 'Password' });

async function logIn(page: Page, given = { email, password }) {
  await emailField(page).fill(given.email);
  await passwordField(page).fill(given.password);
  // Enter sends the form, so no test depends on a press of the button here.
  await passwordField(page).press('Enter');
}

/** The signed-in side asks who is signed in as soon as it opens. */
async function expectSignedIn(app: RunningApp, user = email) {
  // Searches everything received so far. A test that signs in a second time with the same account
  // has to empty that list first, or the old request would satisfy it.
  await expect.poll(() => app.sent('AuthenticatedNavigationQuery').some(request => request.user === user)).toBe(true);
  await emailField(app.page).waitFor({ state: 'detached' });
}

/**
 * The value 2 is also what registration stores when the box for the biometric lock is ticked, as a
 * test below checks.
 */
const openWithBiometricLock = () => openApp({ prepare: ({ users }) => (users[0].authenticationMethod = 2) });

test('a refused log-in keeps the form, and an impatient second press sends nothing twice', async () => {
  const app = await openApp();
  const { page, control } = app;
  await button(page, 'Log In').click();
  // With both fields empty there is nothing to send yet.
  expect(await button(page, 'Log In').isDisabled()).toBe(true);

  // The address is typed with capitals to see that the refusal leaves it exactly as it was
  // entered.
  await logIn(page, { email: 'Maya.Lindqvist@Example.com', password: 'sunny' });
  await page.getByText('Please enter valid credentials.').waitFor();
  await button(page, 'OK').click();
  expect(await emailField(page).inputValue()).toBe('Maya.Lindqvist@Example.com');

  // Half a second keeps the first request under way while the second Enter is pressed.
  control.answers.push({ operation: 'login', give: 'late', ms: 500 });
  await passwordField(page).fill(password);
  await passwordField(page).press('Enter');
  await passwordField(page).press('Enter');
  await expectSignedIn(app);
  // One refused and one accepted; a third would come from the second Enter.
  expect(app.sent('login')).toHaveLength(2);

  // Empties the list in place, so that only a request made after the reload can prove that the
  // parent is still signed in.
  control.received.length = 0;
  await page.reload();
  await expectSignedIn(app);
});

test('a blank typed into an e-mail address leaves the cursor where it was', async () => {
  const { page } = await openApp();
  await button(page, 'Log In').click();
  await emailField(page).fill('maya@example.com');
  await emailField(page).press('Home');
  for (let letter = 0; letter < 4; letter++) await page.keyboard.press('ArrowRight');
  await page.keyboard.type(' .l');
  expect(await emailField(page).inputValue()).toBe('maya.l@example.com');
});

test('a lost connection ends the wait and says so', async () => {
  const { page, control } = await openApp();
  await button(page, 'Log In').click();
  // An answer that can't be parsed stands for the lost connection.
  control.answers.push({ operation: 'login', give: 'notJson' });
  await logIn(page);
  await button(page, 'OK').click();
  // A trial click only checks that the button could be pressed: it is enabled again and nothing
  // covers it.
  await button(page, 'Log In').click({ trial: true });
});

test('a new parent registers with the biometric lock and lands in the signed-in app', async () => {
  const app = await openApp({ family: 'empty' });
  const { page } = app;
  await button(page, 'Create Account').click();
  await page.getByLabel('Your Name').fill('Ana Silva');
  await page.getByLabel('Your Name').press('Enter');
  await page.keyboard.type('Ana @example.com');
  await page.keyboard.press('Enter');
  await page.keyboard.type('qwerty123');
  await page.getByText('This password is banned').waitFor();
  await passwordField(page).fill('Sunshine7!');

  // A locator looks the button up anew at each use, so the same one serves before and after the
  // boxes are ticked.
  const create = button(page, 'Create an Account');
  expect(await create.isDisabled(), 'before the terms are accepted').toBe(true);
  await page.getByRole('checkbox', { name: 'I have read and agree' }).click();
  await page.getByRole('checkbox', { name: 'For extra account security' }).click();
  await create.click();
  // Turning down the prompt must stop the registration before anything has been sent to the
  // backend.
  await button(page, 'Cancel').click();
  await page.getByText('Please provide Biometric Authentication to create account').waitFor();
  expect(app.control.received.filter(({ kind }) => kind === 'graphql')).toEqual([]);
  await button(page, 'OK').click();
  await button(page, 'Authenticate').click();

  await expectSignedIn(app, 'ana@example.com');
  expect(app.backend.backend.state.users[0]).toMatchObject({ firstName: 'Ana', authenticationMethod: 2 });
  // Storage holds text, so the expected value is the word 'false'; a missing key would give null
  // and fail.
  const isLockDue = await page.evaluate(() => localStorage.getItem('sessionTimeout'));
  expect(isLockDue, 'the signed-in app asks a second time').toBe('false');
});

test('who registers again because the answer was lost is led to the log-in', async () => {
  const app = await openApp({ family: 'empty' });
  const { page } = app;
  await button(page, 'Create Account').click();
  await page.getByLabel('Your Name').fill('Ana Silva');
  await emailField(page).fill('ana@example.com');
  await passwordField(page).fill('Sunshine7!');
  await page.getByRole('checkbox', { name: 'I have read and agree' }).click();
  await page.route('**/graphql', async route => {
    // The backend handles the request and creates the account, but the page never gets the answer.
    await route.fetch();
    await route.abort();
  });
  await button(page, 'Create an Account').click();
  await button(page, 'OK').click();
  // From here on answers arrive again, and the second attempt meets the account that the first one
  // made.
  await page.unroute('**/graphql');
  await button(page, 'Create an Account').click();
  await page.getByRole('alertdialog', { name: 'You may already have an account' }).waitFor();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Log In' }).click();
  await page.getByRole('heading', { name: 'Login to Existing Account' }).waitFor();
  await logIn(page, { email: 'ana@example.com', password: 'Sunshine7!' });
  await expectSignedIn(app, 'ana@example.com');
});

// The last value is the number of notes left on the phone: 1 for the same parent, 0 for another
// account.
test.each([
  ['waits for the parent to come back', email, 1],
  ['is gone when somebody else logs in', 'ingrid.lindqvist@example.com', 0],
])('a session ended elsewhere leads to the log-in; a note not sent by then %s', async (_, next, left) => {
  const note = 'unsentNote ChildType-1 BehaviourType-1';
  const app = await openApp({ signedIn: true, stored: { [note]: '{"note":"First steps!","replaces":[""]}' } });
  const { page, backend } = app;
  await page.getByText('Activity of the Day').waitFor();
  // The phone keeps its token, but the backend no longer knows the session, so the next request
  // reveals it.
  backend.backend.state.sessions = [];
  // What the home still asks may find it out first: then there is no tab any more.
  await page
    .getByRole('tab', { name: 'Milestones' })
    .evaluateAll(tabs => (tabs as HTMLElement[]).forEach(tab => tab.click()));
  await page.getByRole('alertdialog', { name: 'Please log in again' }).waitFor();
  await button(page, 'OK').click();
  await logIn(page, { email: next, password });
  await page.getByText('Activity of the Day').waitFor();
  // Looks for the exact key, which gives a list of one or none.
  expect(await page.evaluate(key => Object.keys(localStorage).filter(one => one === key), note)).toHaveLength(left);
});

test('a forgotten password is replaced through the link in the e-mail', async () => {
  const app = await openApp();
  const { page, backend } = app;
  await button(page, 'Log In').click();
  await page.getByText('Forgot Password?').click();
  await emailField(page).fill(email);
  await button(page, 'Send Reset Link').click();
  await page.getByText('Reset link sent to your email').waitFor();
  await button(page, 'OK').click();

  // The backend keeps what it would have mailed, and the link is taken from there.
  const [message] = backend.backend.state.messages;
  expect(message.to).toBe(email);
  await page.goto(message.link!);
  await page.getByLabel('New password').fill('a-new-garden-9');
  await button(page, 'Save').click();
  await page.getByText('Your password has been changed.').waitFor();

  await page.goto('/login');
  // Only the new password is tried here, and it has to work on the ordinary form.
  await logIn(page, { email, password: 'a-new-garden-9' });
  await expectSignedIn(app);
});

test('a signed-in parent who asks for a new password is signed out and lands on the log-in form', async () => {
  const { page, backend } = await openApp({ signedIn: true });
  await page.getByRole('button', { name: 'Settings' }).click();
  await button(page, 'Profile').click();
  await button(page, 'Change Password').click();
  await page.getByRole('link', { name: 'Forgot Password?' }).click();
  await emailField(page).fill(email);
  await button(page, 'Send Reset Link').click();
  await page.getByText('Reset link sent to your email').waitFor();
  expect(backend.backend.state.messages).toHaveLength(1);
  await button(page, 'OK').click();

  await page.getByRole('heading', { name: 'Login to Existing Account' }).waitFor();
  // Polled, because the storage may be cleared a moment after the form has appeared. None of the
  // three keys may stay behind.
  const left = () => page.evaluate(() => ['authToken', 'child', 'allChild'].filter(key => key in localStorage));
  await expect.poll(left).toEqual([]);
});

test('who gives up the biometric lock logs in again, from then on without a prompt', async () => {
  const app = await openWithBiometricLock();
  const { page } = app;
  await button(page, 'Log In').click();
  await logIn(page);
  await page.getByRole('heading', { name: 'Authentication Required' }).waitFor();
  await button(page, 'Cancel').click();
  await page.getByRole('heading', { name: 'Continue Without Activation?' }).waitFor();
  // Cancelling this second question leads back to the prompt; only "Yes", after a further "Cancel"
  // there, gives up the lock.
  await button(page, 'Cancel').click();
  await page.getByRole('heading', { name: 'Authentication Required' }).waitFor();
  await button(page, 'Cancel').click();
  await button(page, 'Yes').click();

  // An empty field shows that the form was started afresh.
  await expect.poll(() => emailField(page).inputValue()).toBe('');
  await expect.poll(() => page.evaluate(() => localStorage.getItem('authToken'))).toBeNull();
  // The password was right, yet without the lock the signed-in side must not have asked for
  // anything.
  expect(app.sent('AuthenticatedNavigationQuery'), 'the record was opened').toEqual([]);

  await logIn(page);
  // Nobody presses "Authenticate" in between, so this passes only if the lock is gone.
  await expectSignedIn(app);
});

test('a biometric log-in on a slow line keeps the form covered, and leaves no token when it is given up', async () => {
  const app = await openWithBiometricLock();
  const { page, control } = app;
  await button(page, 'Log In').click();
  control.answers.push({ operation: 'BiometricAuthenticationQuery', give: 'late', ms: 9000 });
  await logIn(page);
  // Makes sure that the slow request is under way before the covered form is looked at.
  await expect.poll(() => app.sent('BiometricAuthenticationQuery')).toHaveLength(1);
  await page.getByLabel('Loading').waitFor();
  expect(await button(page, 'Log In').isDisabled()).toBe(true);

  // The cover goes once the late answer is in, after nine seconds and so within the 15 that
  // openApp allows each wait.
  await page.getByLabel('Loading').waitFor({ state: 'detached' });
  // Leaving now gives up the log-in midway, and the token that it had obtained must go too.
  await page.goBack();
  await button(page, 'Create Account').waitFor();
  await expect.poll(() => page.evaluate(() => localStorage.getItem('authToken'))).toBeNull();
});

test('when the account cannot be loaded for the biometric prompt, the log-in form is back', async () => {
  const { page, control } = await openWithBiometricLock();
  await button(page, 'Log In').click();
  // Planned for one request, so the second log-in below loads the account and reaches the prompt.
  control.answers.push({ operation: 'BiometricAuthenticationQuery', give: 'null' });
  await logIn(page);
  await page.getByText('We couldn’t load your account.').waitFor();
  await button(page, 'OK').click();
  await logIn(page);
  await button(page, 'Authenticate').click();
  await emailField(page).waitFor({ state: 'detached' });
});

test('a press on the first screen counts, even before the page that it opens has arrived', async () => {
  const { page } = await openApp();
  let letPageCome = () => {};
  // The function given to a Promise runs at once, so letPageCome already releases the wait when it
  // is called below.
  const isPressed = new Promise<void>(resolve => (letPageCome = resolve));
  // Holds back the script of the page that the press opens. The app was loaded before this was in
  // place, hence the reload.
  await page.route('**/AutoLoginRegister-*.js', async route => {
    await isPressed;
    await route.continue();
  });
  // Returns as soon as the document begins to arrive, which lets the press come as early as the
  // button exists.
  await page.reload({ waitUntil: 'commit' });
  await button(page, 'Create Account').click();
  letPageCome();
  // The form appears without another press, so the early one was kept.
  await passwordField(page).waitFor();
  await page.getByLabel('Back').click();
  await button(page, 'Log In').waitFor();
});
