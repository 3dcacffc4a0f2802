/*
 * Plays a user's way through the Smart Detection tab in a Playwright page, while the test scripts
 * how the backend behaves. Each test starts with `openResults`, which signs in and opens the tab.
 * What is pushed to `uploads` or `answers` has to be there before the press that sends the request
 * it is meant for. Outcomes are read from the page and, for uploads, also from what `control` has
 * recorded as received.
 */
import { copyFileSync, mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp, type RunningApp } from './app';

const clip = fileURLToPath(new URL('../backend/content/clips/teddy-kicks-ball.mp4', import.meta.url));
const folder = mkdtempSync(join(tmpdir(), 'videos-'));
/** Copies of one clip that the object store can tell apart. */
const videos = ['one', 'two', 'three', 'four', 'five'].map(name => {
  const path = join(folder, `${name}.mp4`);
  copyFileSync(clip, path);
  return path;
});

const alert = (page: Page) => page.getByRole('alertdialog');
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });
const submit = (page: Page) => button(page, 'Submit for Smart Detection');

/**
 * `options` is spread after `signedIn`, so a caller can override it. The members of `control` are
 * laid over those of the app, which lets tests take `uploads` or `answers` straight from the
 * result, while `uploaded` and `isReported` still find `control` itself.
 */
async function openResults(options?: Parameters<typeof openApp>[0]) {
  const app = await openApp({ signedIn: true, ...options });
  await tab(app.page, /^Smart Detection/).click();
  return { ...app, ...app.control };
}

async function pick(page: Page, files: string[]) {
  // Waited for only after the clicks: the listener has to exist before "Camera Roll" is pressed,
  // or the event could pass unheard.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add video').click();
  await button(page, 'Camera Roll').click();
  await (await chooser).setFiles(files);
}

/**
 * Takes the alerts one by one, as each must be confirmed before the next is looked for. With fewer
 * than `count` alerts, the wait for the missing one times out and the test fails.
 */
async function dismissAlerts(page: Page, title: string, count: number) {
  for (let told = 0; told < count; told++) {
    await alert(page).getByText(title).waitFor();
    await button(page, 'OK').click();
  }
}

/**
 * Names in the order received, repeats included, so a file sent twice shows up twice.
 */
const uploaded = ({ control }: Pick<RunningApp, 'control'>) =>
  control.received.filter(({ kind }) => kind === 'upload').map(({ name }) => name);
/** What the operator hears of a success. */
const isReported = ({ control }: Pick<RunningApp, 'control'>) =>
  control.received.some(({ body }) => JSON.stringify(body)?.includes('video submitted'));

test('of five videos, those that a lost connection has held up are sent again, and only those', async () => {
  const app = await openResults();
  const { page, uploads } = app;
  await button(page, 'Add more videos for Smart Detection').click();
  await pick(page, videos);
  // Holding back the second file leaves 2.5 seconds to close the form, change tabs and cut the
  // connection while later files are still to go.
  uploads.push({ file: 'two.mp4', give: 'late', ms: 2500 });
  await submit(page).click();
  // Without `exact`, any text containing "sent" in either case would match.
  await page.getByText('Sent', { exact: true }).waitFor();
  expect(await button(page, 'Add video').count(), 'nothing can be added meanwhile').toBe(0);

  await button(page, 'Close').click();
  await tab(page, 'Home').click();
  await page.context().setOffline(true);
  // Listens before the alerts are dismissed, since the confirmation may fail as soon as the last
  // one closes. Awaiting it before going online again ensures that this attempt really failed
  // offline.
  const confirming = page.waitForEvent('requestfailed', request => !!request.postData()?.includes('UploadSuccess'));
  await dismissAlerts(page, 'Upload failed for some file.', 3);
  await confirming;
  await page.context().setOffline(false);

  await tab(page, /^Smart Detection/).click();
  await button(page, /^3 videos aren’t sent yet/).click();
  // Marks where the second round begins: of five files, `one` and `two` count as arrived, so the
  // slice from here must hold just the other three.
  const before = uploaded(app).length;
  await submit(page).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(uploaded(app).slice(before)).toEqual(['three.mp4', 'four.mp4', 'five.mp4']);
  expect(isReported(app)).toBe(true);
  // The last confirmation covers both rounds: two files from the first and three from the second.
  expect(app.sent('multipleFileUploadSuccess').at(-1)?.variables).toMatchObject({ input: { files: { length: 5 } } });
  // The pattern also fits "Add more videos for Smart Detection", so a leftover button about unsent
  // videos would make the count two.
  expect(await button(page, /videos/).count()).toBe(1);
});

