/*
 * Plays through the journal's editor and list in a real page, and compares the result with the
 * state that the backend holds in the same process. A test usually opens Linnea's journal with
 * openJournal, writes or edits an entry while answers, uploads, the connection or the session are
 * disturbed, and then reads the outcome with written. The backend's objects are live: they change
 * as requests arrive, and a test may change them itself to play another parent. Disturbances have
 * to be queued before the press that they are meant for. The count of sent operations shows that a
 * retry continued the old save instead of creating a second entry.
 */
import { fileURLToPath } from 'node:url';
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp, type RunningApp } from './app';

/**
 * The ending picks the kind of file: jpg gives the photo and mp4 the video of the same name. The
 * URL is turned into a plain path, as the file chooser takes paths.
 */
const clip = (ending: string) =>
  fileURLToPath(new URL(`../backend/content/clips/teddy-kicks-ball.${ending}`, import.meta.url));

const alert = (page: Page) => page.getByRole('alertdialog');
/** Of the post at the top. */
const options = (page: Page) => button(page, /^Options/).first();
const note = (page: Page) => page.getByRole('textbox', { name: 'Jot a note...' });

/** Linnea's fourth tab is the journal. */
async function openJournal() {
  const app = await openApp({ signedIn: true });
  await app.selectChild('Linnea');
  await app.page.getByRole('tab', { name: 'Journal' }).click();
  await options(app.page).waitFor();
  // Lays the controls beside the app's own members, so that a test can take answers and uploads
  // from one object.
  return { ...app, ...app.control };
}

async function pickMedia(page: Page, ...endings: string[]) {
  // Waits for the chooser before the press that opens it; the event could be over otherwise. The
  // promise is awaited only after both clicks.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add media').click();
  await button(page, 'Camera Roll').click();
  await (await chooser).setFiles(endings.map(clip));
}

/** Presses "Log Entry" and leaves the photo on its way for so many milliseconds. */
async function logWithPhoto({ page, uploads }: Awaited<ReturnType<typeof openJournal>>, text: string, ms: number) {
  await button(page, 'New entry').click();
  await note(page).fill(text);
  await pickMedia(page, 'jpg');
  // Queued after the photo is picked but before the entry is logged, so that it meets the upload
  // that this press starts.
  uploads.push({ give: 'late', ms });
  await button(page, 'Log Entry').click();
}

/** What the service has: the newest entries, with how many photos and videos each has. */
function written({ backend: { backend } }: Pick<RunningApp, 'backend'>, count = 1) {
  const { journal, uploads, children } = backend.state;
  // New entries are appended, so the last ones are the newest, listed from older to newer. A file
  // counts once it belongs to the entry and is confirmed; one that was uploaded without
  // confirmation is left out.
  return journal.slice(-count).map(({ id, childId, description }) => ({
    child: children.find(child => child.id === childId)?.firstName,
    description,
    files: uploads.filter(({ ownerId, isConfirmed }) => ownerId === id && isConfirmed).length,
  }));
}

test('an entry is sent once with its photo and video, and then stands at the top of the journal', async () => {
  const app = await openJournal();
  const { page, sent } = app;
  await button(page, 'New entry').click();
  // With neither words nor files there is nothing to log.
  expect(await button(page, 'Log Entry').isDisabled()).toBe(true);
  await note(page).fill('Found a snail.');
  await pickMedia(page, 'jpg', 'mp4');
  // Photos and videos are numbered in one row, so the video picked after the photo is number 2.
  await button(page, 'Remove video 2').waitFor();
  // The second press falls into the running save and must not start another. That is why one
  // creation is expected below, and one confirmation for both files together.
  await button(page, 'Log Entry').dblclick();
  await page.getByText('Saved').waitFor();
  expect(await button(page, 'Log Entry').count()).toBe(0);
  await options(page).waitFor();
  await page.getByText('Found a snail.').first().waitFor();
  expect(written(app)).toEqual([{ child: 'Linnea', description: 'Found a snail.', files: 2 }]);
  expect(sent('createJournal')).toHaveLength(1);
  expect(sent('multipleFileUploadSuccess')).toHaveLength(1);
});

