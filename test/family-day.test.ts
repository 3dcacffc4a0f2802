import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp, pressBack } from './app';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

test('a page that a lost connection has kept away comes by itself when the connection is back', async () => {
  const { page } = await openApp({ signedIn: true });
  await page.getByRole('heading', { name: 'Development Trend' }).waitFor();
  await page.context().setOffline(true);
  await button(page, 'Articles').click();
  await page.getByText('We couldn’t load').last().waitFor();
  await page.context().setOffline(false);
  await tab(page, 'Featured').waitFor();
  expect(await button(page, 'Try again').count()).toBe(0);
});

test('results that wait for the parent are marked on their tab from the start', async () => {
  const { page } = await openApp({ signedIn: true });
  await tab(page, 'Smart Detection, results to review').waitFor();
});

test('back leads to the tab whose link was followed, and from a tab chosen by hand to the home', async () => {
  const { page } = await openApp({ signedIn: true });
  await tab(page, 'Activities').click();
  await tab(page, 'Milestones').click();
  await button(page, 'Review Results').click();
  await page.getByRole('tab', { name: /^Smart Detection/, selected: true }).waitFor();
  await pressBack(page);
  await page.getByRole('tab', { name: 'Milestones', selected: true }).waitFor();
  await pressBack(page);
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
});
