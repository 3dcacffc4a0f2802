/*
 * Checks when the app asks for an unlock and that the home can't be read before it is given. Each
 * test starts with an account that has the lock, and tells a covered home from an open one by a
 * picture of a small part. Where time matters, the browser's clock is installed and the page then
 * reloaded, so that the app's timers start on the clock that the test moves.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp } from './app';

const prompt = (page: Page) => page.getByRole('heading', { name: 'Authentication Required' });

/** Whether the home can be read: a plain surface in its place makes a tiny picture. */
async function isOpen(page: Page) {
  const clip = (await page.getByText('Activity of the Day').boundingBox())!;
  // A picture of one flat colour compresses to far fewer bytes than one with text. The clip comes
  // from the layout, so it is found even if something covers the words.
  return (await page.screenshot({ clip })).length > 600;
}

const openWithBiometricLock = () =>
  openApp({ signedIn: true, prepare: ({ users }) => (users[0].authenticationMethod = 2) });

test('a start asks for the unlock, also when the account only loads at the second try', async () => {
  const { page, control } = await openWithBiometricLock();
  await prompt(page).waitFor();
  // The account fails to load after the reload, so the prompt has to come from the second try.
  control.answers.push({ operation: 'AuthenticatedNavigationQuery', give: 'notJson' });
  await page.reload();
  await button(page, 'Try Again').click();
  await prompt(page).waitFor();
  expect(await isOpen(page)).toBe(false);
  await button(page, 'Cancel').click();
  await page.getByRole('heading', { name: 'Continue Without Activation?' }).waitFor();
  expect(await isOpen(page)).toBe(false);
  await button(page, 'Cancel').click();
  await button(page, 'Authenticate').click();
  await expect.poll(() => isOpen(page)).toBe(true);
});

test('what is open when the record locks closes and leaves the way to the unlock free', async () => {
  const { page } = await openWithBiometricLock();
  await page.clock.install();
  await page.reload();
  await button(page, 'Authenticate').click();
  const dialog = page.locator('dialog');
  // Fifteen minutes pass with a dialog open. The click on Authenticate waits until the button
  // itself receives the pointer, so a dialog still lying above it would make the test fail.
  const lockOver = async (control: string) => {
    await page.getByRole('button', { name: control }).click();
    await dialog.waitFor();
    await page.clock.fastForward('15:00');
    await button(page, 'Authenticate').click();
    await dialog.waitFor({ state: 'detached' });
  };
  await page.getByRole('button', { name: 'Ella, ' }).click();
  await lockOver('More for Noah Lindqvist');
  await page.getByRole('button', { name: 'Close', exact: true }).first().click();
  await button(page, 'Profile of Ella').click();
  await lockOver('Date of Birth: ');
});

test('fifteen minutes without a touch lock the record, awake or asleep', async () => {
  const { page } = await openWithBiometricLock();
  await page.clock.install();
  await page.reload();
  await button(page, 'Authenticate').click();

  // A touch on a sheet above the screens counts as well.
  await page.getByRole('button', { name: 'Ella, ' }).click();
  await page.clock.fastForward('10:00');
  // This touch comes at minute 10 and starts the count anew. At minute 24 only fourteen have
  // passed since, so the record is still open; one more makes fifteen.
  await page.getByRole('button', { name: 'Close', exact: true }).first().click();
  await page.clock.fastForward('14:00');
  await expect.poll(() => isOpen(page)).toBe(true);
  await page.clock.fastForward('01:00');
  await prompt(page).waitFor();
  expect(await isOpen(page)).toBe(false);
  await button(page, 'Authenticate').click();
  await expect.poll(() => isOpen(page)).toBe(true);

  // Asleep, a phone's timers stand still.
  await page.clock.setSystemTime(Date.now() + 3_600_000);
  await page.evaluate(() => {
    // The document is made to look hidden and then visible again. The property has to be
    // configurable, or the second definition would throw.
    for (const hidden of [true, false]) {
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  await prompt(page).waitFor();
});
