/*
 * Follows the ways that lead out of a milestone's page: to an article elsewhere, to other parts of
 * the app and through the pages of the research. The button to the research serves as the sign
 * that the milestone is open. After each way out, the tests make sure that the milestone is in
 * sight again or can be reached from the tabs.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp } from './app';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const research = 'Powered by Rarerodud Vadezo research';

async function openMilestone(page: Page) {
  await page.getByRole('tab', { name: 'Milestones' }).click();
  await button(page, /^Uses two toys together/).click();
  await button(page, research).waitFor();
}

test('what a milestone leads to is never hidden behind its page', async () => {
  const { page } = await openApp({ signedIn: true });
  // The test answers for the site itself. The route belongs to the context, since the article
  // opens in a page of its own, which a route on this page wouldn't cover.
  await page.context().route('https://medlineplus.gov/**', route => route.fulfill({ body: 'elsewhere' }));

  await openMilestone(page);
  // Listening starts before the click, or the new page could open unnoticed.
  const elsewhere = page.waitForEvent('popup');
  await button(page, 'Toddler development at a glance').click();
  const article = await elsewhere;
  expect(article.url()).toContain('medlineplus.gov');
  await article.close();
  await button(page, research).waitFor();

  for (const name of [/^Playing is learning/, /^Tea party/]) {
    await button(page, name).click();
    await page.getByRole('heading', { name }).waitFor();
    await button(page, /back/i).click();
    await openMilestone(page);
  }
});

test('the research is six pages to and fro, from the first one each time', async () => {
  const { page } = await openApp({ signedIn: true });
  await openMilestone(page);
  await button(page, research).click();
  for (const title of ['Milestones Matter!', 'Impact', 'Typical Development']) {
    await button(page, 'Next').click();
    await heading(page, title).waitFor();
  }
  await button(page, 'Close').click();

  // Closed on its fourth page, the research has to begin at the first again; five turns from there
  // lead to the sixth.
  await button(page, research).click();
  await heading(page, research).waitFor();
  for (let turns = 0; turns < 5; turns++) await button(page, 'Next').click();
  await heading(page, 'Developmental Trend').waitFor();
  await button(page, 'Done').click();
  await heading(page, 'Developmental Trend').waitFor({ state: 'detached' });
  await button(page, research).waitFor();
});