test('an entry written without a connection is sent later, once, and for the child that it was written for', async () => {
  const app = await openJournal();
  const { page, sent, selectChild } = app;
  await button(page, 'New entry').click();
  await page.context().setOffline(true);
  await note(page).fill('No signal at the lake.');
  await button(page, 'Log Entry').click();
  await alert(page).getByText('Your entry is on this phone').waitFor();
  await button(page, 'OK').click();
  // Being saved on the phone doesn't empty the editor: the words stay in sight until the parent
  // leaves it.
  expect(await note(page).inputValue()).toBe('No signal at the lake.');
  await button(page, 'Cancel').click();
  await page.getByText('Not sent yet, but saved on this phone').waitFor();

  await page.context().setOffline(false);
  // Ella is the chosen child when the entry goes out. If it were sent for whoever is chosen,
  // written would name her instead of Linnea.
  await selectChild('Ella');
  await page.reload();
  await expect.poll(() => written(app)).toEqual([{ child: 'Linnea', description: 'No signal at the lake.', files: 0 }]);
  // Another start would send the entry again if it had not been struck off after its delivery.
  await page.reload();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  expect(sent('createJournal')).toHaveLength(1);
});

test('the app may be closed in the middle of a save: nothing is lost, and nothing is there twice', async () => {
  const app = await openJournal();
  const { page, sent } = app;
  // The entries have the same words on purpose, so the text can't tell which of them arrived. The
  // count can: it has to reach two more and then three more than this.
  const before = app.backend.backend.state.journal.length;
  const write = async (text: string) => {
    await button(page, 'New entry').click();
    await note(page).fill(text);
    await button(page, 'Log Entry').click();
  };
  await write('Good nap.');
  await expect.poll(() => written(app)).toMatchObject([{ description: 'Good nap.' }]);
  await options(page).waitFor();

  // The second one arrives, but the app is gone before it hears of it.
  app.answers.push({ operation: 'createJournal', give: 'late', ms: 60_000 });
  await write('Good nap.');
  // The entry is in the backend while its answer is held back for a minute, so the reload comes
  // before the app can learn of it.
  await expect.poll(() => app.backend.backend.state.journal.length).toBe(before + 2);
  await page.reload();
  // The restart ends in a change to the entry that is already there and not in a second creation,
  // so the count stays at two more.
  await expect.poll(() => sent('updateJournal')).toHaveLength(1);
  expect(app.backend.backend.state.journal.length).toBe(before + 2);

  // The third one never arrives.
  await page.getByRole('tab', { name: 'Journal' }).click();
  app.answers.push({ operation: 'createJournal', give: 'silence' });
  await write('Good nap.');
  // This request was sent but left without effect. The next start has to create the entry after
  // all, which makes three more.
  await expect.poll(() => sent('createJournal')).toHaveLength(3);
  await page.reload();
  await expect.poll(() => app.backend.backend.state.journal.length).toBe(before + 3);
});

test('a save that got stuck at its files is taken up where it stopped', async () => {
  const app = await openJournal();
  const { page, answers, uploads, sent } = app;
  await button(page, 'New entry').click();
  await note(page).fill('Two at once.');
  await pickMedia(page, 'jpg', 'mp4');
  // Two failures in one save: the video is refused at its upload, and the confirmation of the
  // photo fails too. Each gets its own message, in this order.
  uploads.push({ file: 'teddy-kicks-ball.mp4', give: 'refuse', status: 403 });
  answers.push({ operation: 'multipleFileUploadSuccess', give: 'errors', messages: ['Please try again.'] });
  await button(page, 'Log Entry').click();
  await alert(page).getByText('Upload failed for some file.').waitFor();
  await button(page, 'OK').click();
  await alert(page).getByText('Please try again.').waitFor();
  await button(page, 'OK').click();

  // The video is refused once more, but the photo's confirmation now goes through. This leaves one
  // file of two, and still a single creation.
  uploads.push({ file: 'teddy-kicks-ball.mp4', give: 'refuse', status: 403 });
  await button(page, 'Log Entry').click();
  await alert(page).getByText('Upload failed for some file.').waitFor();
  await button(page, 'OK').click();
  await alert(page).getByText('Some photos and videos haven’t been sent yet').waitFor();
  await button(page, 'OK').click();
  expect(written(app)).toEqual([{ child: 'Linnea', description: 'Two at once.', files: 1 }]);
  expect(sent('createJournal')).toHaveLength(1);

  await button(page, 'Options: Two at once.').click();
  await button(page, 'Edit Post').click();
  // The video that could not be sent is still offered in the editor, so updating the entry sends
  // it without picking it again.
  await button(page, 'Remove video 2').waitFor();
  await button(page, 'Update Journal').click();
  await expect.poll(() => written(app)).toMatchObject([{ files: 2 }]);
});

