/*
 * Drives the journey map in a real browser against a backend whose records and answers each test
 * can shape. The helpers build on each other: one signs in and waits for the milestones, the next
 * goes on to the map and waits until something is drawn there. The tests then judge places by
 * bounding boxes and progress by the labels of the buttons. Failures and delays are queued ahead
 * of the click that causes the request, which is why the last test starts from the milestones and
 * not from the open map.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import type { State } from '../backend/records/state';
import { button, openApp } from './app';

/** The next one that Ella has not reached. */
const words = 'Points to two or more body parts when you ask';
const notLoaded = /couldn’t load the journey/;

/** One milestone on the map; its label says how far the child is. */
const milestone = (page: Page, text: string) => page.getByRole('button', { name: new RegExp(`^${text}\\. `) });
/**
 * Matches a milestone of whichever child is shown, so waiting for it means that the map has been
 * drawn.
 */
const first = (page: Page) => page.getByRole('button', { name: /Typical at/ }).first();

async function openMilestones() {
  const app = await openApp({ signedIn: true });
  await app.page.getByRole('tab', { name: 'Milestones' }).click();
  await app.page.getByRole('radio').first().waitFor();
  return { ...app, ...app.control };
}

async function openJourney() {
  const app = await openMilestones();
  await app.page.getByRole('tab', { name: 'Journey' }).click();
  await first(app.page).waitFor();
  return app;
}

/**
 * Sight is judged by the top edge alone, which must lie inside the viewport and more than 150
 * pixels above its lower end. With a height of 800, a box at 649 counts and one at 650 does not.
 * An element without a box counts as out of sight.
 */
async function isInSight(page: Page, text: string): Promise<boolean> {
  const box = await milestone(page, text).boundingBox();
  return box !== null && box.y >= 0 && box.y < page.viewportSize()!.height - 150;
}

test('the journey opens at the child’s age, and what is marked from it lies behind the child', async () => {
  const { page } = await openJourney();
  expect(await isInSight(page, words)).toBe(true);
  await milestone(page, words).click();
  await page.getByRole('radio', { name: 'Frequently' }).last().click();
  await button(page, 'Back').click();

  await milestone(page, 'Eats with a spoon').waitFor();
  expect(await isInSight(page, 'Eats with a spoon')).toBe(true);
  // The wheel scrolls what lies under the pointer, so the mouse goes over the page first. The
  // negative distance leads up, to what already lies behind the child.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, -1000);
  await page.getByRole('button', { name: new RegExp(`^${words}.*Frequently`) }).waitFor();
});

test('an age that is picked brings its first milestone', async () => {
  const { page } = await openJourney();
  await button(page, /^Age/).last().click();
  await page.getByText('4-6 Months').last().click();
  await page.getByText('4-6m').first().waitFor();
  await button(page, 'Age: 4-6 Months').waitFor();

  await button(page, 'Back to your child’s age').click();
  await button(page, 'Age: 18-24 Months').last().waitFor();
  expect(await isInSight(page, words)).toBe(true);
});

test('an answer that is still on its way, and a journey that can’t be loaded anew, hide nothing that was said', async () => {
  const { page, answers } = await openJourney();
  // The save takes 1.5 seconds and the journey that is asked for anew can't be read, so the new
  // label has to come from what the app itself holds.
  answers.push(
    { operation: 'addBehaviourResponse', give: 'late', ms: 1500 },
    { operation: 'journey', give: 'notJson' },
  );
  await milestone(page, words).click();
  await page.getByRole('radio', { name: 'Frequently' }).last().click();
  await button(page, 'Back').click();
  await page.getByText(notLoaded).waitFor();
  await page.getByRole('button', { name: new RegExp(`^${words}.*Frequently`) }).waitFor();
});

test('with a single milestone behind the child, the line at its age is in sight before the next one', async () => {
  const prepare = (state: State) => {
    const ella = state.children.find(({ firstName }) => firstName === 'Ella')!;
    const today = new Date().toISOString();
    // One month has 28 to 31 days, so forty days are one month and nine to twelve days, which fits
    // the pattern of the line looked for below.
    const dob = new Date(Date.now() - 40 * 24 * 60 * 60 * 1000).toISOString().slice(0, 10);
    Object.assign(ella, { dob, createdAt: today });
    const reached = {
      childId: ella.id,
      milestoneId: 'calms-when-held',
      status: 3 as const,
      checkedDate: today.slice(0, 10),
    };
    // A single answer replaces the whole list, so just one milestone lies behind the child. Fields
    // that are not named above come from the first of the former answers.
    state.milestoneAnswers = [{ ...state.milestoneAnswers[0], ...reached }];
  };
  const { page } = await openApp({ signedIn: true, prepare });
  await page.getByRole('tab', { name: 'Milestones' }).click();
  await page.getByRole('tab', { name: 'Journey' }).click();
  await first(page).waitFor();
  const line = await page
    .getByText(/^1 months \d+ days$/)
    .last()
    .boundingBox();
  const next = await page
    .getByRole('button', { name: /Not yet\. Typical at/ })
    .first()
    .boundingBox();
  const picker = await button(page, /^Age/).last().boundingBox();
  // Boxes are measured from the top of the viewport, so y plus height is the lower edge of the
  // picker. With the line at 200, a next milestone at 240 passes and one at 265 is too far away.
  expect(line!.y).toBeGreaterThan(picker!.y + picker!.height);
  expect(next!.y - line!.y).toBeGreaterThan(25);
  expect(next!.y - line!.y).toBeLessThan(60);
});

test('a journey that comes late or not at all is never shown for another child', async () => {
  const { page, answers, selectChild, letLateAnswersCome } = await openMilestones();
  // Two answers wait for the same operation: the first request is held back, and the one after the
  // switch to Linnea can't be read.
  answers.push({ operation: 'journey', give: 'late' }, { operation: 'journey', give: 'notJson' });
  await page.getByRole('tab', { name: 'Journey' }).click();
  await selectChild('Linnea');

  await page.getByText(notLoaded).waitFor();
  await letLateAnswersCome();
  // The count is taken once, without waiting, so the late answer has to be in before it.
  expect(await first(page).count()).toBe(0);

  await button(page, 'Try again').click();
  await first(page).waitFor();
  expect(await milestone(page, words).count()).toBe(0);
});
