/*
 * Covers the list of milestones: marking answers in place, choosing an age, changing the child and
 * recovering from failed loads. The tests start once a known milestone of Ella's age is drawn,
 * then compare three things: the chosen radio, the counter such as 4/11, and what was sent to the
 * backend. Writing to the backend's state directly stands for another caregiver. Delays and
 * failures are queued by operation before the step that asks for it.
 */
import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';

import { button, openApp, type RunningApp } from './app';

const words = 'Plays happily next to other children';
const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 60 * 60 * 1000).toISOString().slice(0, 10);

const tab = (page: Page, label: string) => page.getByRole('tab', { name: label });
/** One answer of the milestone with the words. */
const answer = (page: Page, milestone: string, label: string) =>
  page
    .locator('div', { has: page.getByRole('button', { name: milestone }) })
    .last()
    .getByRole('radio', { name: label });
/**
 * Gives the attribute's text, so tests compare with 'true' as a string. The value is read once and
 * not polled: a choice has to show without delay.
 */
const isChosen = (page: Page, milestone: string, label: string) =>
  answer(page, milestone, label).getAttribute('aria-checked');

const saved = ({ sent }: RunningApp) => sent('addBehaviourResponse').map(({ variables }) => variables);
const childId = ({ backend }: RunningApp, firstName: string) =>
  backend.backend.state.children.find(child => child.firstName === firstName)!.id;

/** Than in Greenwich. */
const whereItIsAnotherDay = () => (new Date().getUTCHours() < 10 ? 'Pacific/Honolulu' : 'Pacific/Kiritimati');

async function openChecklist(options?: Parameters<typeof openApp>[0]) {
  const app = await openApp({ signedIn: true, ...options });
  await tab(app.page, 'Milestones').click();
  await answer(app.page, words, 'Sometimes').waitFor();
  return app;
}

test('two touches mark a milestone, and every page that follows knows, also on a slow connection', async () => {
  // Honolulu is ten hours behind UTC and Kiritimati fourteen ahead. At 9:00 UTC it is 23:00 of the
  // day before in Honolulu; at 10:00 UTC the next day begins in Kiritimati. The page's day
  // therefore differs from the one in UTC at whatever hour the test runs.
  const app = await openChecklist({ context: { timezoneId: whereItIsAnotherDay() } });
  const { page, control } = app;
  await page.getByText('4/11').waitFor();
  control.answers.push({ operation: 'addBehaviourResponse', give: 'late', ms: 1500 });

  await answer(page, words, 'Frequently').click();
  expect(await isChosen(page, words, 'Frequently')).toBe('true');
  // Leaving and coming back while the save is held up must not bring back the old count.
  await tab(page, 'Home').click();
  await tab(page, 'Milestones').click();
  await page.getByText('5/11').waitFor();
  await button(page, /^Achieved: /)
    .first()
    .click();
  expect(await isChosen(page, words, 'Frequently')).toBe('true');

  const checkedDate = new Date().toISOString().slice(0, 10);
  // The day that is sent is the one in UTC, while the button checked further down shows the day
  // where the phone is. Lists have to match in length too, so a second save of the same touch
  // would fail here.
  expect(saved(app)).toMatchObject([{ input: { childId: childId(app, 'Ella'), behaviourStatus: 3, checkedDate } }]);
  await button(page, words).click();
  // Formatted inside the page, where the foreign time zone applies; outside it, the machine's own
  // zone would decide.
  const today = await page.evaluate(() =>
    new Date().toLocaleDateString('en-US', { month: 'short', day: '2-digit', year: 'numeric' }),
  );
  await button(page, `Change the date: ${today}`).waitFor();

  // Held back again, so the list has to show the new answer before the reply to it.
  control.answers.push({ operation: 'addBehaviourResponse', give: 'late', ms: 1500 });
  await page.getByRole('dialog').getByRole('radio', { name: 'Sometimes' }).click();
  await button(page, 'Back').click();
  expect(await isChosen(page, words, 'Sometimes')).toBe('true');

  // Going down to Not yet asks for a reason first, and the answer counts after Submit.
  await answer(page, words, 'Not yet').click();
  await page.getByRole('checkbox', { name: 'Yes, clicked by mistake' }).click();
  await button(page, 'Submit').click();
  await page.getByText('4/11').waitFor();
  expect(await isChosen(page, words, 'Not yet')).toBe('true');
});

test('an answer that can’t be saved goes back, and the parent is told which', async () => {
  const { page, control } = await openChecklist();
  const { answers } = control;
  const alert = page.getByRole('alertdialog');

  answers.push({ operation: 'addBehaviourResponse', give: 'errors', messages: ['Ella is archived.', 'Ask Erik.'] });
  await answer(page, words, 'Sometimes').click();
  await alert.getByText('Ella is archived.; Ask Erik.').waitFor();
  await button(page, 'OK').click();
  // The touch is undone: the milestone stands at Not yet again, as before it.
  expect(await isChosen(page, words, 'Not yet')).toBe('true');

  await page.context().setOffline(true);
  await answer(page, words, 'Frequently').click();
  // The alert has to name the milestone, since the parent may have gone on to another one by the
  // time a save fails.
  await alert.getByText(words).waitFor();
  await button(page, 'OK').click();
  expect(await isChosen(page, words, 'Not yet')).toBe('true');
  await page.getByText('4/11').waitFor();
});

