/*
 * Measures the rendered page rather than its content: distance from the system bars, overlap and
 * clipping on a narrow phone, and contrast of white text on pictures. Helpers run inside the
 * browser to fetch line positions, overflow and pixel values, and the tests compare those numbers.
 * They are declared below their first use, which works because the test bodies run after the whole
 * module has been evaluated.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp } from './app';

/**
 * In CSS pixels. What must stay clear has to lie between 40 and 844 - 48 = 796.
 */
const screen = { height: 844, statusBar: 40, systemBar: 48 };

test('what stands at an edge of the screen keeps clear of the system’s own bars', async () => {
  const { page } = await openApp({ signedIn: true });
  const browser = await page.context().newCDPSession(page);
  const insets = { top: screen.statusBar, bottom: screen.systemBar };
  // Makes the browser report these insets as the safe area; the reload then starts the app with
  // them in force.
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets });
  await page.reload();
  const expectClear = (what: Locator) =>
    expect
      .poll(async () => {
        // An element without a box counts as standing at 0, which fails the top check, so the poll
        // goes on until it is there and has come to rest.
        const { y, height } = (await what.boundingBox()) ?? { y: 0, height: 0 };
        return { top: y >= screen.statusBar, bottom: y + height <= screen.height - screen.systemBar };
      })
      .toEqual({ top: true, bottom: true });

  await button(page, /Choose a child/).click();
  await expectClear(button(page, 'View Archived'));
  await button(page, 'Close').click();

  await button(page, 'Journal').last().click();
  await expectClear(button(page, 'Back to the top'));
  await button(page, 'Open photo').first().click();
  await expectClear(page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true }));
});

test('on the smallest phone a long name pushes nothing off the screen or under a picture', async () => {
  const { page } = await openApp({
    signedIn: true,
    prepare: ({ children }) => (children[0].firstName = 'Maximilian-Alexander'),
    context: { viewport: { width: 320, height: 844 } },
  });

  await button(page, 'Caregivers').last().click();
  const circle = page.getByText('Care Circle');
  await circle.waitFor();
  const corners = page.getByRole('button', { name: /\(\d\)$/ });
  const words = await linesOf(circle);
  // The long name must wrap the title into two lines. They are compared one by one, because a box
  // around both would also cover empty space beside the shorter line.
  expect(words).toHaveLength(2);
  for (const corner of await corners.all()) {
    // Two rectangles overlap when they cross both horizontally and vertically. The comparisons are
    // strict, so merely touching edges are allowed.
    const { x, y, width, height } = (await corner.boundingBox())!;
    const covered = words.filter(
      line => line.right > x && line.left < x + width && line.bottom > y && line.top < y + height,
    );
    expect(covered, (await corner.getAttribute('aria-label'))!).toEqual([]);
  }
  await corners.first().click();
  const title = page.getByRole('heading', { name: 'Maximilian-Alexander’s Parents/Guardians' });
  await title.waitFor();
  expect(await isWhole(title)).toBe(true);

  await page.goto('/');
  await page.getByRole('tab', { name: 'Milestones' }).click();
  await page.getByRole('tab', { name: 'Journey' }).click();
  const milestones = page.getByRole('button', { name: /Typical at/ });
  await milestones.first().waitFor();
  const beyond = await milestones.locator('path, circle, text, [dir=auto]').evaluateAll(drawn =>
    drawn.flatMap(element => {
      const { left, right } = element.getBoundingClientRect();
      // A piece that crosses the left or right edge is returned with its markup and position, so a
      // failure shows which one it was.
      return left < 0 || right > window.innerWidth ? `${element.outerHTML}: ${left} to ${right}` : [];
    }),
  );
  expect(beyond).toEqual([]);
  for (const name of await milestones.locator('[dir=auto]').all()) expect(await isWhole(name)).toBe(true);
});

/** Where the lines of a text stand, also those that are cut off. */
const linesOf = (text: Locator) =>
  text.evaluate(element => {
    const range = document.createRange();
    range.selectNodeContents(element);
    // One rectangle per line. `toJSON` makes plain objects of them, since a DOMRect would lose its
    // values on the way out of the browser.
    return [...range.getClientRects()].filter(({ width }) => width > 0).map(line => line.toJSON() as DOMRect);
  });

/**
 * Text that is cut off has a scroll size larger than its visible size. Two pixels of extra height
 * are tolerated.
 */
const isWhole = (text: Locator) =>
  text.evaluate(
    ({ scrollWidth, clientWidth, scrollHeight, clientHeight }) =>
      scrollWidth <= clientWidth && scrollHeight <= clientHeight + 2,
  );

test('white words stand out from the whitest picture', async () => {
  const { page } = await openApp({ signedIn: true });
  const white = '<svg xmlns="http://www.w3.org/2000/svg"><rect width="100%" height="100%" fill="white"/></svg>';
  // The route has to be in place before the reload, so that the pictures requested then are the
  // white ones.
  await page.route('**/scenes/**', route => route.fulfill({ contentType: 'image/svg+xml', body: white }));
  await page.reload();
  const small = [page.getByText('Activity of the Day'), page.getByText(/^\d+ months \d+ days/).first()];
  const area = page.getByText(/^(Social \/ Emotional|Language|Cognitive|Movement)$/).first();
  await area.waitFor();
  await page.waitForLoadState('networkidle');
  // Hides the letters without moving them, so the screenshot shows only the ground on which they
  // stand.
  await page.addStyleTag({ content: '[dir=auto] { color: transparent !important; text-shadow: none !important }' });
  for (const words of [...small, area]) {
    const [clip] = await linesOf(words);
    const ground = await brightest(page, await page.screenshot({ clip }));
    // Guards against an empty success: a dark ground without the picture would pass the contrast
    // check too.
    expect(ground, 'the picture is there').toBeGreaterThan(0.1);
    // Contrast of white, whose luminance is 1, with the ground: (1 + 0.05) / (ground + 0.05). A
    // ratio of 4.5 allows a ground of up to about 0.183.
    expect(1.05 / (ground + 0.05)).toBeGreaterThanOrEqual(4.5);
  }
});

/** The relative luminance of a picture's brightest point. */
const brightest = (page: Page, png: Buffer) =>
  page.evaluate(async data => {
    const image = new Image();
    image.src = `data:image/png;base64,${data}`;
    await image.decode();
    const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
    canvas.drawImage(image, 0, 0);
    const { data: points } = canvas.getImageData(0, 0, image.width, image.height);
    // Turns an sRGB channel from 0 to 255 into linear light from 0 to 1. The divisor 3294.6 is 255
    // × 12.92, for the straight part of the curve near black.
    const light = (value: number) => (value / 255 <= 0.04045 ? value / 3294.6 : ((value / 255 + 0.055) / 1.055) ** 2.4);
    let most = 0;
    // Each point takes four values; the fourth, its opacity, is left out.
    for (let at = 0; at < points.length; at += 4) {
      const [red, green, blue] = Array.from(points.slice(at, at + 3), light);
      most = Math.max(most, 0.2126 * red + 0.7152 * green + 0.0722 * blue);
    }
    return most;
  }, png.toString('base64'));
