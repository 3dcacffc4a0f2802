/*
 * Taps twice at one point, with the phone's stored thumb set to "tired", and checks that the
 * second tap does nothing to whatever has moved under it. `tapTwice` does the tapping and then
 * waits, so the checks that follow can read the page or the sent requests at once. One test taps a
 * single time instead, just as a late dialog fills in.
 */
import { setTimeout } from 'node:timers/promises';

import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp } from './app';

/**
 * Milliseconds between the starts of the two taps; `test.each` runs a test once for each value.
 */
const pauses = [100, 200, 300];

/** A tired thumb: twice at one place, whatever has come there meanwhile. */
async function tapTwice(page: Page, target: Locator, ms: number) {
  // Once it stands still and takes touches again.
  await target.tap({ trial: true });
  // The point is worked out once, before the first tap, so the second hits the same place even if
  // the target has moved or gone.
  const box = (await target.boundingBox())!;
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  // A thumb doesn't wait until a busy phone has dealt with its first tap.
  await Promise.all([0, ms].map(pause => setTimeout(pause).then(() => page.touchscreen.tap(x, y))));
  // What the second tap would have opened or closed is on its way by then.
  await page.waitForTimeout(400);
}

test.each(pauses)('a child chosen with two taps, %i ms apart, is the child that was tapped', async ms => {
  const { page } = await openApp({ signedIn: true, stored: { phone: '{"thumb":"tired"}' } });
  const switcher = (child: string) => page.getByRole('button', { name: `${child}, ` });
  // The pairs form a ring: each round starts from the child that the one before has selected, and
  // the last returns to Ella.
  for (const [from, to] of [
    ['Ella', 'Linnea'],
    ['Linnea', 'Noah'],
    ['Noah', 'Ella'],
  ]) {
    await tapTwice(page, switcher(from), ms);
    const sheet = page.getByRole('dialog', { name: 'Children' });
    await tapTwice(page, sheet.getByRole('button', { name: `${to} Lindqvist`, exact: true }), ms);
    await sheet.waitFor({ state: 'detached' });
    await switcher(to).waitFor();
    // The second tap could have gone through the closing sheet to something on the page below.
    // `tapTwice` has already waited 400 ms, long enough for such a page to open.
    expect(await button(page, 'Settings').count(), 'no other page has opened').toBe(1);
  }
});

test.each(pauses)('an age and a milestone’s way back take two taps, %i ms apart, as one', async ms => {
  const { page } = await openApp({ signedIn: true, stored: { phone: '{"thumb":"tired"}' } });
  await page.getByRole('tab', { name: 'Milestones' }).click();
  await tapTwice(page, button(page, 'Plays happily next to other children'), ms);
  const milestone = page.getByRole('dialog', { name: 'Milestone' });
  await tapTwice(page, milestone.getByRole('button', { name: 'Back' }), ms);
  await milestone.waitFor({ state: 'detached' });
  // The second tap on Back lands on the list behind the dialog, where it could have opened another
  // milestone.
  expect(await page.getByRole('dialog').count()).toBe(0);

  await tapTwice(page, button(page, /^Age.*18-24 Months/), ms);
  await tapTwice(page, page.getByText('12-15 Months').last(), ms);
  await button(page, /^Age.*12-15 Months/).waitFor();
  // Finding no neighbouring age on the page shows that the list has closed and that the second tap
  // hasn't opened it again.
  expect(await page.getByText('9-12 Months').count()).toBe(0);
});

test('an impatient tap while a milestone is on its way answers nothing when it comes', async () => {
  const context = { viewport: { width: 412, height: 915 } };
  const { page, sent, control } = await openApp({ signedIn: true, stored: { phone: '{"thumb":"tired"}' }, context });
  await page.getByRole('tab', { name: 'Milestones' }).click();
  // The milestone comes a second late, so the dialog stands open for a while before its answers
  // appear under the thumb.
  control.answers.push({ operation: 'behaviourDetail', give: 'late', ms: 1000 });
  await button(page, 'Plays happily next to other children').click();
  const milestone = page.getByRole('dialog', { name: 'Milestone' });
  const answer = milestone.getByRole('radio', { name: 'Frequently' });
  // A locator looks only every half second, which is no impatient parent.
  await page.waitForFunction(() => document.querySelector('[role=dialog] [role=radio]'));
  // The tap follows as soon as a radio button exists, without the checks of a locator, which could
  // wait past the moment being tested.
  const box = (await answer.boundingBox())!;
  await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
  await page.waitForTimeout(400);
  // The 400 ms before this let a wrongly accepted tap show itself; without them both checks could
  // pass too early.
  expect(await answer.getAttribute('aria-checked')).toBe('false');
  expect(sent('addBehaviourResponse')).toEqual([]);
});

test.each(pauses)('choices that two taps have opened, %i ms apart, are still there, and one is made', async ms => {
  const { page } = await openApp({ signedIn: true, stored: { phone: '{"thumb":"tired"}' } });
  await page.getByRole('button', { name: 'Ella, ' }).click();
  await button(page, 'Add a new child').click();
  // The sheet must be gone before tapping by coordinates, or a tap could hit it instead of the
  // form.
  await page.getByRole('dialog', { name: 'Children' }).waitFor({ state: 'detached' });
  await tapTwice(page, button(page, 'Race/Ethnicity: not selected'), ms);
  const choices = page.getByRole('dialog', { name: 'Race/Ethnicity' });
  await tapTwice(page, choices.getByRole('button', { name: 'White' }), ms);
  await button(page, 'Race/Ethnicity: White').waitFor();
  // The first pair of taps must leave the choices open and the second must close them, with the
  // chosen value in the button's name.
  expect(await choices.count()).toBe(0);
});

test('two taps confirm the one milestone that was seen in a video, not the next one as well', async () => {
  const { page, sent } = await openApp({ signedIn: true, stored: { phone: '{"thumb":"tired"}' } });
  await page.getByRole('tab', { name: 'Smart Detection' }).click();
  await tapTwice(page, page.getByRole('radio', { name: 'Frequently' }).first(), 300);
  // Once the confirmed milestone leaves, the next can move up to the same point, where the second
  // tap would confirm it too.
  await page.getByText('Uses two toys together').waitFor({ state: 'detached' });
  expect(sent('addBehaviourResponse')).toHaveLength(1);
});

// Each row holds the word for the title, the button that leads to the bookmarks, the name of the
// bookmark button and the operation that changes it. The first lies behind two tabs; the other two
// have a Favorites button on their own page.
test.each([
  ['activity', 'View All: Bookmarks', /^Bookmark /, 'updateFavourite'],
  ['tip', 'Did You Know?', 'Remove bookmark', 'updateFavourite'],
  ['article', 'Articles', 'Remove bookmark', 'modifyFav'],
])('a bookmarked %s that two taps let go does not take the next one along', async (_, way, bookmark, change) => {
  const { page, sent } = await openApp({ signedIn: true, stored: { phone: '{"thumb":"tired"}' } });
  if (way.startsWith('View')) {
    await page.getByRole('tab', { name: 'Activities' }).click();
    await page.getByRole('tab', { name: 'Favorites' }).click();
  }
  await button(page, way).click();
  if (!way.startsWith('View')) await button(page, 'Favorites').click();
  // The tap point is measured next, so the list should have finished loading and not shift
  // afterwards.
  await page.waitForLoadState('networkidle');
  await tapTwice(page, button(page, bookmark).filter({ visible: true }).first(), 200);
  // When an entry leaves the list, the next may take its place under the second tap. Two requests
  // would mean that it lost its bookmark too.
  expect(sent(change)).toHaveLength(1);
});
