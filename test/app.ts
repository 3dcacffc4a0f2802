import { existsSync } from 'node:fs';
import { chromium, type Browser, type BrowserContextOptions, type Page } from 'playwright-core';
import { afterAll, afterEach, expect } from 'vitest';

import type { State } from '../backend/records/state';
import { startBackend, type RunningBackend, type StartOptions } from '../backend/server';
import { receivedAs, release, type Control, type Received } from '../backend/server/plans';
import { logIn } from './logIn';

type Options = {
  family?: StartOptions['family'];
  /** What else has happened before the app is opened. */
  prepare?: (state: State) => void;
  /** Opens signed in as the family's first account, with the token already on the phone. */
  signedIn?: boolean;
  /** What lies on the phone before the app is first opened. */
  stored?: Record<string, string>;
  context?: BrowserContextOptions;
  /** The app as a build with EXPO_PUBLIC_CLASSIC shows it. */
  isClassic?: boolean;
};

export type RunningApp = {
  page: Page;
  backend: RunningBackend;
  /** What the backend has received, and how it answers. */
  control: Control;
  /** The requests that went by this name: that of an operation, of a field of it, of a file or of a vendor service. */
  sent: (name: string) => Received[];
  /** By the control in the top bar. */
  selectChild: (name: string) => Promise<void>;
  /** All answers planned as "late" have been asked for, leave now, and the page has had the time to show them. */
  letLateAnswersCome: () => Promise<void>;
  close: () => Promise<void>;
};

const paths = [process.env.CHROMIUM, '/usr/bin/chromium', '/usr/bin/chromium-browser', '/usr/bin/google-chrome'];
let browser: Browser | undefined;
const running: RunningApp[] = [];

/** The button with exactly this name. */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** The browser's own back button, pressed as often as `times` says before the page can answer. */
export const pressBack = (page: Page, times = 1) =>
  page.evaluate(count => {
    for (let press = 0; press < count; press++) window.history.back();
  }, times);

/** What the console may say without the app being at fault. */
const expected = /Failed to load resource|net::ERR|Blocked script execution/;

/** A backend of its own and the app at phone size; both end with the test. */
export async function openApp({
  family,
  prepare,
  signedIn,
  stored = {},
  context,
  isClassic,
}: Options = {}): Promise<RunningApp> {
  browser ??= await chromium.launch({ executablePath: paths.find(path => path && existsSync(path)) });
  const backend = await startBackend({ port: 0, family });
  prepare?.(backend.backend.state);
  const own = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    baseURL: backend.address,
    ...context,
  });
  own.setDefaultTimeout(15_000);
  const page = await own.newPage();
  const complaints: string[] = [];
  page.on('pageerror', error => complaints.push(error.stack ?? String(error)));
  page.on('console', message => {
    if (['error', 'warning'].includes(message.type()) && !expected.test(message.text()))
      complaints.push(message.text());
  });

  const start = { phone: '{"thumb":"calm"}', ...stored };
  if (signedIn) {
    const authToken = JSON.stringify(await logIn(backend));
    Object.assign(start, { authToken, owner: backend.backend.state.sessions.at(-1)!.userId });
  }
  await page.addInitScript(values => {
    // The empty page before the app has no storage.
    if (!location.host || sessionStorage.getItem('isOpened')) return;
    sessionStorage.setItem('isOpened', 'true');
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value);
  }, start);
  if (isClassic) await showClassic(page);
  await page.goto('/');

  const { control } = backend.backend;
  const app: RunningApp = {
    page,
    backend,
    control,
    sent: name => receivedAs(control, name),
    selectChild: async name => {
      await button(page, /Choose a child$/).click();
      await button(page, `${name} Lindqvist`).click();
      await button(page, new RegExp(`^${name}.* Choose a child$`)).waitFor();
    },
    letLateAnswersCome: async () => {
      await expect.poll(() => control.answers.filter(({ give }) => give === 'late')).toEqual([]);
      release(control);
      await page.waitForTimeout(500);
    },
    close: async () => {
      await own.close();
      await backend.stop();
      expect(complaints, 'what the console said').toEqual([]);
    },
  };
  running.push(app);
  return app;
}

/** The flag is one value in the script: turning it there spares a second build. */
async function showClassic(page: Page) {
  await page.route(/__common-.*\.js/, async route => {
    const response = await route.fetch();
    const script = await response.text();
    await route.fulfill({ response, body: script.replace('shouldShowNewUI:!0', 'shouldShowNewUI:!1') });
  });
}

afterEach(async () => {
  for (const app of running.splice(0)) await app.close();
});

afterAll(async () => {
  await browser?.close();
  browser = undefined;
});
