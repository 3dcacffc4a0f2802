/*
 * Takes the app's platform modules one at a time on a simulated phone and checks what a parent
 * sees when a link, a browser page, a phone number or a store review leads out of the app. Each
 * journey opens a phone of its own, loads a module with phone.load and reads the outcome from the
 * screen or from a native function it has replaced. Promises of the app go through phone.answerOf,
 * which lets the phone's time run until they settle.
 */
import { expect } from 'vitest';

import { onBoth, openPhone } from './journey';

/* Where the app leads out of itself. */

const [page, other] = ['https://example.com/a', 'https://example.com/b'];

onBoth('a web page leads to other pages, a text nowhere but outside', async system => {
  const phone = await openPhone(system);
  const { WebPage } = phone.load<typeof import('@/platform/WebPage')>('src/platform/WebPage.tsx');
  // Gives 'within' if the page goes there itself, else the address that was opened outside, or
  // 'nowhere'. It returns from the other app before it answers, so that the next address is
  // followed from the page again.
  const placeOf = async (address: string) => {
    const isWithin = await phone.follow(address);
    const { elsewhere } = await phone.look();
    if (elsewhere) await phone.back();
    return isWithin ? 'within' : (elsewhere ?? 'nowhere');
  };
  await phone.draw(WebPage, { html: '<p>Hello</p>' });
  expect(await placeOf('about:blank')).toBe('within');
  expect(await placeOf(other)).toBe(other);
  expect(await placeOf('file:///data/app/token')).toBe('nowhere');
  await phone.draw(WebPage, { url: page });
  expect(await placeOf(other)).toBe('within');
  expect(await placeOf('mailto:a@example.com')).toBe('mailto:a@example.com');
  expect(await placeOf('intent://b#Intent;end')).toBe('nowhere');
});

onBoth('a page over the app counts as open until the parent is back', async system => {
  const phone = await openPhone(system);
  const browser = phone.load<typeof import('@/platform/browser')>('src/platform/browser.ts');
  let isClosed = false;
  // Not awaited here, since the promise stays open as long as the page does.
  const closed = browser.openInAppBrowser(page).then(() => (isClosed = true));
  await phone.expect(page);
  expect(isClosed).toBe(false);
  await (system === 'ios' ? phone.press('Done') : phone.back());
  await phone.answerOf(closed);

  await expect(phone.answerOf(browser.openInAppBrowser('javascript:alert(1)'))).rejects.toThrow('can’t be opened');
  // With no browser to offer its tabs, Android has to answer false, while the answer on iOS stays
  // true.
  phone.module('ExpoWebBrowser').getCustomTabsSupportingBrowsersAsync = async () => ({ browserPackages: [] });
  expect(await phone.answerOf(browser.isInAppBrowserAvailable())).toBe(system === 'ios');
});

onBoth('a phone number can be called as it is written', async system => {
  const phone = await openPhone(system);
  const { openSystemLink } = phone.load<typeof import('@/platform/system')>('src/platform/system.ts');
  // The space is dropped and the brackets stay: 'tel:(612) 555-0118' arrives as
  // 'tel:(612)555-0118'.
  await phone.answerOf(openSystemLink('tel:(612) 555-0118'));
  await phone.expect('tel:(612)555-0118');
});

onBoth('the store’s question is asked where there is a store', async system => {
  const phone = await openPhone(system);
  const { requestStoreReview } = phone.load<typeof import('@/platform/review')>('src/platform/review.ts');
  const store = phone.module('ExpoStoreReview');
  let questions = 0;
  store.requestReview = async () => void questions++;
  await phone.answerOf(requestStoreReview());
  // From here on the store is not available, so the second request must leave the count at 1.
  store.isAvailableAsync = async () => false;
  await phone.answerOf(requestStoreReview());
  expect(questions).toBe(1);
});
