/*
 * Checks how the signed-in app finds its way: which child the tabs follow, where links lead, and
 * what a log-out or a failed answer leaves behind. The tests steer the app through the page,
 * through values put in `localStorage` and through answers queued in `control`. They then compare
 * the screen with the backend's state and with the requests received. Several of them reload the
 * page, because what the app remembers across a start is the point in question.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp } from './app';

/**
 * A name given as a string matches any part of the accessible name, so 'Smart Detection' also
 * finds the tab while it carries an addition such as ", results to review".
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/** The control in the top bar that names the selected child. */
const switcher = (page: Page, child: string) => page.getByRole('button', { name: `${child}, ` });

test('every tab follows the child chosen in the top bar, also after a restart', async () => {
  const { page, backend, selectChild } = await openApp({ signedIn: true });
  await tab(page, 'Smart Detection').waitFor();
  await selectChild('Linnea');
  await tab(page, 'Journal').waitFor();
  expect(await tab(page, 'Smart Detection').count()).toBe(0);

  await page.reload();
  await switcher(page, 'Linnea').waitFor();
  const { state, control } = backend.backend;
  const linnea = state.children.find(({ firstName }) => firstName === 'Linnea')!.id;
  // Empties the log in place, since the backend goes on writing to this same array. It happens
  // after the reload has settled on the child, so only later requests are judged.
  control.received.length = 0;
  await tab(page, 'Milestones').click();
  await switcher(page, 'Linnea').waitFor();
  // Waits for at least one request about this child. Otherwise the comparison below could run
  // before the tab has asked for anything.
  await expect
    .poll(() => control.received.some(({ variables }) => JSON.stringify(variables)?.includes(linnea)))
    .toBe(true);
  // Collects every child id from the variables: `{"childId":"ChildType-3"}` would give
  // "ChildType-3". Requests without variables stringify to undefined and add nothing. The set must
  // then hold the selected child alone.
  const asked = control.received.flatMap(({ variables }) => JSON.stringify(variables)?.match(/ChildType-\d+/g) ?? []);
  expect(new Set(asked)).toEqual(new Set([linnea]));
});

test('another child changes the fourth tab under the parent’s finger, and the parent stays on it', async () => {
  const { page, selectChild } = await openApp({ signedIn: true });
  await tab(page, 'Smart Detection').click();
  // Goes to the other child and back again, so the tab is exchanged in both directions while it is
  // the open one.
  for (const [child, name] of [
    ['Linnea', 'Journal'],
    ['Ella', 'Smart Detection'],
  ]) {
    await selectChild(child);
    await tab(page, name).waitFor();
    expect(await tab(page, name).getAttribute('aria-selected')).toBe('true');
  }
});

test('the home’s way to the milestones leads to the checklist, whatever was open last', async () => {
  const { page } = await openApp({ signedIn: true });
  await tab(page, 'Milestones').click();
  // Leaves the journey as the view last open on this tab. The link from the home must lead to the
  // checklist all the same, which the count 4/11 shows.
  await tab(page, 'Journey').click();
  await page
    .getByRole('button', { name: /Typical at/ })
    .first()
    .waitFor();
  await tab(page, 'Home').click();
  await button(page, 'Update Milestones').click();
  await page.getByText('4/11').waitFor();
});

test('a parent whose children could not be loaded finds them at the next tab', async () => {
  const { page, control } = await openApp({ signedIn: true });
  await switcher(page, 'Ella').waitFor();
  // Without the remembered child and with a null answer for the list, the app has no child to show
  // after the reload.
  await page.evaluate(() => localStorage.removeItem('child'));
  control.answers.push({ operation: 'children', give: 'null' });
  await page.reload();
  await button(page, 'Cancel').click();
  expect(await switcher(page, 'Ella').count()).toBe(0);

  // The null was queued for one request only, so the request that this tab makes gets the real
  // children.
  await tab(page, 'Milestones').click();
  await switcher(page, 'Ella').waitFor();
  await page.getByText('18-24 Months').first().waitFor();
});

