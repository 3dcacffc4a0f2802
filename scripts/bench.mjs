import { spawn } from 'node:child_process';
import { mkdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';

import { measureJournal } from './journalBench.mjs';
import {
  bin,
  buildForBrowser,
  exportFor,
  filesBelow,
  findChromium,
  generate,
  install,
  once,
  root,
  run,
} from './tools.mjs';

const RUNS = 5;
const SLOWDOWN = 4;
const emptyPage = join(root, 'node_modules/.cache/empty-page');

/** The least that the same framework can show, as the measure for what the app adds. */
async function buildEmptyPage() {
  rmSync(emptyPage, { recursive: true, force: true });
  mkdirSync(emptyPage, { recursive: true });
  const files = {
    'package.json': JSON.stringify({ name: 'empty-page', version: '1.0.0', main: 'index.js' }),
    'app.json': JSON.stringify({ expo: { name: 'Empty', slug: 'empty', web: { bundler: 'metro', output: 'single' } } }),
    'babel.config.js': `module.exports = { presets: ['babel-preset-expo'] };`,
    'metro.config.js': `
      const config = require('expo/metro-config').getDefaultConfig(__dirname);
      config.watchFolders = [${JSON.stringify(root)}];
      module.exports = config;`,
    'index.js': `
      import { registerRootComponent } from 'expo';
      import { createElement } from 'react';
      import { Text } from 'react-native';
      registerRootComponent(() => createElement(Text, null, 'Ready'));`,
  };
  for (const [name, text] of Object.entries(files)) writeFileSync(join(emptyPage, name), text);
  await run(join(root, bin('expo')), ['export', '--platform', 'web', '--output-dir', 'dist'], {
    quiet: true,
    cwd: emptyPage,
  });
}

/** A phone with a slow processor that opens the page for the first time. */
async function open(browser, address, text, stored = {}) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript(
    ([values, awaited]) => {
      for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value);
      // Noted by the page itself: a question from outside would wait for what the page does next.
      const observer = new MutationObserver(() => {
        if (!document.body?.textContent.includes(awaited)) return;
        observer.disconnect();
        requestAnimationFrame(() => setTimeout(() => (window.readyAt = performance.now())));
      });
      observer.observe(document, { childList: true, subtree: true, characterData: true });
    },
    [stored, text],
  );
  await page.goto(address, { waitUntil: 'commit' });
  const time = await page.waitForFunction(() => window.readyAt).then(handle => handle.jsonValue());
  const bytes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ initiatorType, startTime }) => initiatorType === 'script' && startTime < window.readyAt)
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
  );
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return { page, session, context, figures: { time, bytes, memory: usedSize } };
}

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** Scrolls with the browser's own gesture and counts the frames that the page came too late for. */
async function scroll({ page, session }, distance) {
  await page.evaluate(() => {
    const frames = { shown: 0, dropped: 0 };
    window.frames = frames;
    const count = last => now => {
      frames.shown++;
      frames.dropped += Math.max(Math.round(((now - last) * 60) / 1000) - 1, 0);
      if (window.frames === frames) requestAnimationFrame(count(now));
    };
    requestAnimationFrame(now => requestAnimationFrame(count(now)));
  });
  const gesture = { x: 195, y: 500, yDistance: -distance, speed: 8000, gestureSourceType: 'mouse' };
  await session.send('Input.synthesizeScrollGesture', gesture);
  return page.evaluate(() => {
    const { frames } = window;
    window.frames = null;
    return frames;
  });
}

/** The journey of 300 milestones: how soon it stands, and whether it follows the hand from end to end. */
async function measureJourney(browser, address, stored) {
  const { page, session, context } = await open(browser, address, 'Milestones', stored);
  await page.getByRole('tab', { name: 'Milestones' }).click();
  await page.getByRole('radio').first().waitFor();
  const time = await page.getByRole('tab', { name: 'Journey' }).evaluate(
    tab =>
      new Promise(resolve => {
        const start = performance.now();
        const observer = new MutationObserver(() => {
          if (!document.querySelector('[aria-label*="Typical at"]')) return;
          observer.disconnect();
          requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
        });
        observer.observe(document.body, { childList: true, subtree: true });
        tab.click();
      }),
  );
  const end = 300 * 355;
  await scroll({ page, session }, -end);
  const down = await scroll({ page, session }, end);
  const back = await scroll({ page, session }, -end);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await context.close();
  return { time, shown: down.shown + back.shown, dropped: down.dropped + back.dropped, memory: usedSize };
}