test('an entry opens with what it has, and is only changed once that is there', async () => {
  const app = await openJournal();
  const { page, answers } = app;
  const entry = app.backend.backend.state.journal.at(-1)!;
  // A copy is needed because the entry itself is changed in place by the update. At the end the
  // two may differ in scenes alone.
  const former = structuredClone(entry);
  answers.push({ operation: 'journalDetailQuery', give: 'errors', messages: ['Please try again.'] });
  await options(page).click();
  await button(page, 'Edit Post').click();
  await alert(page).getByText('Please try again.').waitFor();
  await button(page, 'OK').click();
  // The pattern covers the button for new entries and the one for changes. Neither may be there
  // while the entry's details are missing, or a save could write over what was not loaded.
  expect(await page.getByRole('button', { name: /Journal$|Log Entry/ }).count()).toBe(0);

  await button(page, 'Try again').click();
  await expect.poll(() => note(page).inputValue()).toBe(former.description);
  await button(page, 'Remove photo 1').click();
  await button(page, 'Update Journal').click();
  await options(page).waitFor();
  await expect.poll(() => entry.scenes).toEqual([]);
  expect(entry).toEqual({ ...former, scenes: [] });
});

test('a photo that is taken out without a connection is gone once there is one', async () => {
  const { page, backend } = await openJournal();
  const entry = backend.backend.state.journal.at(-1)!;
  const { description } = entry;
  await options(page).click();
  await button(page, 'Edit Post').click();
  await button(page, 'Remove photo 1').waitFor();
  // Cut off only after the photo is listed, since the editor has to load the entry's details
  // first.
  await page.context().setOffline(true);
  await button(page, 'Remove photo 1').click();
  await button(page, 'Update Journal').click();
  await button(page, 'OK').click();
  await button(page, 'Back').click();
  await page.context().setOffline(false);
  await button(page, 'Send now').click();
  await expect.poll(() => entry.scenes).toEqual([]);
  // Sending the removal later must not touch the words, which were not edited.
  expect(entry.description).toBe(description);
});

test('after a deletion the rest of the journal is still complete', async () => {
  const app = await openJournal();
  const { page } = app;
  const linnea = app.backend.backend.state.children.find(({ firstName }) => firstName === 'Linnea')!;
  await options(page).click();
  await button(page, 'Delete Post').click();
  await button(page, 'Yes').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  const texts = new Set<string>();
  // Read anew with each call, so the entry that was just deleted is no longer expected.
  const own = () => app.backend.backend.state.journal.filter(({ childId }) => childId === linnea.id);
  const collect = async () => {
    // Gathers texts over many scroll positions, so an entry need not be on show at the end. Texts
    // under 20 characters are passed over as labels, so the test relies on Linnea's entries being
    // at least that long.
    for (const text of await page.getByText(/.{20,}/).allInnerTexts()) texts.add(text.trim());
    // The wheel acts on what lies under the mouse, so the pointer has to be over the list first.
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, 500);
    const more = button(page, 'See More');
    if (await more.isVisible()) await more.click();
    return own()
      .filter(({ description }) => !texts.has(description))
      .map(({ description }) => description);
  };
  // Each poll reads, scrolls one step further and returns the descriptions not yet seen, so the
  // polling itself moves through the journal. The test's own limit of 90 seconds leaves room for
  // the 60 given here.
  await expect.poll(collect, { timeout: 60_000, interval: 100 }).toEqual([]);
}, 90_000);

