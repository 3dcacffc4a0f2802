/*
 * Tests the page of a single milestone: its date, answer, note and videos, and what arrives at the
 * backend from each. The helpers lead from the sign-in to the list and on to the page, and the
 * tests compare what is shown there with the backend's own records. Saving goes on after the page
 * is left, so those records are polled where nothing on the page tells that a save is done. Delays
 * and refusals are queued before the action they are meant for.
 */
import { fileURLToPath } from 'node:url';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp, type RunningApp } from './app';

const clip = fileURLToPath(new URL('../backend/content/clips/teddy-kicks-ball.mp4', import.meta.url));
/** Ella does it sometimes, Linnea has long done it. */
const words = 'Puts two words together, like "more milk"';
/**
 * Belongs to the words above; the backend's answers carry this id and not the text.
 */
const milestoneId = 'two-words-together';

const alert = (page: Page) => page.getByRole('alertdialog');
const note = (page: Page) => page.getByRole('textbox', { name: 'Leave a note' });

async function openChecklist(options?: Parameters<typeof openApp>[0]) {
  const app = await openApp({ signedIn: true, ...options });
  await app.page.getByRole('tab', { name: 'Milestones' }).click();
  return { ...app, ...app.control };
}

/**
 * Starts from the list, where the button with the words is. The note field is the sign that the
 * page has loaded.
 */
async function openMilestone(page: Page) {
  await button(page, words).click();
  await note(page).waitFor();
}

async function pickVideo(page: Page) {
  // The wait begins before the clicks and is awaited after them; begun later, it could miss the
  // event.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('dialog').getByRole('button', { name: 'Upload Video', exact: true }).click();
  await button(page, 'Camera Roll').click();
  await (await chooser).setFiles(clip);
}

/**
 * Gives the record itself and not a copy, so a test can also write to it to play somebody else who
 * changes the note. A child that doesn't exist makes it throw.
 */
function answerOf({ backend: { backend } }: Pick<RunningApp, 'backend'>, firstName: string) {
  const { children, milestoneAnswers } = backend.state;
  const childId = children.find(child => child.firstName === firstName)!.id;
  return milestoneAnswers.find(one => one.childId === childId && one.milestoneId === milestoneId)!;
}

/** What the service has recorded of the milestone. */
function recorded(app: Pick<RunningApp, 'backend'>, firstName: string) {
  const answer = answerOf(app, firstName);
  const { uploads } = app.backend.backend.state;
  // Videos hang on the id of the answer, which ties them to one child and one milestone. An upload
  // that was begun but not confirmed doesn't count.
  const videos = uploads.filter(({ ownerId, isConfirmed }) => ownerId === answer.id && isConfirmed).length;
  return { status: answer.status, day: answer.checkedDate, note: answer.note, videos };
}

/**
 * The texts in the order they were sent, repeats included, which the record can't tell since it
 * holds just the latest note.
 */
const notesSent = ({ sent }: Pick<RunningApp, 'sent'>) =>
  sent('addBehaviourDetailNote').map(({ variables }) => (variables as { input: { note: string } }).input.note);

test('the calendar gives the very day that was chosen, also west of Greenwich', async () => {
  // Honolulu is ten hours behind UTC, so midnight UTC is still two in the afternoon of the day
  // before. A day that is read as UTC but shown in local time would be one too early.
  const app = await openChecklist({ context: { timezoneId: 'Pacific/Honolulu' } });
  const { page } = app;
  const former = recorded(app, 'Ella').day!;
  // A date without a time is parsed as midnight UTC, so taking off whole days gives an exact day:
  // in a common year, 10 March becomes 29 January.
  const chosen = new Date(Date.parse(former) - 40 * 24 * 60 * 60 * 1000).toISOString().slice(0, 10);
  const shown = new Date(chosen).toLocaleDateString('en-US', {
    timeZone: 'UTC',
    month: 'short',
    day: '2-digit',
    year: 'numeric',
  });

  await openMilestone(page);
  await button(page, /^Change the date/).click();
  const calendar = alert(page).getByLabel('Change the date').last();
  expect(await calendar.inputValue()).toBe(former);
  await calendar.fill(chosen);
  await button(page, 'Confirm').click();
  // Status 2 is Ella's former answer, Sometimes, which a new date has to leave as it was.
  await expect.poll(() => recorded(app, 'Ella')).toMatchObject({ day: chosen, status: 2 });

  await button(page, 'Back').click();
  await openMilestone(page);
  await button(page, `Change the date: ${shown}`).waitFor();
});

