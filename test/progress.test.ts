/*
 * Follows what a parent records and is told through the page in a browser: a trend on the home
 * view, the report of a screening and the notice about the PIN. Each test opens an app of its own,
 * already signed in.
 */
import { expect, test } from 'vitest';

import { AuthenticationMethod } from '../backend/records/users';
import { button, openApp } from './app';

test('the development trend rises with what the parent records', async () => {
  const { page } = await openApp({ signedIn: true });
  const pill = button(page, /^Social and Emotional: /);
  const before = await pill.boundingBox();
  await pill.click();
  await page.getByRole('radio', { name: 'Frequently' }).first().click();
  await page.getByText('5/11').waitFor();
  await page.getByRole('tab', { name: 'Home' }).click();
  // y grows downwards, so a trend that rises has a smaller y: from 300 it must come below 290.
  // Polling gives the pill time to move.
  await expect.poll(async () => (await pill.boundingBox())!.y).toBeLessThan(before!.y - 10);
});

test('a screening’s result opens its report, and the way back leads to the results', async () => {
  const { page } = await openApp({ signedIn: true });
  await page.getByRole('radio', { name: 'Screenings' }).click();
  const result = button(page, '18 months: Appears to meet expectation');
  await result.click();
  await page.getByText('SWYC: 18 Months').waitFor();
  await button(page, /back/i).click();
  await result.waitFor();
});

test('who still has a PIN hears of it before anything else is asked, and once', async () => {
  const { page, sent } = await openApp({
    signedIn: true,
    prepare: ({ users }) => (users[0].authenticationMethod = AuthenticationMethod.pin),
  });
  const notice = page.getByText('we’ve replaced our PIN option');
  await notice.waitFor();
  await page.waitForLoadState('networkidle');
  // Checked once the network is quiet, so a request that didn't wait for the notice would have
  // been seen by now.
  expect(sent('patientInvitation')).toEqual([]);

  await page.mouse.click(180, 700);
  await notice.waitFor({ state: 'detached' });
  await expect.poll(() => sent('patientInvitation')).toHaveLength(1);
  expect(sent('showSecurityMessage')).toHaveLength(1);
});