test('words that were left in the editor are there again, and a log-out asks about them first', async () => {
  const app = await openJournal();
  const { page } = app;
  await button(page, 'New entry').click();
  await note(page).fill('She said');
  await button(page, 'Back').click();
  await button(page, 'New entry').click();
  expect(await note(page).inputValue()).toBe('She said');
  await button(page, 'Back').click();
  await button(page, 'Settings').click();
  await page
    .getByText(/^Log ?Out$/i)
    .first()
    .click();
  // The words are a mere draft that nobody tried to save, yet the log-out has to ask about them.
  await alert(page).getByText('Not everything has been sent yet').waitFor();
  await button(page, 'Stay').click();
  await button(page, 'Back').first().click();
  await button(page, 'New entry').click();
  // Cancel asks what to do with the words, unlike Back, which keeps them without a question. Both
  // answers are tried: the first leaves them in the editor, the second empties it.
  await button(page, 'Cancel').click();
  await button(page, 'Keep it').click();
  expect(await note(page).inputValue()).toBe('She said');
  await button(page, 'Cancel').click();
  await button(page, 'Discard').click();
  await button(page, 'New entry').click();
  expect(await note(page).inputValue()).toBe('');
});

test('words that were begun for one child and saved for another are with that one alone', async () => {
  const app = await openJournal();
  const { page, selectChild } = app;
  await button(page, 'New entry').click();
  await note(page).fill('Sang all the way home.');
  await button(page, 'Back').click();
  await button(page, 'New entry').click();
  // The child is switched while the editor is open, so the entry goes to Ella although the draft
  // was begun under Linnea. Saving it must clear the draft there as well.
  await selectChild('Ella');
  await button(page, 'Log Entry').click();
  // Ella has another tab in the journal's place.
  await page.getByText('Next Steps').waitFor();
  expect(written(app)).toMatchObject([{ child: 'Ella', description: 'Sang all the way home.' }]);
  await selectChild('Linnea');
  await button(page, 'New entry').click();
  expect(await note(page).inputValue()).toBe('');
});

test('who closes the app before a photo has arrived hears of it at the next start, once', async () => {
  const app = await openJournal();
  const { page } = app;
  await logWithPhoto(app, 'In a hurry.', 60_000);
  // Makes sure that the photo is on its way before the reload; its answer would take a minute. A
  // reload before the upload would test something else.
  await expect.poll(() => app.received.some(({ name }) => name.endsWith('.jpg'))).toBe(true);
  await page.reload();
  await alert(page).getByText('Please check your latest photos and videos').waitFor();
  await button(page, 'OK').click();
  await page.reload();
  // Waits until the home is drawn, so that a second notice would have had its chance to appear.
  await page.getByText('Today’s plan').waitFor();
  expect(await alert(page).count()).toBe(0);
});

async function logIn(page: Page, name: string) {
  // Closes the notice about the ended session, which is still open when this is called.
  await button(page, 'OK').click();
  await page.getByRole('textbox', { name: 'Email' }).fill(`${name}.lindqvist@example.com`);
  await page.getByRole('textbox', { name: 'Password' }).fill('sunny-garden-8');
  await button(page, 'Log In').click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
}

test('an entry that the end of a session cuts off goes out under its own writer or not at all', async () => {
  const app = await openJournal();
  const { page, backend, selectChild } = app;
  const writeSignedOut = async (text: string) => {
    await button(page, 'New entry').click();
    await note(page).fill(text);
    // Ends the sessions after the words are written, so that the save is what runs into it and the
    // entry is cut off halfway.
    backend.backend.state.sessions = [];
    await button(page, 'Log Entry').click();
    await alert(page).getByText('You’ve been signed out').waitFor();
  };
  await writeSignedOut('By Maya.');
  await logIn(page, 'maya');
  await expect.poll(() => written(app)).toMatchObject([{ description: 'By Maya.' }]);

  await selectChild('Linnea');
  await page.getByRole('tab', { name: 'Journal' }).click();
  await writeSignedOut('By Maya, once more.');
  // Another parent logs in on the same phone. Maya's second entry may neither go out under this
  // login nor show up in the editor, so the newest entry remains her first one.
  await logIn(page, 'erik');
  await selectChild('Linnea');
  await page.getByRole('tab', { name: 'Journal' }).click();
  await button(page, 'New entry').click();
  expect(await note(page).inputValue()).toBe('');
  expect(written(app)).toMatchObject([{ description: 'By Maya.' }]);
});

