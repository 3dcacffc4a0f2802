/*
 * Drives the app in a browser through the care circle and the notifications, acting by the names
 * that buttons, dialogs and switches bear. Each test starts with openApp, directly or through
 * openCircle, and then looks at the page, at the backend's state or at the operations sent.
 * Trouble is arranged beforehand, by an entry in control.answers or by a route on the GraphQL
 * requests. Either has to be in place before the press it is meant for, since that press sends the
 * request.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp } from './app';

const openCircle = () => openApp({ signedIn: true, stored: { deepLink: 'CareGivers' } });
/**
 * The pattern fits the bell with and without unread news, as its name changes from "Notifications"
 * to "Notifications, some unread".
 */
const bell = (page: Page) => button(page, /^Notifications/).first();
/**
 * Several pages may have a Back button at once, and Playwright refuses to click a locator with
 * more than one match, so the last one is taken.
 */
const back = (page: Page) => button(page, 'Back').last().click();

/** From the middle of the notification, by mouse. */
async function drag(page: Page, title: string, way: number) {
  // boundingBox gives null for an element that isn't visible, and taking it apart then throws.
  const { x, y, width } = (await page.getByText(title, { exact: true }).boundingBox())!;
  await page.mouse.move(x + width / 2, y + 5);
  await page.mouse.down();
  // A negative way goes left: with x 40, width 200 and way -100 the pointer moves from 140 to 40.
  // The steps send eight moves instead of a single jump.
  await page.mouse.move(x + width / 2 + way, y + 5, { steps: 8 });
  await page.mouse.up();
}

test('somebody joins by the link that a parent has passed on, and is kept out again', async () => {
  const { page, backend } = await openCircle();
  const { state } = backend.backend;
  await button(page, 'Daycare/Nanny (0)').click();
  await page.getByText('This section is empty at the moment.').waitFor();
  await button(page, 'Invite Nanny').click();
  await page.getByRole('dialog', { name: 'Share' }).getByText("as Ella's caregiver.").waitFor();
  await page.keyboard.press('Escape');

  // A page opened from the browser gets a context of its own, so the caregiver shares neither
  // cookies nor storage with the parent who is signed in.
  const other = await page.context().browser()!.newPage();
  // The last invitation is the one just made, so nothing else may invite between the press and
  // this line.
  await other.goto(`${backend.address}/invitation?code=${state.invitations.at(-1)!.code}`);
  await other.getByLabel('Email').fill('hello@littleoaks.example.com');
  await other.getByLabel('Password').fill('sunny-garden-8');
  await other.getByRole('button').click();
  await other.getByText('You’ve joined the care circle.').waitFor();
  await other.close();

  await back(page);
  await button(page, 'Daycare/Nanny (1)').click();
  await button(page, 'More for Little Oaks Daycare').click();
  // Done, but the answer is lost: a second try must not bring the caregiver back.
  await page.route('**/graphql', async (route, request) => {
    // Other operations pass untouched. The route stays for the rest of the test, so a second
    // toggle would lose its answer as well.
    if (!request.postData()?.includes('toggleArchiveVillager')) return route.fallback();
    await route.fetch();
    return route.abort();
  });
  await button(page, 'Archive').click();
  await page.getByRole('alertdialog', { name: 'ERROR' }).waitFor();
  await button(page, 'OK').click();
  // Restore in place of Archive shows that the page has learned of the change in spite of the
  // error.
  await button(page, 'Restore').waitFor();
  await page.getByText('Archived', { exact: true }).waitFor();

  // The second press on Remove is possible only if Cancel has left the caregiver in the list.
  await button(page, 'Remove').click();
  await button(page, 'Cancel').click();
  await button(page, 'Remove').click();
  await button(page, 'Yes, Remove').click();
  await page.getByText('This section is empty at the moment.').waitFor();
});

