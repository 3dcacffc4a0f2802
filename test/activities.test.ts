/*
 * Drives the activity library in a browser: its filters and ages, videos, bookmarks and the ways
 * from one activity to another. Each test starts with openLibrary, which brings up an app and a
 * backend of its own. Refusals and late answers are planned before the press that asks for them.
 * The outcome is then read from the page, from the requests received or from the backend's state.
 */
import { fileURLToPath } from 'node:url';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp } from './app';

const clip = fileURLToPath(new URL('../backend/content/clips/teddy-kicks-ball.mp4', import.meta.url));

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const alert = (page: Page) => page.getByRole('alertdialog');
const videos = (page: Page) => page.getByRole('button', { name: /^Play video/ });

async function openLibrary() {
  const app = await openApp({ signedIn: true });
  await app.page.getByRole('tab', { name: 'Activities' }).click();
  await heading(app.page, 'Activity of the day').waitFor();
  // The heading alone is not enough: the list has to be there before a test presses a filter.
  await button(app.page, 'Who is in the mirror?').waitFor();
  // The spread copies references, so pushing to `answers` or `uploads` reaches the backend's own
  // lists. `state` is a function so that each call reads the state of that moment.
  return { ...app, ...app.control, state: () => app.backend.backend.state };
}

async function openActivity(page: Page, name: string) {
  // The name can stand on the page more than once, and a click on several matches would be
  // refused, so the last one is taken.
  await button(page, name).last().click();
  await button(page, 'We did it').waitFor();
}

async function pickVideos(page: Page, names: readonly string[]) {
  const { readFileSync } = await import('node:fs');
  // The wait begins before the presses and is awaited after them; begun later, it could miss the
  // chooser.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload Videos').click();
  await button(page, 'Camera Roll').click();
  // Every file gets the bytes of the same clip, so only the names tell them apart.
  await (await chooser).setFiles(names.map(name => ({ name, mimeType: 'video/mp4', buffer: readFileSync(clip) })));
}

test('the library shows what the last filter gives, and says when it could not be loaded', async () => {
  const { page, answers, letLateAnswersCome } = await openLibrary();
  // Holds back the answer to "Weekly", so that the one to "Language" overtakes it.
  answers.push({ operation: 'categoryActivity', give: 'late' });
  await button(page, 'Weekly').click();
  // The page waits for a while, then it is the parent's again.
  await button(page, 'Language').click({ timeout: 10_000 });
  await button(page, 'Who is in the mirror?').waitFor({ state: 'detached' });
  await button(page, 'Naming walk').waitFor();
  // Now the older answer comes in last, and it must not replace the list of the newer filter.
  await letLateAnswersCome();
  expect(await button(page, 'Tower and tumble').count()).toBe(0);

  // The plan serves one request only, so "Try again" gets a real answer.
  answers.push({ operation: 'categoryActivity', give: 'errors', messages: ['Not now.'] });
  await button(page, 'Bathtime').click();
  await button(page, 'Try again').click();
  await button(page, 'The bathtub café').waitFor();
});

test('another age begins at its top with all activities, and who comes back gets those of the child’s own', async () => {
  const { page, sent } = await openLibrary();
  await button(page, 'Weekly').click();
  await page.getByRole('contentinfo').or(page.getByText('Disclaimer:')).last().scrollIntoViewIfNeeded();
  // Above the window's upper edge the heading's top is negative, which is how the test knows that
  // the page is scrolled down.
  const isInSight = () => heading(page, 'Activity of the day').evaluate(one => one.getBoundingClientRect().top > 0);
  expect(await isInSight()).toBe(false);

  await button(page, /^Age/).click();
  await button(page, '1-2 Months').click();
  await button(page, 'Busy hands').waitFor();
  // Polled, because the page may still be on its way to the top when the new list is there.
  await expect.poll(isInSight).toBe(true);
  expect(await button(page, 'All').getAttribute('aria-pressed')).toBe('true');

  // Counted first, so that only requests made after this point are compared: coming back must ask
  // once, not twice.
  const before = sent('ActivityAPIsGetAllCatActivitiesQuery').length;
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Activities' }).click();
  await button(page, 'Who is in the mirror?').waitFor();
  expect(sent('ActivityAPIsGetAllCatActivitiesQuery').slice(before)).toHaveLength(1);
});

test('the filters say how many activities they leave, and can be taken away one by one', async () => {
  const { page, sent } = await openLibrary();
  await button(page, 'Filters').click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Cognitive' }).click();
  // One step to the left sets the upper limit to 55, which the count query and the pill "0-55 min"
  // both have to show.
  await page.getByRole('slider', { name: 'Longest' }).press('ArrowLeft');
  await expect
    .poll(() => sent('ActivityAPIsGetFilterCatActCountQuery').at(-1)?.variables)
    .toMatchObject({ category: 4, durationMax: 55 });
  const show = sheet.getByRole('button', { name: /^Show \d+ results$/ });
  // "Show 12 results" gives 12. The list that opens must then hold as many bookmark buttons, one
  // for each activity.
  const count = Number(/\d+/.exec((await show.textContent())!));
  await show.click();

  await button(page, 'Remove 0-55 min').waitFor();
  const answered = page.getByRole('button', { name: /^Bookmark/ });
  await expect.poll(() => answered.count()).toBe(count);
  await button(page, 'Remove 0-55 min').click();
  await button(page, 'Remove Cognitive').click();
  // With the last filter gone, the unfiltered library is back.
  await heading(page, 'Activity of the day').waitFor();
});

