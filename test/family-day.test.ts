/*
 * Plays through situations of a family's day: a lost connection, results waiting for review, the
 * back button, and a record that is closed while the app is open. Changes from outside are made on
 * the browser context or directly in the backend's state. The app has to notice them by itself or
 * at the parent's next step.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp, pressBack } from './app';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

test('a page that a lost connection has kept away comes by itself when the connection is back', async () => {
  const { page } = await openApp({ signedIn: true });
  // The home has to be loaded before the connection goes, so that the articles are what fails.
  await page.getByRole('heading', { name: 'Development Trend' }).waitFor();
  await page.context().setOffline(true);
  await button(page, 'Articles').click();
  await page.getByText('We couldn’t load').last().waitFor();
  await page.context().setOffline(false);
  // Nobody presses "Try again" here; the page has to load on the connection's return alone.
  await tab(page, 'Featured').waitFor();
  expect(await button(page, 'Try again').count()).toBe(0);
});

test('results that wait for the parent are marked on their tab from the start', async () => {
  const { page } = await openApp({ signedIn: true });
  await tab(page, 'Smart Detection, results to review').waitFor();
});

test('back leads to the tab whose link was followed, and from a tab chosen by hand to the home', async () => {
  const { page } = await openApp({ signedIn: true });
  // Two tabs are chosen by hand, so that the last step back can show that Activities is passed
  // over: the way is Smart Detection, Milestones, Home.
  await tab(page, 'Activities').click();
  await tab(page, 'Milestones').click();
  await button(page, 'Review Results').click();
  await page.getByRole('tab', { name: /^Smart Detection/, selected: true }).waitFor();
  await pressBack(page);
  await page.getByRole('tab', { name: 'Milestones', selected: true }).waitFor();
  await pressBack(page);
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
});

test('back leaves a page with tabs of its own, whichever of them is open', async () => {
  const { page } = await openApp({ signedIn: true });
  await button(page, 'Did You Know?').click();
  await button(page, 'Language').last().click();
  await page.getByRole('tab', { name: 'Language', selected: true }).waitFor();
  // Changing the inner tab must not add a step: one press of back leaves the whole page for the
  // list of topics.
  await tab(page, 'Family').click();
  await pressBack(page);
  await tab(page, 'Family').waitFor({ state: 'detached' });
  await button(page, 'Nutrition').waitFor();
});

test('a child whose record has been closed to somebody leaves their phone with a word, and the next one shows', async () => {
  const { page, backend } = await openApp({ signedIn: true });
  await page.getByRole('button', { name: 'Ella, ' }).waitFor();
  await page.waitForLoadState('networkidle');
  const { state } = backend.backend;
  const [maya] = state.users;
  const ella = state.children.find(({ firstName }) => firstName === 'Ella')!;
  // Removes only the ties that join this user with this child. Other caregivers keep theirs, and
  // so does this user with the other children.
  state.ties = state.ties.filter(({ userId, childId }) => userId !== maya.id || childId !== ella.id);
  // The open app knows nothing of the change yet; opening another tab makes it find out.
  await tab(page, 'Activities').click();
  await page.getByRole('alertdialog', { name: 'You no longer have access to Ella’s record.' }).waitFor();
  await button(page, 'OK').last().click();
  await page.getByRole('button', { name: 'Noah, ' }).waitFor();
  await tab(page, 'Home').click();
  // The child's id must also disappear from the phone's storage, which may happen a little after
  // the message.
  await expect.poll(() => page.evaluate(id => JSON.stringify(localStorage).includes(id), ella.id)).toBe(false);

  state.ties = [];
  // Imitates a return to the app, which makes it look at the children again. With no ties left it
  // has to end at the personalization.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await button(page, 'OK').last().click();
  await button(page, 'Start personalization').waitFor();
});
