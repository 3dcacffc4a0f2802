/*
 * Takes children through their whole life in the app: created, edited, selected, archived, and
 * given a photo, on good and bad connections. Each test starts with openApp, and most of the
 * checks compare the page with the backend's state, whose objects are read again after the app has
 * saved. Failures, delays and silence are queued in control before the step that meets them; a
 * route is used where the service must do its work but the answer be lost. The steps for filling
 * in the form are shared through fillInMila and the functions of childForm.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp, pressBack } from './app';
import { choose, chooseDay, fillInGeneral, pickDay } from './childForm';

/** The control in the top bar that names the selected child. */
const switcher = (page: Page, child: string) => page.getByRole('button', { name: `${child}, ` });
/**
 * Goes to the file chooser from memory, so no file is needed on disk. Its first 30 bytes serve
 * elsewhere as a picture that is cut off.
 */
const photo = {
  name: 'mila.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

/** Fills both pages in, up to the press that creates the child. */
async function fillInMila(page: Page) {
  // Needs the list of children to be open, which a press on the switcher does. It ends on the
  // second page of the form, with Done still to be pressed.
  await button(page, 'Add a new child').click();
  // The spaces around the name are there on purpose: the form keeps them as typed, while the child
  // is stored as "Mila" and "Lindqvist".
  await fillInGeneral(page, ' Mila Lindqvist ', 'Mother');
  await button(page, "Add child's photo").click();
  // The wait begins before the press and is awaited after it; begun later, it could miss the
  // event.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose From Photo Library').click();
  await (await chooser).setFiles(photo);
  await button(page, 'Next: Prematurity').click();
  await page.getByRole('radio', { name: 'Yes' }).click();
  await button(page, 'Weeks: less').click();
}

test('a new child is the selected one on the way back to the home, with the photo', async () => {
  const { page, backend, control } = await openApp({ signedIn: true });
  // Long enough for the parent to have been in the child's profile without it.
  control.uploads.push({ give: 'late', ms: 4000 });
  await switcher(page, 'Ella').click();
  await fillInMila(page);
  await button(page, 'Done').click();
  await button(page, 'No, continue to Home Screen').click();
  await switcher(page, 'Mila').waitFor();
  // The child is complete in the backend while the photo is still on its way. The 35 weeks come
  // from the single press on "Weeks: less".
  expect(backend.backend.state.children.at(-1)).toMatchObject({
    firstName: 'Mila',
    lastName: 'Lindqvist',
    dob: '2026-02-28',
    birthPrematureWeek: 35,
  });
  // The service doesn't have the photo yet, and must not be told that there is none.
  await button(page, 'Profile of Mila').click();
  await button(page, 'Save Changes').click();
  // The address under /store/ shows that the late upload has reached the child, although the
  // profile was saved in the meantime.
  await button(page, 'Profile of Mila').locator('img[src*="/store/"]').waitFor();
});

test('a list of children that can’t be had takes no child off the phone', async () => {
  const { page, control } = await openApp({ signedIn: true });
  const refuse = { operation: 'children', give: 'errors' } as const;
  // The first list must have arrived before the refusal is queued, or the refusal could be spent
  // on that list instead of on the reload.
  await switcher(page, 'Ella').waitFor();
  control.answers.push(refuse);
  await page.reload();
  await switcher(page, 'Ella').waitFor();

  // Without the remembered child there is nothing to show when the list fails, so the app has to
  // offer another try. The refusal is queued again because the first reload has used up the other
  // one.
  await page.evaluate(() => localStorage.removeItem('child'));
  control.answers.push(refuse);
  await page.reload();
  await button(page, 'Try Again').click();
  await switcher(page, 'Ella').waitFor();
});

test('nobody waits for long behind a cover for what is only read', async () => {
  const { page, control } = await openApp({ family: 'invited', signedIn: true });
  control.answers.push(
    { operation: 'AuthenticatedNavigationQuery', give: 'silence' },
    { operation: 'invitation', give: 'silence' },
  );
  await page.reload();
  // Neither of the two requests was answered, so this button can only come if the app stops
  // waiting by itself.
  await button(page, 'Try Again').click();
  await button(page, 'Later').click();

  // From here on this query has no answer, yet the form must be filled in, saved and left for the
  // question that follows it.
  control.answers.push({ operation: 'APIsChildQuery', give: 'silence' });
  await page.getByText('Yes, add another child').click();
  await fillInGeneral(page, 'Mila Becker', 'Mother');
  await button(page, 'Next: Prematurity').click();
  await page.getByRole('radio', { name: 'No' }).click();
  await button(page, 'Done').click();
  await button(page, 'No, continue personalization').waitFor();
});

test('a list of children that doesn’t come leaves the way to the log-out free', async () => {
  const { page, control } = await openApp({ signedIn: true });
  await switcher(page, 'Ella').waitFor();
  // With a remembered child the home could be shown without the list; removing it makes the app
  // depend on the answer that doesn't come.
  await page.evaluate(() => localStorage.removeItem('child'));
  control.answers.push({ operation: 'children', give: 'silence' });
  await page.reload();
  await button(page, 'Settings').click();
  await button(page, 'Log Out').click();
  await button(page, 'Create Account').waitFor();
});

test('on a bad connection nothing filled in is lost, and no child is created twice', async () => {
  const { page, backend } = await openApp({ signedIn: true });
  const { state, control } = backend.backend;
  await switcher(page, 'Ella').click();
  await fillInMila(page);

  // A plain refusal: no child is created, and the form must still hold its entries for the next
  // press on Done.
  control.answers.push({ operation: 'createChild', give: 'errors', messages: ['Please try again.'] });
  await button(page, 'Done').click();
  await page.getByRole('alertdialog').getByText('Please try again.').waitFor();
  await button(page, 'OK').click();

  // The service creates the child, but its answer never arrives.
  await page.route('**/graphql', async route => {
    // Only createChild is caught. The route remains, so if the third press sent it again, that
    // answer would be lost too.
    if (!route.request().postData()?.includes('createChild')) return route.fallback();
    await route.fetch();
    await route.abort();
  });
  await button(page, 'Done').click();
  await button(page, 'OK').click();
  // Makes the third press fail after the child is known, this time over the photo.
  control.answers.push({ operation: 'APIsChildQuery', give: 'errors' });
  await button(page, 'Done').click();
  await page.getByRole('alertdialog', { name: 'Upload failed for some file.' }).waitFor();
  await button(page, 'OK').click();
  await page.getByRole('alertdialog', { name: 'Mila’s photo hasn’t been saved yet' }).waitFor();
  await button(page, 'OK').click();
  await button(page, 'No, continue to Home Screen').click();
  // Done was pressed three times: refused, carried out without an answer, then continued with the
  // child that was already there. The count must be 1, not 2.
  expect(state.children.filter(({ firstName }) => firstName === 'Mila')).toHaveLength(1);

  // The photo is only in the app's memory: a log-out would be its end.
  await button(page, 'Settings').click();
  await button(page, 'Log Out').click();
  await button(page, 'Stay').click();
  await page.keyboard.press('Escape');
  await button(page, 'Profile of Mila').click();
  // The photo isn't chosen again here; saving the profile has to send the one kept since the form
  // was filled in.
  await button(page, 'Save Changes').click();
  await button(page, 'Profile of Mila').locator('img[src*="/store/"]').waitFor();
});

test.each([
  ['America/Los_Angeles', 'T23:50:00-08:00'],
  ['Pacific/Kiritimati', 'T00:10:00+14:00'],
])('the day of birth picked near midnight is the day stored: %s', async (timezoneId, time) => {
  // Yesterday by UTC, a day that has begun in every time zone by the real clock, so it can't be
  // refused as lying in the future.
  const day = new Date(Date.now() - 86_400_000).toISOString().slice(0, 10);
  const { page, backend } = await openApp({ signedIn: true, context: { timezoneId } });
  const { children } = backend.backend.state;
  // This is the backend's own object, and the last line reads the new day from it. The former day
  // is therefore copied out before anything is saved.
  const ella = children.find(({ firstName }) => firstName === 'Ella')!;
  const stored = ella.dob;
  // Turns a stored date into the name of the button: "2025-05-01" becomes "Date of Birth:
  // 05/01/2025".
  const shown = (date: string) => {
    const [year, month, dayOfMonth] = date.split('-');
    return button(page, `Date of Birth: ${month}/${dayOfMonth}/${year}`);
  };
  // In UTC the first time is 07:50 on the following day and the second 10:10 on the day before. A
  // date that took a detour through UTC would be off by one, in opposite directions. Only the date
  // stands still; timers go on running.
  await page.clock.setFixedTime(new Date(day + time));

  await button(page, 'Profile of Ella').click();
  await shown(stored).waitFor();
  await pickDay(page, day);
  await button(page, 'Save Changes').click();
  // Cancel must drop the picked day, so the button shows the stored one again. The second round
  // goes through with Proceed.
  await button(page, 'Cancel').click();
  await shown(stored).waitFor();

  await pickDay(page, day);
  await button(page, 'Save Changes').click();
  await button(page, 'Proceed').click();
  await button(page, 'Profile of Ella').click();
  await shown(day).waitFor();
  expect(ella.dob).toBe(day);
});

test('a child is archived and brought back; the selected one stays', async () => {
  const { page, backend } = await openApp({ signedIn: true });
  const { ties } = backend.backend.state;
  // Counts ties, not children: if archiving also changed another person's tie to Noah, the count
  // would rise by more than one. It is compared with the count at the start, which needn't be
  // zero.
  const archived = () => ties.filter(({ isChildArchived }) => isChildArchived).length;
  const before = archived();
  const menu = async (child: string, choice: string) => {
    await button(page, `More for ${child} Lindqvist`).click();
    await button(page, choice).click();
  };
  await switcher(page, 'Ella').click();
  await menu('Ella', 'Archive');
  // The selected child can't be archived, so Ella is refused here and Noah is used for the rest.
  await page.getByRole('alertdialog', { name: 'You can not Archive the current/selected child' }).waitFor();
  await button(page, 'Ok').click();

  await menu('Noah', 'Archive');
  await button(page, 'Noah Lindqvist').waitFor({ state: 'detached' });
  expect(archived()).toBe(before + 1);

  await button(page, 'View Archived').click();
  await button(page, 'Noah Lindqvist, archived').waitFor();
  await menu('Noah', 'Unarchive');
  await button(page, 'Noah Lindqvist').click();
  await switcher(page, 'Noah').waitFor();
  expect(archived()).toBe(before);
});

test('an invited caregiver says who they are to the child, at the second try', async () => {
  const { page, backend } = await openApp({ family: 'invited', signedIn: true });
  const { state, control } = backend.backend;
  const ruth = state.users.find(({ firstName }) => firstName === 'Ruth')!;
  control.answers.push({ operation: 'invitation', give: 'errors' });
  await page.reload();
  await button(page, 'Try again').click();
  await page.getByText('You were invited by Maya Lindqvist as a caregiver for Ella Lindqvist.').waitFor();
  // Nothing can be saved until a relation is chosen.
  expect(await button(page, 'Save & Continue').isDisabled()).toBe(true);
  await choose(page, 'Your Relation to the child', 'Family Friend');

  control.answers.push({ operation: 'reactUpdateVillagerRelation', give: 'errors', messages: ['Busy.'] });
  await button(page, 'Save & Continue').click();
  await button(page, 'OK').click();
  // The choice must have survived the error, as it isn't made again before this press.
  await button(page, 'Save & Continue').click();
  await button(page, 'No, continue personalization').click();
  await page.getByText('Are you invited to Rarerodud Vadezo by your child’s clinic?').waitFor();
  // The relation is stored as a number. If the tie were missing, the value would be undefined and
  // the check would fail.
  expect(state.ties.find(({ userId }) => userId === ruth.id)?.relation).toBe(9);
});

test('the back button goes where the arrow does: from page to page of a new child, then home', async () => {
  const { page } = await openApp({ signedIn: true });
  await switcher(page, 'Ella').click();
  await fillInMila(page);
  await page.keyboard.press('Escape');
  // The first Escape only turns back to the first page, with the name exactly as typed; the second
  // one leaves the form.
  expect(await page.getByRole('textbox', { name: "My child's name is..." }).inputValue()).toBe(' Mila Lindqvist ');
  await page.keyboard.press('Escape');
  await button(page, 'Settings').click();

  // Only the page on show listens.
  await button(page, 'Profile').click();
  await page.keyboard.press('Escape');
  await button(page, 'Back').click();
  await page.getByText('Tell a Friend').waitFor();
  await page.keyboard.press('Escape');
  await switcher(page, 'Ella').waitFor();
});

test('who presses back while a child is being saved stays until the end', async () => {
  const { page, control } = await openApp({ signedIn: true });
  await switcher(page, 'Ella').click();
  await fillInMila(page);
  control.answers.push({ operation: 'createChild', give: 'late', ms: 1500 });
  await button(page, 'Done').click();
  await page.getByLabel('Loading').waitFor();
  await pressBack(page, 2);
  // Gives the two presses time to do harm. Presses and pause together must stay well below the
  // 1500 ms of the late answer, or the loading sign is gone before it is looked for.
  await page.waitForTimeout(300);
  await page.getByLabel('Loading').waitFor();
  await button(page, 'Done').waitFor();
  await button(page, 'No, continue to Home Screen').click();
  await switcher(page, 'Mila').waitFor();
});

test('two parents who change different things about a child at once both keep theirs', async () => {
  const { page, backend } = await openApp({ signedIn: true });
  const ella = backend.backend.state.children.find(({ firstName }) => firstName === 'Ella')!;
  await button(page, 'Profile of Ella').click();
  await page.getByRole('textbox', { name: "My child's name is..." }).fill('Ella Maria Lindqvist');
  // Plays the other parent by writing to the backend while the form is open with the older values.
  // If saving sent the whole form, the former day of birth would overwrite this one.
  Object.assign(ella, { dob: '2025-05-01', zipcode: '10001' });
  await button(page, 'Save Changes').click();
  await button(page, 'Profile of Ella').waitFor();
  // The first word becomes the first name and the rest the last name, so "Ella Maria Lindqvist"
  // gives "Maria Lindqvist".
  expect(ella).toMatchObject({ lastName: 'Maria Lindqvist', dob: '2025-05-01', zipcode: '10001' });
});

test('the browser’s back button leads one step back in the app, and out of it only from the home', async () => {
  const { page } = await openApp({ signedIn: true });
  const name = page.getByRole('textbox', { name: "My child's name is..." });
  await page.getByRole('tab', { name: 'Milestones' }).click();
  await button(page, 'Eats with a spoon').click();
  await page.getByRole('heading', { name: 'Eats with a spoon' }).waitFor();
  await pressBack(page);
  await page.getByRole('heading', { name: 'Eats with a spoon' }).waitFor({ state: 'detached' });
  // Going back closes the milestone but must not change the tab behind it.
  await page.getByRole('tab', { name: 'Milestones', selected: true }).waitFor();

  await switcher(page, 'Ella').click();
  await fillInMila(page);
  await pressBack(page);
  expect(await name.inputValue()).toBe(' Mila Lindqvist ');
  await page.getByRole('button', { name: 'Date of Birth: ' }).click();
  // An open dialog takes the press for itself: the picker closes and the form beneath stays as it
  // was.
  await pressBack(page);
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(await name.inputValue()).toBe(' Mila Lindqvist ');

  await button(page, 'Next: Prematurity').click();
  // Two steps: from the second page to the first, then out of the form.
  await pressBack(page, 2);
  await page.getByRole('tab', { name: 'Home' }).click();
  await pressBack(page);
  // A new page begins at about:blank, so arriving there shows that the app has been left by a
  // single press from the home.
  await page.waitForURL('about:blank');
});

test('what can’t be a photo is refused by name, and the child keeps the former one', async () => {
  const { page, backend } = await openApp({ signedIn: true });
  const ella = backend.backend.state.children.find(({ firstName }) => firstName === 'Ella')!;
  const former = ella.picture;
  await button(page, 'Profile of Ella').click();
  await button(page, 'Change the photo').click();
  // The removal isn't final: the dialog is left by Close further down, and the former picture must
  // outlast the save that follows.
  await button(page, 'Remove photo').click();
  // The type alone can't decide: cut-off.png has the right name and type, but its content ends
  // after 30 bytes.
  for (const file of [
    { name: 'notes.txt', mimeType: 'text/plain', buffer: Buffer.from('Ella') },
    { name: 'cut-off.png', mimeType: 'image/png', buffer: photo.buffer.subarray(0, 30) },
    { name: 'clip.mp4', mimeType: 'video/mp4', buffer: Buffer.from('Ella') },
  ]) {
    await button(page, "Add child's photo").click();
    // Catches one chooser only, so every round needs a new wait.
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Choose From Photo Library').click();
    await (await chooser).setFiles(file);
    await page.getByRole('alertdialog').getByText(`“${file.name}” can’t be opened as a photo.`).waitFor();
    await button(page, 'OK').click();
  }
  await button(page, 'Close').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await button(page, 'Save Changes').click();
  await switcher(page, 'Ella').waitFor();
  expect(ella.picture).toBe(former);
});

test('a birthday says what is missing, and a weight in kilograms counts grams', async () => {
  const { page, backend } = await openApp({ signedIn: true, stored: { showClinicalPopup: 'false' } });
  const ella = backend.backend.state.children.find(({ firstName }) => firstName === 'Ella')!;
  await switcher(page, 'Ella').click();
  await button(page, 'Add a new child').click();
  await page.getByRole('button', { name: 'Date of Birth: ' }).click();
  await button(page, 'Confirm').click();
  await page.getByText('Please choose the month, day, and year.').waitFor();
  // 2023 has no 29 February and 2024 has one. The picker stays open after a refusal, so the next
  // date is chosen in the same dialog.
  await chooseDay(page, '2023-02-29');
  await button(page, 'Confirm').click();
  await page.getByText('That date doesn’t exist.').waitFor();
  await chooseDay(page, '2024-02-29');
  await button(page, 'Confirm').click();
  await button(page, 'Date of Birth: 02/29/2024').waitFor();
  await pressBack(page);

  await button(page, 'Profile of Ella').click();
  await page.getByText('Clinical', { exact: true }).click();
  await choose(page, 'Unit', 'Kilogram');
  for (let kilogram = 0; kilogram < 3; kilogram++) await button(page, 'Kilograms: more').click();
  // Each press adds 100 grams, and its label is awaited before the next. Three kilograms and five
  // such steps make 3 × 1000 + 500 = 3500, the weight stored in grams.
  for (const grams of [100, 200, 300, 400, 500]) {
    await button(page, 'Grams: more').click();
    await page.getByLabel(`Grams: ${grams}`, { exact: true }).waitFor();
  }
  await button(page, 'Save Changes').click();
  await switcher(page, 'Ella').waitFor();
  expect(ella.weight).toBe(3500);
});

test('without a connection every control is still to be seen', async () => {
  const { page } = await openApp({ signedIn: true });
  // The settings are fetched ahead two seconds after the home.
  await switcher(page, 'Ella').waitFor();
  // Half a second more than the fetch ahead needs to begin; the line below then waits until the
  // network has been quiet.
  await page.waitForTimeout(2500);
  await page.waitForLoadState('networkidle');
  const missing: string[] = [];
  // Listens before the connection is cut, so no failed request is missed. Only paths are kept: one
  // under /portraits/ is forgiven at the end, any other fails the test.
  page.on('requestfailed', request => missing.push(new URL(request.url()).pathname));
  await page.context().setOffline(true);
  await switcher(page, 'Ella').click();
  await button(page, 'Close').click();
  // Waiting for the list to be gone again lets its requests fail before they are counted.
  await button(page, 'Close').waitFor({ state: 'detached' });
  // The photos of the other children are all that wasn't there.
  expect(missing.filter(path => !path.startsWith('/portraits/'))).toEqual([]);
});