test('whoever may not perform screenings is told apart from parents, who always may', async () => {
  const { page, backend } = await openCircle();
  const { state } = backend.backend;
  // A locator is looked up anew at each use, so this one serves for Erik first and for Ingrid
  // later.
  const permission = page.getByRole('switch', { name: 'Can perform screenings' });
  await button(page, 'Parent/Guardian (2)').click();
  await button(page, 'More for Erik Lindqvist').click();
  expect([await permission.isChecked(), await permission.isDisabled()]).toEqual([true, true]);
  await button(page, 'Close').click();
  await back(page);

  await button(page, 'Family & Friends (2)').click();
  await button(page, 'More for Ingrid Lindqvist').click();
  await permission.click();
  // isChecked reads the switch once, without waiting for a change, hence the poll.
  await expect.poll(() => permission.isChecked()).toBe(false);
  const ingrid = state.users.find(({ firstName }) => firstName === 'Ingrid')!;
  expect(state.ties.find(({ userId }) => userId === ingrid.id)?.isScreeningAllowed).toBe(false);
});

test('a daycare joins only with the parent’s consent, whose text can do nothing in the app', async () => {
  const { page } = await openApp({ signedIn: true });
  await page.route('**/graphql', (route, request) => {
    if (!request.postData()?.includes('getDrcHtmlForDaycare')) return route.fallback();
    // If this script ran, the heading would read "Taken over" and the wait for "Terms" below would
    // time out.
    const text = '<h1>Terms</h1><script>document.querySelector("h1").textContent = "Taken over"</script>';
    return route.fulfill({ json: { data: { getDrcHtmlForDaycare: text } } });
  });
  await bell(page).click();
  const request = page.getByText('Little Oaks Daycare would like to join');
  await request.click();
  await page.getByText('Data Release Consent', { exact: true }).click();
  const consent = page.frameLocator('iframe[title="Data Release Consent"]');
  await consent.getByRole('heading', { name: 'Terms' }).waitFor();
  await back(page);

  await request.click();
  const accept = button(page, 'Accept Invite');
  await page.getByRole('checkbox', { name: /^Give Permission/ }).click();
  // The first tick alone isn't enough; the button is free only after the consent is ticked too.
  expect(await accept.isDisabled()).toBe(true);
  await page.getByRole('checkbox', { name: /consent/ }).click();
  await accept.click();
  await page.getByText(/Little Oaks\s+has been added to Ella's care circle\./).waitFor();
  await button(page, 'See details').click();
  await button(page, 'More for Little Oaks Daycare').waitFor();
  await back(page);
  await page.getByText('Little Oaks Daycare would like to join').last().click();
  expect(await button(page, 'Invitation Accepted').isDisabled()).toBe(true);
});

test('a notification is slid aside to delete it, and the bell knows what is left', async () => {
  const { page, sent, control } = await openApp({ signedIn: true });
  const news = page.getByText('How is Ella doing?', { exact: true });
  await button(page, 'Notifications, some unread').click();
  await drag(page, 'How is Ella doing?', -100);
  control.answers.push({ operation: 'clearNotification', give: 'errors', messages: ['Busy.'] });
  await button(page, 'Delete How is Ella doing?').click();
  await button(page, 'OK').click();
  // The queued error was used up by the first press, so this one reaches the service and the
  // notification goes.
  await button(page, 'Delete How is Ella doing?').click();
  await news.waitFor({ state: 'detached' });
  // Opening a notification sends this operation, so an empty list shows that the drag wasn't taken
  // for a press.
  expect(sent('apiNotificationMutation')).toEqual([]);

  // What the bell shows must not wait for another answer.
  control.answers.push({ operation: 'notificationsCount', give: 'silence' });
  await button(page, 'Mark All Read').click();
  await page.getByLabel('Loading').waitFor({ state: 'detached' });
  await back(page);
  await button(page, 'Notifications').waitFor();
});

test('what a notification brings opens, however long the service takes to note that it is read', async () => {
  const { page, control } = await openApp({ signedIn: true });
  await bell(page).click();
  // Queued just before the notification is pressed; the dialog has to open within eight seconds
  // without this answer.
  control.answers.push({ operation: 'apiNotificationMutation', give: 'silence' });
  await page.getByText('Little Oaks Daycare would like to join').last().click();
  await page.getByRole('dialog').getByText('Little Oaks Daycare would like to join').waitFor({ timeout: 8000 });
});
