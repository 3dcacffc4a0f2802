/*
 * Checks articles and tips in a browser: keeping them, finding them among the favorites, reading
 * on to the end of a category. A refusal is queued before the press that is to meet it, and the
 * same step is then repeated to show that the app recovers. sent() gives the requests made so far,
 * which proves what reached the service and in which order.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp, type RunningApp } from './app';

const article = (page: Page, name: RegExp) => button(page, name);
const answer = ({ control }: RunningApp, operation: string, messages: string[]) =>
  control.answers.push({ operation, give: 'errors', messages });

test('an article is kept and marked as read, everywhere, unless the service refuses', async () => {
  // The stored deep link makes the app open at the articles.
  const app = await openApp({ signedIn: true, stored: { deepLink: 'ArticleNavigation' } });
  const { page, sent } = app;
  await article(page, /^Not many words/).waitFor();
  answer(app, 'modifyFav', ['Too many bookmarks.']);
  await button(page, 'Bookmark').first().click();
  await page.getByText('Too many bookmarks.').waitFor();
  await button(page, 'OK').click();

  await button(page, 'Bookmark').first().click();
  await button(page, 'Mark as read').first().click();
  // Three requests: the refused bookmark, the accepted one and the mark as read.
  await expect.poll(() => sent('modifyFav')).toHaveLength(3);
  // Marking as read must send the bookmark along, or it would be lost.
  expect(sent('modifyFav').at(-1)?.variables).toMatchObject({
    input: { modifyFav: true, modifyRead: true },
  });

  await button(page, 'Favorites').click();
  // The same article can be on the page more than once, and the last match is the one among the
  // favorites.
  const kept = article(page, /^Not many words/).last();
  await kept.waitFor();
  await article(page, /^Not many words/)
    .last()
    .click();
  await page.getByText('Understanding, pointing and playing').waitFor();
  await button(page, 'Remove bookmark').last().click();
  await button(page, 'Back').last().click();
  await kept.waitFor({ state: 'detached' });
});

test('a category goes on where the parent comes to its end, and a site’s article opens as its own page', async () => {
  const app = await openApp({ signedIn: true, stored: { deepLink: 'ArticleNavigation' } });
  const { page, sent } = app;
  await article(page, /^Not many words/).waitFor();
  await button(page, /^Filter by/).click();
  await button(page, 'All ages').click();
  await article(page, /^How bonding works/).waitFor();

  const last = article(page, /^The one-minute playground check/);
  // The wheel acts on what lies under the pointer, so the pointer is put over the list first.
  await page.mouse.move(200, 600);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 600);
      return last.count();
    })
    .toBe(1);
  // Keeps the page numbers of the unfiltered list alone, since requests made before the filter was
  // changed would mix in theirs.
  const pages = sent('APIsArticlesGetArtByCatQuery').flatMap(({ variables }) =>
    variables && 'ageGroupId' in variables && 'pageNum' in variables && variables.ageGroupId === 'all_ages'
      ? [variables.pageNum]
      : [],
  );
  expect(pages.slice(0, 3)).toEqual([1, 2, 3]);

  // Waiting has to begin before the click, or the new page could open unnoticed.
  const elsewhere = page.waitForEvent('popup');
  await last.click();
  await (await elsewhere).getByRole('heading', { name: 'The one-minute playground check' }).waitFor();
});

test('a tip that is kept is found among the favorites, which are never called empty when they failed to come', async () => {
  const app = await openApp({ signedIn: true });
  const { page, sent } = app;
  await button(page, /^Did You Know/).click();
  await button(page, 'Language').click();
  // Without this wait the first bookmark might belong to a tip of the category shown before.
  await page.getByRole('tab', { name: 'Language', selected: true }).waitFor();
  await button(page, 'Bookmark').first().click();
  await expect.poll(() => sent('APIsDashboardUpdateFavouritesMutation')).toHaveLength(1);

  answer(app, 'showAllTips', ['Not now.']);
  await button(page, 'Favorites').click();
  await button(page, 'Try again').click();
  await page.getByRole('heading', { name: 'Language & Communication' }).waitFor();

  // Takes the bookmarks off one by one and waits for each to go: with 3 left, the count must reach
  // 2 before the next click, which might otherwise hit the one just removed.
  for (let left = await button(page, 'Remove bookmark').count(); left > 0; left--) {
    await button(page, 'Remove bookmark').first().click();
    await expect.poll(() => button(page, 'Remove bookmark').count()).toBe(left - 1);
  }
  await page.getByText(/^No favorites have been saved/).waitFor();
});