test('trying again loads the age that was chosen', async () => {
  const { page, control } = await openChecklist();
  const operation = 'milestonesForChildChecklistpage';
  // Two failures of different kinds, one unreadable and one with errors, so the third request is
  // the first to succeed. It still has to ask for the age that was picked and not fall back to the
  // child's own.
  const failures = ['notJson', 'errors'] as const;
  control.answers.push(...failures.map(give => ({ operation, give })));
  await button(page, /^Age/).click();
  await page.getByText('12-15 Months').last().click();
  for (const _failure of failures) {
    await button(page, 'OK').click();
    await button(page, 'Try again').click();
  }
  await page.getByText('10/11').waitFor();
  await button(page, /^Age.*12-15 Months/).waitFor();
});

test('an answer belongs to the child it was given for, whoever is selected when the reply comes', async () => {
  const app = await openChecklist();
  const { page, control, selectChild } = app;
  // The delay is there to span the change of child, so that the reply finds another child selected
  // than the one it belongs to.
  control.answers.push({ operation: 'addBehaviourResponse', give: 'late', ms: 2500 });
  await answer(page, words, 'Sometimes').click();

  await selectChild('Linnea');
  await page.getByRole('radiogroup').first().waitFor();
  // The count doesn't wait, so a group of radios is awaited before it.
  expect(await page.getByText(words).count()).toBe(0);

  await selectChild('Ella');
  await answer(page, words, 'Sometimes').waitFor();
  expect(await isChosen(page, words, 'Sometimes')).toBe('true');
  expect(saved(app)).toMatchObject([{ input: { childId: childId(app, 'Ella'), behaviourStatus: 2 } }]);
});

test('a date of birth that another caregiver has corrected brings the milestones of the right age', async () => {
  const { page, backend } = await openChecklist();
  await button(page, 'Age: 18-24 Months').waitFor();
  const ella = backend.backend.state.children.find(child => child.firstName === 'Ella')!;
  // Three hundred days are not quite ten months, which falls into 9-12 Months; the 150 days
  // further down are not quite five, which falls into 4-6 Months.
  ella.dob = daysAgo(300);
  await button(page, 'Settings').click();
  await button(page, /back/i).click();

  await button(page, 'Age: 9-12 Months').waitFor();
  await page.getByText('9-12 Months', { exact: true }).nth(1).waitFor();
  // A new age in the picker isn't enough; the milestones of the former age have to be gone as
  // well.
  expect(await page.getByText(words).count()).toBe(0);

  ella.dob = daysAgo(150);
  // The page was visible all along, so the event by itself has to make the app ask for the child
  // again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await button(page, 'Age: 4-6 Months').waitFor();
  await page.getByText('4-6 Months', { exact: true }).nth(1).waitFor();
});

test('what could not be loaded says so at once, and is asked for again in its place', async () => {
  const { page, control } = await openApp({ signedIn: true });
  const { answers } = control;
  // The home asks for them first, and once more after the reload.
  await page.getByText('Social Emotional: 0 / 3').waitFor();
  answers.push({ operation: 'getMilestoneAgeBrackets', give: 'errors', messages: ['No ages today.'], times: 2 });
  await page.reload();
  await page.getByText('No ages today.').waitFor();
  // Queued for the overdue milestones alone, so the main list can appear later while this part
  // still fails.
  answers.push({ operation: 'overdueMilestonesForChildByCategoryChecklistpage', give: 'errors' });
  await tab(page, 'Milestones').click();
  // The short timeout holds the app to showing the failure at once.
  await page.getByText('No ages today.').last().waitFor({ timeout: 3000 });

  await button(page, 'Try again').click();
  await button(page, 'OK').click();
  await page.getByText('4/11').waitFor();
  // While the list is being laid out, its end moves away from under the first press.
  await vi.waitFor(
    async () => {
      // A press that finds no hold within a second is passed over. What decides is the heading of
      // the overdue part: as long as it stays away, the press is repeated, for up to twenty
      // seconds in all.
      await button(page, 'Try again')
        .click({ timeout: 1000 })
        .catch(() => undefined);
      await page.getByText('Overdue: Past age brackets').waitFor({ timeout: 3000 });
    },
    { timeout: 20_000 },
  );
  expect(await button(page, 'Try again').count()).toBe(0);
});

test('an age without milestones is not a matter of the connection', async () => {
  const { page } = await openApp({ signedIn: true });
  // Other requests pass through untouched. The one for the ages goes to the backend as well, but
  // its reply is changed on the way back, so that the child's age has no milestones.
  await page.route('**/graphql', async route => {
    if (!route.request().postData()?.includes('getMilestoneAgeBrackets')) return route.continue();
    const answer = await (await route.fetch()).text();
    // The replacement works on the raw text, so it depends on JSON written without spaces around
    // the colon.
    await route.fulfill({ body: answer.replaceAll('"chronology":"2"', '"chronology":"3"') });
  });
  await tab(page, 'Milestones').click();
  await page.getByText('no milestones for your child’s age').waitFor();
  await button(page, /^Age/).click();
  await page.getByText('12-15 Months').last().click();
  // Another age still loads, which shows that the emptiness belongs to the one age and not to the
  // connection.
  await page.getByText('10/11').waitFor();
});

test('choosing the same age again brings what others have said meanwhile', async () => {
  const { page, backend } = await openChecklist();
  await page.getByText('4/11').waitFor();
  const { milestoneAnswers } = backend.backend.state;
  // Asking for status 1 picks the answer of a child who hasn't reached it yet. The change is made
  // in the backend alone, so the count rises from 4 to 5 only if the app asks again for an age
  // that is already chosen.
  milestoneAnswers.find(one => one.milestoneId === 'plays-alongside' && one.status === 1)!.status = 3;
  await button(page, /^Age/).click();
  await page.getByText('18-24 Months').last().click();
  await page.getByText('5/11').waitFor();
});