test('who leaves during a save stays where they have gone, and its photo arrives all the same', async () => {
  const app = await openJournal();
  const { page, sent } = app;
  await logWithPhoto(app, 'On the way.', 1500);
  // Leaves only once the entry has been requested, with the photo still held back for a second and
  // a half.
  await expect.poll(() => sent('createJournal')).toHaveLength(1);
  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'Milestones' }).click();
  await expect.poll(() => written(app), { timeout: 10_000 }).toMatchObject([{ description: 'On the way.', files: 1 }]);
  // Gives the finished save time to move the page, which it must not do: the tab that the parent
  // chose has to stay selected.
  await page.waitForTimeout(2500);
  await page.getByRole('tab', { name: 'Milestones', selected: true }).waitFor();
});

test('who goes back to the journal during a save sees the photo come', async () => {
  const app = await openJournal();
  const { page } = app;
  await logWithPhoto(app, 'Look at that.', 1500);
  await page.getByText('Processing').waitFor();
  await button(page, 'Back').click();
  await page.getByText('New photos and videos are being sent…').waitFor();
  const top = async (shown: Locator) => (await shown.boundingBox())?.y ?? 0;
  // An entry's photo stands above its words. As long as the new one has none, the first photo on
  // the page belongs to an entry further down, so this is false until the photo has come.
  const isAbove = async () =>
    (await top(button(page, 'Open photo').first())) < (await top(page.getByText('Look at that.').first()));
  expect(await isAbove()).toBe(false);
  await expect.poll(isAbove, { timeout: 10_000 }).toBe(true);
});

test('nobody’s words are lost when another parent changes or deletes the entry meanwhile', async () => {
  const app = await openJournal();
  const { page } = app;
  const { state } = app.backend.backend;
  const edit = async (text: string, meanwhile: () => void) => {
    await options(page).click();
    await button(page, 'Edit Post').click();
    await note(page).fill(text);
    // Changes the backend between the typing and the update, so the editor still works from the
    // former state of the entry.
    meanwhile();
    await button(page, 'Update Journal').click();
  };
  const entry = state.journal.at(-1)!;
  await edit('By Maya.', () => (entry.description = 'By Erik.'));
  await options(page).waitFor();
  // Both texts survive: the one found in the journal comes first, then an empty line and the words
  // from the editor.
  expect(entry.description).toBe('By Erik.\n\nBy Maya.');

  // The entry is the last in the array, so this deletes it as another parent would. The update has
  // no target left, and the words must turn up again as a new entry's draft.
  await edit('By Maya, for nobody?', () => state.journal.pop());
  await alert(page).getByText('This entry is no longer in the journal.').waitFor();
  await button(page, 'OK').click();
  await button(page, 'Back').click();
  await alert(page).getByText('We’ve kept what you wrote').waitFor();
  await button(page, 'OK').click();
  await button(page, 'New entry').click();
  expect(await note(page).inputValue()).toBe('By Maya, for nobody?');
});

test('words that are changed after a save got stuck change the same entry', async () => {
  const app = await openJournal();
  const { page, answers, sent } = app;
  await button(page, 'New entry').click();
  await note(page).fill('A snail.');
  await pickMedia(page, 'jpg');
  // Fails the confirmation for both rounds of the loop. The first creates the entry, the second
  // brings the new words, and the press after the loop gets through.
  answers.push({ operation: 'multipleFileUploadSuccess', give: 'errors', messages: ['Please try again.'], times: 2 });
  for (const text of ['A snail.', 'A snail with a house.']) {
    await note(page).fill(text);
    await button(page, 'Log Entry').click();
    await alert(page).getByText('Please try again.').waitFor();
    await button(page, 'OK').click();
  }
  await button(page, 'Log Entry').click();
  await options(page).waitFor();
  expect(written(app)).toEqual([{ child: 'Linnea', description: 'A snail with a house.', files: 1 }]);
  expect(sent('createJournal')).toHaveLength(1);
});