test('an answer and its day, changed while the answer is on its way, both arrive after the page is left', async () => {
  const app = await openChecklist();
  const { page, answers } = app;
  const chosen = new Date(Date.parse(recorded(app, 'Ella').day!) - 24 * 60 * 60 * 1000).toISOString().slice(0, 10);
  await openMilestone(page);
  // The answer is held back so that the date changes and the page closes while it is under way.
  // Neither save may undo the other, whichever comes last.
  answers.push({ operation: 'addBehaviourResponse', give: 'late', ms: 800 });
  await page.getByRole('dialog').getByRole('radio', { name: 'Frequently' }).click();
  await button(page, /^Change the date/).click();
  await alert(page).getByLabel('Change the date').last().fill(chosen);
  await button(page, 'Confirm').click();
  await button(page, 'Back').click();
  await expect.poll(() => recorded(app, 'Ella'), { timeout: 5000 }).toMatchObject({ status: 3, day: chosen });
});

test('of two videos only the one that was started last plays', async () => {
  const { page } = await openChecklist();
  await openMilestone(page);
  await pickVideo(page);
  await button(page, 'Play video 1').waitFor();
  // One entry for each video element in document order, true while it plays. The whole list is
  // compared, so the number of elements counts too: one after the first start, two after the
  // second.
  const playing = () =>
    page.evaluate(() => [...document.querySelectorAll('video')].map(video => !video.paused && !video.ended));
  await button(page, 'Play video').click();
  await expect.poll(playing).toEqual([true]);
  await button(page, 'Play video 1').click();
  await page.getByRole('dialog').last().getByRole('button', { name: 'Play video' }).click();
  await expect.poll(playing).toEqual([false, true]);
});

test('a note is saved when the page closes, and kept while there is no connection', async () => {
  const app = await openChecklist();
  const { page } = app;
  await openMilestone(page);
  await note(page).fill('More milk!');
  await page.keyboard.press('Escape');
  await expect.poll(() => recorded(app, 'Ella').note).toBe('More milk!');

  await openMilestone(page);
  expect(await note(page).inputValue()).toBe('More milk!');
  // The question mark is still on its way when the former text is put back. That text equals the
  // last one known to be saved, yet it has to be sent again, or the question mark would stand in
  // the end.
  app.answers.push({ operation: 'addBehaviourDetailNote', give: 'late', ms: 800 });
  await note(page).fill('More milk?');
  await note(page).blur();
  await note(page).fill('More milk!');
  await page.keyboard.press('Escape');
  await expect.poll(() => notesSent(app)).toEqual(['More milk!', 'More milk?', 'More milk!']);

  await openMilestone(page);
  await page.context().setOffline(true);
  await note(page).fill('More milk! And more cake.');
  await note(page).blur();
  await alert(page).getByText('Your note is saved on this phone').waitFor();
  await button(page, 'OK').click();
  // Leaving the page sets off another request, which has to fail before the connection returns.
  // The note can then only be delivered after the reload, from what the phone has kept.
  const secondTry = page.waitForEvent(
    'requestfailed',
    request => !!request.postData()?.includes('BehaviourDetailQuery'),
  );
  await button(page, 'Back').click();
  await secondTry;

  await page.context().setOffline(false);
  await page.reload();
  await page.getByRole('tab', { name: 'Milestones' }).click();
  // The milestone hasn't been opened again at this point, so starting the app and going to the
  // list must be enough to send the note.
  await expect.poll(() => recorded(app, 'Ella').note).toBe('More milk! And more cake.');
  await openMilestone(page);
  expect(await note(page).inputValue()).toBe('More milk! And more cake.');
});

test('a note written without a connection leaves what somebody else has written meanwhile', async () => {
  const app = await openChecklist();
  const { page } = app;
  // For use without a connection: OK closes the alert that the failed save brings, and the click
  // would wait in vain if the save succeeded.
  const write = async (text: string) => {
    await note(page).fill(text);
    await note(page).blur();
    await button(page, 'OK').click();
  };
  // Lets the try that comes with leaving the page fail first, then goes online and opens the
  // milestone again. Once Saved is shown, the backend can be read without polling.
  const comeBackOnline = async () => {
    const lastTry = page.waitForEvent('requestfailed');
    await button(page, 'Back').click();
    await lastTry;
    await page.context().setOffline(false);
    await openMilestone(page);
    await page.getByText('Saved', { exact: true }).waitFor();
  };

  await openMilestone(page);
  await page.context().setOffline(true);
  await write('More');
  await write('More milk!');
  // The note changes behind the app's back, so the kept text no longer rests on what the backend
  // holds. Both are joined by a blank line, the other person's first, and the earlier draft “More”
  // must not turn up as a part of its own.
  answerOf(app, 'Ella').note = 'Grandma: “more soup”';
  await comeBackOnline();
  expect(recorded(app, 'Ella').note).toBe('Grandma: “more soup”\n\nMore milk!');

  await page.context().setOffline(true);
  // Nobody else has written this time, so the kept text replaces the whole note, Grandma's part
  // included.
  await write('More');
  await comeBackOnline();
  expect(recorded(app, 'Ella').note).toBe('More');
});