test('after a log-out nothing of the family is left, and the next person starts with their own children', async () => {
  const { page, backend, selectChild, control } = await openApp({ signedIn: true });
  await selectChild('Linnea');
  await button(page, 'Settings').click();
  await button(page, 'Log Out').click();
  const { received } = control;
  // Gives the body of the first received request with that event name, or undefined while there is
  // none, which lets the caller poll for it.
  const eventOf = (name: string) => received.find(({ body }) => (body as { name?: string })?.name === name)?.body;
  await button(page, 'Create Account').click();
  await expect.poll(() => eventOf('Create Account')).toBeDefined();
  // The log-out must also have cut the tie between the phone's events and the parent, so an event
  // sent afterwards may not carry a user id.
  expect(eventOf('Create Account'), 'an event of whoever is next').not.toHaveProperty('userId');
  await page.getByText('Already have an account?').click();
  // Spreading the storage gives a plain object with all keys and values, so one pattern can search
  // both for the child's name and for the token.
  await expect.poll(() => page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toMatch(/Linnea|authToken/);

  // The grandmother, who follows Ella and Noah.
  await page.getByRole('textbox', { name: 'Email' }).fill('ingrid.lindqvist@example.com');
  await page.getByRole('textbox', { name: 'Password' }).fill('sunny-garden-8');
  await page.getByRole('textbox', { name: 'Password' }).press('Enter');
  await switcher(page, 'Ella').click();
  await button(page, 'Noah Lindqvist').waitFor();
  expect(await page.getByText('Linnea').count()).toBe(0);

  const { users } = backend.backend.state;
  const grandmother = users.find(({ firstName }) => firstName === 'Ingrid');
  // The phone has to be registered with the new account, and once only. The poll allows for the
  // registration arriving after the home is up.
  await expect.poll(() => grandmother?.deviceIds).toHaveLength(1);
});

test('a log-out asks first while something is only on the phone, and needs no connection', async () => {
  // Put into `localStorage` before the start, this stands for a note that has not reached the
  // backend.
  const note = 'unsentNote ChildType-1 BehaviourType-1';
  const { page } = await openApp({
    signedIn: true,
    stored: { [note]: '{"note":"First steps!","replaces":[""]}' },
  });
  const kept = () => page.evaluate(key => localStorage.getItem(key), note);
  const question = page.getByRole('alertdialog', { name: 'Not everything has been sent yet' });
  await switcher(page, 'Ella').waitFor();
  // Once offline, no further script can be loaded. So this waits until the one containing that
  // text has arrived, before the connection is cut.
  await page.waitForResponse(
    async answer => answer.url().endsWith('.js') && (await answer.text()).includes('SUBMIT MESSAGE'),
  );
  await page.context().setOffline(true);
  await button(page, 'Settings').click();
  await button(page, 'Log Out').click();
  await question.getByRole('button', { name: 'Stay' }).click();
  // Staying must not cost the parent the note; only the confirmed log-out below removes it.
  expect(await kept()).toContain('First steps!');
  await button(page, 'Log Out').click();
  await question.getByRole('button', { name: 'Log Out' }).click();
  await button(page, 'Create Account').waitFor();
  await expect.poll(kept).toBeNull();
});

test('a link from outside opens its page above the home', async () => {
  const { page } = await openApp({ signedIn: true });
  for (const [link, title] of [
    ['/link/journals', 'JOURNAL TIMELINE'],
    ['/noti', 'NOTIFICATIONS'],
    ['/users/5', 'Profile'],
  ]) {
    await page.goto(link);
    await page.getByRole('heading', { name: title }).waitFor();
    await page.getByRole('button', { name: 'Back', exact: true }).click();
    await page.getByText('Activity of the Day').waitFor();
  }
});

test('the link that led to the app is followed once, and gives way to a newer one', async () => {
  const { page, backend, control } = await openApp();
  const { vendors } = control;
  const kept = () => page.evaluate(() => localStorage.getItem('deepLink'));
  // Starts the signed-out app at a path and returns once it has dealt with the attribution answer.
  // The stored link is removed first, so whatever `kept` finds afterwards comes from this start.
  // The wait for the response begins before `goto`, or a quick answer could be missed, and the
  // short pause leaves time for storing the link.
  const start = async (path: string) => {
    await page.evaluate(() => localStorage.removeItem('deepLink'));
    const isAnswered = page.waitForResponse(/vendor.attribution/);
    await page.goto(path);
    await isAnswered;
    await button(page, 'Create Account').waitFor();
    await page.waitForTimeout(300);
  };
  vendors.attribution = { '~referring_link': `${backend.address}/link/articles` };
  await start('/');
  expect(await kept()).toBe('ArticleNavigation');
  // The same referring link is reported a second time and must now be ignored, so nothing is
  // stored.
  await start('/');
  expect(await kept()).toBeNull();
  vendors.attribution = { '~referring_link': `${backend.address}/link/tips` };
  // Two links compete here: the attribution names the tips, the opened address the journals. The
  // address wins, and 'Timeline' is kept.
  await start('/link/journals');
  expect(await kept()).toBe('Timeline');
});

test('below a link lies the screen that a start would have chosen', async () => {
  // This family has not been set up yet, so going back from the link has to end at the
  // personalization and not at a home.
  const { page } = await openApp({ family: 'new', signedIn: true });
  await page.goto('/child/clinical');
  await page.getByRole('heading', { name: 'CLINICAL DASHBOARD' }).waitFor();
  await page.getByRole('button', { name: /back/i }).click();
  await button(page, 'Start personalization').waitFor();
});

test('a link that came before there was a home opens its page once', async () => {
  const { page } = await openApp({ signedIn: true, stored: { deepLink: 'Timeline' } });
  await page.getByRole('heading', { name: 'JOURNAL TIMELINE' }).waitFor();
  expect(await page.evaluate(() => localStorage.getItem('deepLink'))).toBeNull();
});

test('an invitation is a link that the parent passes on; a refused one shares nothing', async () => {
  const { page, backend } = await openApp({ signedIn: true });
  const { control, state } = backend.backend;
  const inviteNanny = async () => {
    await button(page, 'Invite to the care circle').first().click();
    await button(page, 'Invite Nanny').click();
  };
  control.answers.push({ operation: 'reactInviteCaregiver', give: 'errors', messages: ['Your care circle is full.'] });
  await inviteNanny();
  await page.getByRole('alertdialog').getByText('Your care circle is full.').waitFor();
  await button(page, 'OK').click();

  // The refusal was queued for one request, so the same steps now succeed. The share dialog
  // appears only for this second attempt.
  await inviteNanny();
  const share = page.getByRole('dialog', { name: 'Share' });
  await share.getByText("You're invited to my Rarerodud care circle as Ella's caregiver.").waitFor();
  // The newest invitation in the backend supplies the code that the shared link has to contain.
  const invitation = state.invitations.at(-1)!;
  expect(invitation).toMatchObject({ kind: 6, isScreeningAllowed: true });
  expect(await share.textContent()).toContain(`${backend.address}/invitation?code=${invitation.code}`);
});

test('a parent who won’t rate the app can say why, and is not asked again', async () => {
  const { page, backend, control } = await openApp({
    signedIn: true,
    prepare: ({ users }) => (users[0].showRatingPopup = true),
  });
  await button(page, 'No Thanks').click();
  await page.getByRole('textbox', { name: 'Message' }).fill('The journey is hard to read at night.');
  // Refuses only the request that switches the question off, so the parent has to confirm twice.
  control.answers.push({ operation: 'updateShowRatingPopup', give: 'errors', messages: ['Busy.'] });
  await button(page, 'Confirm').click();
  await page.getByRole('alertdialog', { name: 'Busy.' }).getByRole('button').click();
  await button(page, 'Confirm').click();
  await button(page, 'OK').click();
  await switcher(page, 'Ella').waitFor();
  // Exactly one message, although Confirm was pressed twice: the retry must not send the text
  // again.
  expect(backend.backend.state.messages.map(({ text }) => text)).toEqual(['The journey is hard to read at night.']);

  // The question would cover the home a moment after it has come up.
  await page.reload({ waitUntil: 'networkidle' });
  await switcher(page, 'Ella').click();
  await button(page, 'Noah Lindqvist').waitFor();
});