test.each([
  ['refused', false],
  ['lost on its way back', true],
])('a photo that is taken out after its confirmation was %s is not in the journal', async (_, isHeard) => {
  const app = await openJournal();
  const { page, sent } = app;
  await button(page, 'New entry').click();
  await note(page).fill('Not this one.');
  await pickMedia(page, 'jpg');
  await button(page, 'Remove photo 1').waitFor();
  // Plays two failures that look alike to the parent. If refused, the confirmation is answered
  // with an error and doesn't reach the backend; if lost, the backend carries it out but the app
  // doesn't get the answer.
  await page.route('**/graphql', async route => {
    // Other operations pass untouched, so the entry itself is created as usual and the
    // confirmation alone is disturbed.
    if (!route.request().postData()?.includes('UploadSuccess')) return route.fallback();
    if (!isHeard) return route.fulfill({ json: { errors: [{ message: 'Not now.' }], data: null } });
    await route.fetch();
    return route.abort();
  });
  await button(page, 'Log Entry').click();
  await alert(page).getByText('Error').waitFor();
  await button(page, 'OK').click();
  await page.unroute('**/graphql');
  await button(page, 'Remove photo 1').click();
  await button(page, 'Log Entry').click();
  await options(page).waitFor();
  // In the lost case the backend had already counted the photo, so taking it out has to undo that
  // as well. Polling allows for this to happen after the journal is shown.
  await expect.poll(() => written(app)).toEqual([{ child: 'Linnea', description: 'Not this one.', files: 0 }]);
  expect(sent('createJournal')).toHaveLength(1);
});

test('an entry that is changed while its photo is on its way keeps it, once', async () => {
  const app = await openJournal();
  const { page, sent } = app;
  await logWithPhoto(app, 'On the slide.', 5000);
  await expect.poll(() => sent('createJournal')).toHaveLength(1);
  await button(page, 'Back').click();
  await page.getByText('New photos and videos are being sent…').waitFor();
  await button(page, 'Options: On the slide.').click();
  await button(page, 'Edit Post').click();
  // A photo that is still on its way can't be taken out: the press brings a message, and the photo
  // has to remain with the entry.
  await button(page, 'Remove photo 1').click();
  await alert(page).getByText('This is still being sent').waitFor();
  await button(page, 'OK').click();
  await note(page).fill('On the big slide.');
  await button(page, 'Update Journal').click();
  await expect.poll(() => sent('updateJournal')).toHaveLength(1);
  // The change announces that the entry has a file but names none to upload, because the first
  // save is still sending it. Naming it again could bring the photo twice.
  expect(sent('updateJournal')[0].variables).toMatchObject({ input: { hasFile: true, fileUploadData: [] } });
  await expect.poll(() => written(app), { timeout: 10_000 }).toMatchObject([{ files: 1 }]);
  expect(written(app)).toMatchObject([{ description: 'On the big slide.' }]);
});

test('a photo that was taken out leaves the journal on show, however slowly the service deletes it', async () => {
  const app = await openJournal();
  const { page, answers, sent } = app;
  const top = () => page.getByText(app.backend.backend.state.journal.at(-1)!.description).first();
  const isPhotoAbove = async () =>
    ((await button(page, 'Open photo').first().boundingBox())?.y ?? 0) < ((await top().boundingBox())?.y ?? 0);
  // Confirms the start: the newest entry has a photo above its words. Without this, the false
  // expected below would prove nothing.
  expect(await isPhotoAbove()).toBe(true);
  // Longer than the way back to the journal, which may therefore appear before the deletion is
  // done. The photo has to leave the list without another visit.
  answers.push({ operation: 'reactDeleteMultimedia', give: 'late', ms: 2500 });
  await options(page).click();
  await button(page, 'Edit Post').click();
  await button(page, 'Remove photo 1').click();
  await button(page, 'Update Journal').click();
  await options(page).waitFor();
  await expect.poll(isPhotoAbove, { timeout: 10_000 }).toBe(false);
  expect(sent('reactDeleteMultimedia')).toHaveLength(1);
});

test('a deleted entry takes along what was still to be changed in it', async () => {
  const { page } = await openJournal();
  await options(page).click();
  await button(page, 'Edit Post').click();
  await note(page).fill('Half a thought');
  await pickMedia(page, 'jpg');
  await button(page, 'Remove photo 2').waitFor();
  // Leaves the changed words and the second photo behind unsaved, so there is something for the
  // deletion to take along.
  await button(page, 'Back').click();
  await options(page).click();
  await button(page, 'Delete Post').click();
  await button(page, 'Yes').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // Looks at the names of the stored keys, whatever they hold. Polled, because the clearing may
  // come a little after the dialog has closed.
  const unsent = () => page.evaluate(() => Object.keys(localStorage).filter(key => key.startsWith('unsent')));
  await expect.poll(unsent).toEqual([]);
});