async function measure(browser, address, text, stored) {
  const all = [];
  for (let index = 0; index < RUNS; index++) {
    const { context, figures } = await open(browser, address, text, stored);
    all.push(figures);
    await context.close();
  }
  return Object.fromEntries(['time', 'bytes', 'memory'].map(key => [key, median(all.map(figures => figures[key]))]));
}

const sizeOf = path => filesBelow(path).reduce((sum, file) => sum + statSync(file).size, 0);

const kilobytes = bytes => `${Math.round(bytes / 1024)} KB`;

function show(name, figures, empty) {
  const ratio = key => (figures === empty ? '' : ` (${(figures[key] / empty[key]).toFixed(2)})`);
  console.log(
    [
      name.padEnd(12),
      `${Math.round(figures.time)} ms${ratio('time')}`.padEnd(18),
      `${kilobytes(figures.bytes)} script${ratio('bytes')}`.padEnd(26),
      `${kilobytes(figures.memory)} memory${ratio('memory')}`,
    ].join(''),
  );
}

await install();
await generate();
await Promise.all([buildForBrowser(), once('empty-page', ['package-lock.json', 'scripts/bench.mjs'], buildEmptyPage)]);
const browser = await chromium.launch({ executablePath: await findChromium() });

/** Both pages come from the same kind of server, so that only what they bring differs. */
const serve = (port, env = {}) => {
  const child = spawn(bin('tsx'), ['backend/main.ts'], {
    env: { ...process.env, ...env, PORT: port },
    stdio: 'ignore',
  });
  return { address: `http://localhost:${port}`, stop: () => child.kill() };
};
const empty = serve('4198', { DIST: join(emptyPage, 'dist') });
const backend = serve('4199');
const { address } = backend;

const post = (path, body) =>
  fetch(address + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }).then(answer => answer.json());

/** A family whose journey has 300 rows; answers the token of its first account. */
async function startFamily() {
  for (let tries = 0; ; tries++) {
    try {
      const { accounts } = await post('/control/start', { family: 'many' });
      const query = 'mutation ($input: LoginInput!) { login(input: $input) { token } }';
      const input = { username: accounts[0].email, password: accounts[0].password, isMobile: true };
      return (await post('/graphql', { query, variables: { input } })).data.login.token;
    } catch (error) {
      if (tries === 50) throw error;
      await new Promise(done => setTimeout(done, 200));
    }
  }
}

const token = await startFamily();

console.log(
  `\nProcessor slowed ${SLOWDOWN} times, nothing cached, median of ${RUNS}; in brackets the ratio to the empty page.\n`,
);
const least = await measure(browser, empty.address, 'Ready');
show('empty page', least, least);
show('signed out', await measure(browser, address, 'Log In'), least);
const stored = { authToken: JSON.stringify(token) };
show('signed in', await measure(browser, address, 'Milestones', stored), least);

const journey = await measureJourney(browser, address, stored);
console.log(
  `\nJourney of 300 milestones: ${Math.round(journey.time)} ms to open; ${journey.dropped} of ${journey.shown} frames dropped from end to end and back; ${kilobytes(journey.memory)} memory after it`,
);

// Her fourth tab is the journal.
const { children } = await fetch(`${address}/control/state`).then(answer => answer.json());
const oldest = JSON.stringify(children.find(({ firstName }) => firstName === 'Linnea'));
const opened = await open(browser, address, 'Milestones', { ...stored, child: oldest });
const journal = await measureJournal(opened);
await opened.context.close();
const { atFirst, before, after } = journal.memory;
console.log(
  `\nJournal of 500 entries: ${journal.dropped} of ${journal.shown} frames dropped from end to end and back, ${journal.late} with a part that came a frame later; ${kilobytes(atFirst)} memory with the first page, ${kilobytes(before)} with all, ${kilobytes(after)} after scrolling`,
);

await browser.close();
empty.stop();
backend.stop();

const android = 'node_modules/.cache/bundle-android';
await exportFor('android', android);
console.log(
  `\nAndroid bundle ${kilobytes(sizeOf(join(android, '_expo')))}, its files ${kilobytes(sizeOf(join(android, 'assets')))}`,
);
rmSync(android, { recursive: true, force: true });