test('"We did it" with two videos: the one that did not arrive waits and is sent again', async () => {
  const { page, uploads, sent, state } = await openLibrary();
  await openActivity(page, 'Naming walk');
  await pickVideos(page, ['walk.mp4', 'tree.mp4']);
  await expect.poll(() => videos(page).count()).toBe(2);
  // Only this file is refused; walk.mp4 arrives as usual.
  uploads.push({ file: 'tree.mp4', give: 'refuse', status: 403 });

  // The double press must record the activity once. The list expected below has exactly two
  // requests: one with both videos, then one with the rating.
  await button(page, 'We did it').dblclick();
  await alert(page).getByText('Upload failed for some file.').waitFor();
  await button(page, 'OK').click();
  await button(page, 'Perfect').click();
  await button(page, 'Done').waitFor();
  await expect
    .poll(() => sent('developmentalActivityDone').map(({ variables }) => variables))
    .toMatchObject([{ input: { fileUploadData: [{ kind: 2 }, { kind: 2 }] } }, { input: { feedback: 1 } }]);

  await button(page, 'Back').click();
  await heading(page, 'Activity of the day').waitFor();
  await button(page, 'Language').click();
  await button(page, 'Naming walk').last().click();
  // The second video is the one refused above. It must still be offered after the activity was
  // left and opened again.
  await button(page, 'Try again: video 2').click();
  await button(page, 'Try again: video 2').waitFor({ state: 'detached' });
  const known = state().activityTries.find(({ activityId }) => activityId.endsWith('naming-walk'))!;
  // Filters anew at each poll, since the upload is confirmed some time after the press.
  const stored = () => state().uploads.filter(({ ownerId, isConfirmed }) => ownerId === known.id && isConfirmed);
  await expect.poll(() => stored().length).toBe(2);
  expect(known).toMatchObject({ isDone: true, rating: 1 });
  expect(await videos(page).count()).toBe(2);
});

test('a refused "We did it" can be pressed again, and a refused deletion brings the video back', async () => {
  const { page, answers } = await openLibrary();
  await openActivity(page, 'Naming walk');
  await pickVideos(page, ['walk.mp4']);
  answers.push({ operation: 'developmentalActivityDone', give: 'errors', messages: ['Not now.'] });
  await button(page, 'We did it').click();
  await alert(page).getByText('Not now.').waitFor();
  await button(page, 'OK').click();
  await button(page, 'Close').click();
  // The same press again, this time without a planned refusal, must get through with the video
  // still chosen.
  await button(page, 'We did it').click();
  await button(page, 'Close').click();
  await button(page, 'Done').waitFor();
  // The upload has to be finished first, so that the deletion concerns a video that has arrived.
  await page.getByText('Sending…').waitFor({ state: 'detached' });

  answers.push({ operation: 'deleteActivitiesMultimedia', give: 'errors', messages: ['Not now.'] });
  await button(page, 'Delete video 1').click();
  await button(page, 'Yes').click();
  await alert(page).getByText('Not now.').waitFor();
  await button(page, 'OK').click();
  // The refused deletion must leave the video in its place.
  expect(await videos(page).count()).toBe(1);
});

test('from one activity to another there is a way back, and a P.R.O.E. pill ends in the filtered library', async () => {
  const { page } = await openLibrary();
  await openActivity(page, 'Naming walk');
  await button(page, 'Says about fifty words').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Picture talk' }).click();
  await heading(page, 'Picture talk').waitFor();
  await button(page, 'Back').last().click();
  await heading(page, 'Naming walk').waitFor();

  // The pill has to do two things: set the filter, seen by its "Remove" button, and close the
  // activity.
  await button(page, 'Play').last().click();
  await button(page, 'Remove Play').waitFor();
  await heading(page, 'Naming walk').waitFor({ state: 'detached' });
});

test('a bookmark shows everywhere at once, leaves the favorites slowly, and the last one leads to the library', async () => {
  const { page, answers, state } = await openLibrary();
  const [{ contentIds }] = state().favourites;
  // Keeps one favorite only, so that taking it away later empties the page.
  contentIds.splice(1);
  answers.push({ operation: 'updateFavourite', give: 'errors', messages: ['Not now.'] });
  const mirror = button(page, 'Bookmark Who is in the mirror?');
  await mirror.click();
  await alert(page).getByText('Not now.').waitFor();
  await button(page, 'OK').click();
  // The refusal has to undo the mark.
  expect(await mirror.getAttribute('aria-pressed')).toBe('false');

  await page.getByRole('tab', { name: 'Favorites' }).click();
  const kept = button(page, 'Bookmark Naming walk').last();
  await kept.click();
  // The first press takes the bookmark away, the second gives it back. The wait of 3.5 seconds
  // then shows that no removal from the first press is still carried out.
  await kept.click();
  await page.waitForTimeout(3500);
  expect(await kept.getAttribute('aria-pressed')).toBe('true');

  // A single press this time: the favorite goes, and the empty page offers the areas instead.
  await kept.click();
  await page.getByText('No favorites yet').waitFor();
  await button(page, 'Movement').last().click();
  await button(page, 'Tower and tumble').waitFor({ state: 'detached' });
  // The area chosen on the empty page must arrive in the library as its pressed filter.
  await expect.poll(() => button(page, 'Movement').first().getAttribute('aria-pressed')).toBe('true');
});
