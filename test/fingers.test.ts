/*
 * Sends real touch sequences to the browser and checks how photos and sheets respond, then probes
 * whether small links react beyond their drawn size. Gestures go through one helper that moves any
 * number of fingers at the same time. Positions are therefore fixed screen coordinates and depend
 * on the size of the viewport.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp } from './app';

type Point = readonly [x: number, y: number];

/** Fingers on the screen, each led from one point to another. */
async function fingersOf(page: Page) {
  // Playwright's own touchscreen offers only taps, so the gestures are sent through the browser's
  // debugging protocol.
  const browser = await page.context().newCDPSession(page);
  const send = async (type: 'touchStart' | 'touchMove' | 'touchEnd', points: Point[]) => {
    // The index serves as the finger's id and stays the same from event to event, which makes the
    // points one continuous movement.
    await browser.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y], id) => ({ x, y, id })) });
    // About one frame, so that the page sees a movement with a duration and not one jump.
    await page.waitForTimeout(16);
  };
  return async (...ways: { from: Point; to: Point }[]) => {
    // The place of each finger after a part of its way: from [200, 400] to [260, 600], half the
    // way is [230, 500].
    const at = (part: number) =>
      ways.map(({ from, to }): Point => [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part]);
    await send('touchStart', at(0));
    for (let step = 1; step <= 10; step++) await send('touchMove', at(step / 10));
    // An empty list of points lifts all fingers together.
    await send('touchEnd', []);
  };
}

test('two fingers enlarge a photo, one moves it, and a swipe down closes it once it is small again', async () => {
  const { page } = await openApp({ signedIn: true });
  const lead = await fingersOf(page);
  await button(page, 'Journal').last().click();
  await button(page, 'Open photo').first().click();
  const photo = page.getByRole('dialog').getByRole('img', { name: 'Photo' });
  const box = async () => (await photo.boundingBox())!;
  await expect.poll(async () => (await box()).width).toBe(390);

  // The distance between the fingers grows from 30 to 150, a factor of five. From a width of 390
  // that leaves ample room above the 1000 expected.
  await lead({ from: [180, 400], to: [120, 400] }, { from: [210, 400], to: [270, 400] });
  await expect.poll(async () => (await box()).width).toBeGreaterThan(1000);
  const { x } = await box();
  await lead({ from: [200, 400], to: [260, 600] });
  await expect.poll(async () => Math.round((await box()).x - x)).toBe(60);

  // The fingers close from 350 to 40 apart, which would shrink the photo below its first size. It
  // has to stop at 390, and only then does the swipe down close it.
  await lead({ from: [20, 400], to: [170, 400] }, { from: [370, 400], to: [210, 400] });
  await expect.poll(async () => Math.round((await box()).width)).toBe(390);
  await lead({ from: [200, 400], to: [200, 540] });
  await photo.waitFor({ state: 'detached' });
});

test('a sheet is pulled down by its content, and not by a finger that scrolls back', async () => {
  // The low viewport makes the sheet's content taller than its space, so there is something to
  // scroll.
  const { page } = await openApp({ signedIn: true, context: { viewport: { width: 390, height: 300 } } });
  const lead = await fingersOf(page);
  await button(page, /Choose a child/).click();
  const last = button(page, 'View Archived');
  await last.scrollIntoViewIfNeeded();
  await expect(last.isVisible()).resolves.toBe(true);

  await lead({ from: [200, 120], to: [200, 290] });
  // Gives a sheet that closes by mistake the time to disappear before the check.
  await page.waitForTimeout(400);
  expect(await last.count()).toBe(1);
  await expect
    .poll(async () => {
      // Each pull first scrolls the content back. Once it stands at its top, the next pull takes
      // the sheet along and closes it.
      await lead({ from: [200, 120], to: [200, 290] });
      return last.count();
    })
    .toBe(0);
});

test('links drawn small take a whole finger', async () => {
  const { page } = await openApp({ signedIn: true });
  const expectRoom = async (link: Locator) => {
    await link.evaluate(element => element.scrollIntoView({ block: 'center' }));
    const missed = () =>
      link.evaluate(element => {
        const { x, y, width, height } = element.getBoundingClientRect();
        // Probes 21 pixels above and below the middle, so the link must react over a height of at
        // least 42. A point that hits nothing, or another element, counts as missed.
        const hit = (offset: number) => document.elementFromPoint(x + width / 2, y + height / 2 + offset);
        return [-21, 21].filter(offset => !element.contains(hit(offset)));
      });
    await expect.poll(missed).toEqual([]);
  };

  await expectRoom(button(page, 'Dismiss: Our clinical team'));
  await page.getByRole('tab', { name: 'Milestones' }).click();
  await expectRoom(button(page, /Overdue$/));
  await expectRoom(button(page, 'Processing: 1 video'));
  await page.getByRole('tab', { name: 'Home' }).click();
  await button(page, 'Did You Know?').last().click();
  await button(page, 'Nutrition').click();
  await expectRoom(button(page, 'Read more >>').first());
});