test('without any video that arrives, the form stays open with its picks, and can be sent or closed', async () => {
  const app = await openResults();
  const { page, uploads } = app;
  await button(page, 'Add more videos for Smart Detection').click();
  await pick(page, videos.slice(0, 1));
  await page.context().setOffline(true);
  await submit(page).click();
  await dismissAlerts(page, 'Error', 1);
  await page.context().setOffline(false);
  // The second failure differs from the first: the connection is back, but the upload is refused,
  // and the alert has another title.
  uploads.push({ give: 'refuse' });
  await submit(page).click();
  await dismissAlerts(page, 'Upload failed for some file.', 1);

  await submit(page).waitFor();
  expect(await button(page, 'Remove video 1').count()).toBe(1);
  expect(isReported(app)).toBe(false);
  await button(page, 'Close').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

test('a sent video is in processing, then brings milestones; what is said of them stands in the checklist', async () => {
  const app = await openResults();
  const { page, answers, backend } = app;
  const milestone = 'Uses two toys together, like putting food on a toy plate';
  await page.getByText(milestone).waitFor();

  answers.push({ operation: 'addBehaviourResponse', give: 'errors', messages: ['Not now.'] });
  const frequently = page.getByRole('radio', { name: 'Frequently' }).first();
  await frequently.click();
  await dismissAlerts(page, 'Not now.', 1);
  // The refused answer must not stay selected; the second click then goes through and the
  // milestone leaves the list.
  expect(await frequently.getAttribute('aria-checked')).toBe('false');
  await frequently.click();
  await page.getByText(milestone).waitFor({ state: 'detached' });

  answers.push({ operation: 'milestonesForChildChecklistpage', give: 'late', ms: 1000 });
  await tab(page, 'Milestones').click();
  await page.getByText('5/11').waitFor();
  await page.getByText('Processing: 1 video').waitFor();
  // Sent from the test itself, not the page, and only once the processing text has been seen.
  await fetch(`${backend.address}/control/detect`, { method: 'POST', body: '{}' });
  await tab(page, /^Smart Detection/).click();
  await tab(page, 'All Detections').click();
  await page.getByText('Notices when someone is hurt or sad').last().waitFor();
});

test('what comes late for one child stays out of the next one’s results', async () => {
  const { page, answers, selectChild, letLateAnswersCome } = await openResults();
  await page.getByText(/^19 Month Highlight Reel/).waitFor();
  await tab(page, 'Past Reels').click();
  await page.getByText('18 Months |').waitFor();
  // Queued before Results is opened, so that the first child's requests take them and are still
  // pending when Noah is selected.
  for (const operation of ['getHighlightReel', 'getMilestoneVideos', 'superAnnotateVideoCount'])
    answers.push({ operation, give: 'late' });
  await tab(page, /^Results/).click();
  await selectChild('Noah');
  await page.getByText('2 Videos uploaded | Processing complete - no milestones detected').waitFor();
  // `count()` doesn't wait, so the zeros below prove something only after the held answers have
  // arrived.
  await letLateAnswersCome();
  expect(await page.getByText(/^19 Month Highlight Reel/).count()).toBe(0);
  expect(await tab(page, 'Smart Detection, results to review').count()).toBe(0);
});
