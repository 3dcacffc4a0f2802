import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp } from './app';

const screen = { height: 844, statusBar: 40, systemBar: 48 };

test('what stands at an edge of the screen keeps clear of the system’s own bars', async () => {
  const { page } = await openApp({ signedIn: true });
  const browser = await page.context().newCDPSession(page);
  const insets = { top: screen.statusBar, bottom: screen.systemBar };
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets });
  await page.reload();
  const expectClear = (what: Locator) =>
    expect
      .poll(async () => {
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
