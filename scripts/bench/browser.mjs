import { chmodSync, existsSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';

import { findChromium, root } from '../tools.mjs';

/** A line as parents have it: 100 ms there and back, 10 Mbit/s. */
const line = { offline: false, latency: 100, downloadThroughput: 10e6 / 8, uploadThroughput: 10e6 / 8 };

/** The whole browser on two cores, as on a modest phone. Slowing only the page's main thread tells another story. */
export async function launch() {
  const executablePath = await findChromium();
  if (!existsSync('/usr/bin/taskset')) return chromium.launch({ executablePath });
  const onTwoCores = join(root, 'node_modules/.cache/chromium-on-two-cores');
  writeFileSync(onTwoCores, `#!/bin/sh\nexec taskset -c 0,1 '${executablePath}' "$@"\n`);
  chmodSync(onTwoCores, 0o755);
  return chromium.launch({ executablePath: onTwoCores });
}

/** A phone that has never seen the app, unless `stored` says what lies on it. */
export async function newPhone(browser, stored = {}) {
  const phone = await browser.newContext({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true });
  await phone.addInitScript(values => {
    if (!location.host || localStorage.length) return;
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value);
  }, stored);
  return phone;
}

/** Opens the app and waits until the text stands on the screen; gives the time and the scripts that it took. */
export async function open(phone, address, text) {
  const page = await phone.newPage();
  const session = await phone.newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', line);
  await page.addInitScript(awaited => {
    // Noted by the page itself: a question from outside would wait for what the page does next.
    const observer = new MutationObserver(() => {
      if (!document.body?.textContent.includes(awaited)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => (window.readyAt = performance.now())));
    });
    observer.observe(document, { childList: true, subtree: true, characterData: true });
  }, text);
  await page.goto(address, { waitUntil: 'commit' });
  const time = await page.waitForFunction(() => window.readyAt).then(handle => handle.jsonValue());
  const bytes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime < window.readyAt)
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
  );
  return { page, session, time, bytes };
}

export async function memory(session) {
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize;
}