test('a note leaves what somebody else has written since the page was opened', async () => {
  const app = await openChecklist();
  const { page } = app;
  await openMilestone(page);
  // Changed after the page has loaded the note, so the app can learn of it only when it saves.
  answerOf(app, 'Ella').note = 'Grandma: more soup';
  await note(page).fill('More milk!');
  await note(page).blur();
  await page.getByText('Saved', { exact: true }).waitFor();
  expect(recorded(app, 'Ella').note).toBe('Grandma: more soup\n\nMore milk!');
  expect(await note(page).inputValue()).toBe('Grandma: more soup\n\nMore milk!');

  // The page now shows the joined text, so this edit builds on what the backend holds and replaces
  // it instead of being added to it.
  await note(page).fill('More of all');
  await button(page, 'Back').click();
  await expect.poll(() => recorded(app, 'Ella').note).toBe('More of all');
});

test('a note that a session’s end has cut off waits for the parent, who is told once', async () => {
  const app = await openChecklist();
  const { page, backend } = app;
  await openMilestone(page);
  await note(page).fill('More milk!');
  // With the sessions gone, the save that the blur sets off is turned away.
  backend.backend.state.sessions = [];
  await note(page).blur();
  await alert(page).getByText('You’ve been signed out').waitFor();
  await page.waitForLoadState('networkidle');
  // One press has to be enough: a second alert over the form would block the click on Log In.
  await button(page, 'OK').click();
  await page.getByRole('textbox', { name: 'Email' }).fill('maya.lindqvist@example.com');
  await page.getByRole('textbox', { name: 'Password' }).fill('sunny-garden-8');
  await button(page, 'Log In').click();

  await page.getByRole('tab', { name: 'Milestones' }).click();
  await expect.poll(() => recorded(app, 'Ella').note).toBe('More milk!');
});

test('a refused video waits with its milestone to be sent again, and leaves a newer answer alone', async () => {
  const app = await openChecklist();
  const { page, uploads } = app;
  // One refusal is queued, so the first upload fails and the later try goes through.
  uploads.push({ give: 'refuse', status: 403 });
  await openMilestone(page);
  await pickVideo(page);
  await alert(page).getByText('Upload failed for some file.').waitFor();
  await button(page, 'OK').click();
  await page.getByText('Not sent yet').waitFor();
  expect(recorded(app, 'Ella').videos).toBe(0);

  await button(page, 'Back').click();
  await openMilestone(page);
  // The answer changes between the two uploads. Sending the video again must not bring back the
  // status from the time it was picked, so 3 has to stand at the end.
  await page.getByRole('dialog').getByRole('radio', { name: 'Frequently' }).click();
  await button(page, 'Try again: Upload Video').click();
  await button(page, 'Play video 1').waitFor();
  expect(await page.getByText('Not sent yet').count()).toBe(0);
  expect(recorded(app, 'Ella')).toMatchObject({ status: 3, videos: 1 });
});

test('what was recorded for one child stays out of the next one’s page, however late the answers come', async () => {
  const app = await openChecklist();
  const { page, answers, uploads, selectChild } = app;
  // These are plain values in a new object, so the comparison at the end isn't touched by later
  // changes to the record.
  const before = recorded(app, 'Linnea');
  uploads.push({ give: 'refuse' });
  await openMilestone(page);
  await pickVideo(page);
  await button(page, 'OK').click();
  await page.getByText('Not sent yet').waitFor();
  // Four seconds leave room to go to Linnea and open the same milestone there before the reply to
  // Ella's note is back.
  answers.push({ operation: 'addBehaviourDetailNote', give: 'late', ms: 4000 });
  const lateAnswer = page.waitForResponse(response => !!response.request().postData()?.includes('more milk!'));
  await note(page).fill('Ella: more milk!');
  await button(page, 'Back').click();

  await selectChild('Linnea');
  // Linnea has long done it, so it is found at an earlier age than her own, in a group of achieved
  // ones that has to be opened first.
  await page.getByRole('button', { name: /^Age/ }).click();
  await page.getByText('18-24 Months').last().click();
  await button(page, /^Achieved: /)
    .nth(1)
    .click();
  await openMilestone(page);
  // Waits for the whole body, so the fields are checked after the late reply has reached the page.
  await (await lateAnswer).finished();

  expect(await note(page).inputValue()).toBe('');
  expect(await page.getByText('Not sent yet').count()).toBe(0);
  await button(page, 'Back').click();
  expect(recorded(app, 'Ella').note).toBe('Ella: more milk!');
  expect(recorded(app, 'Linnea')).toEqual(before);
});
