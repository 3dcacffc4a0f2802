/*
 * Drives the classic variant of the signed-in app in a browser and checks both what the screen
 * shows and what the app sends. Each test opens an app of its own and queues prepared answers or
 * upload results in `control` before the step that is to meet them. It then waits for the visible
 * outcome, and two of the tests also read the inputs of the requests behind it.
 */
import { fileURLToPath } from 'node:url';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp, type RunningApp } from './app';

const clip = fileURLToPath(new URL('../backend/content/clips/teddy-kicks-ball.mp4', import.meta.url));
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const link = (page: Page, name: string) => page.getByRole('link', { name, exact: true });
const open = () => openApp({ signedIn: true, isClassic: true });
/**
 * The order of `sent` is kept: the film test takes index 0 for the first attempt and index 1 for
 * the second.
 */
const inputs = ({ sent }: RunningApp, field: string) =>
  sent(field).map(({ variables }) => (variables as { input: object }).input);

test('the classic home: what is put off or tried leaves by itself, and a to-do leads through its screening', async () => {
  const app = await open();
  const { page, control } = app;
  const { answers } = control;
  answers.push({ operation: 'requestForClinicalHistory', give: 'empty' });
  await button(page, 'Download Clinical History').click();
  await page.getByRole('alertdialog', { name: 'Oops!' }).getByRole('button').click();

  const todos = page.getByText('To Do', { exact: true });
  await expect.poll(() => todos.count()).toBe(3);
  await link(page, 'Remind Me Later').nth(1).click();
  await expect.poll(() => todos.count()).toBe(2);
  expect(await page.getByRole('heading', { name: 'Milestones' }).count()).toBe(0);

  const tried = page.getByRole('checkbox', { name: 'Tried it' });
  // Counted before the refused attempt, so the final check shows that two clicks removed exactly
  // one item: the refusal leaves the box unticked and the item in place.
  const count = await tried.count();
  answers.push({ operation: 'developmentalActivityDone', give: 'errors', messages: ['Not now.'] });
  await tried.first().click();
  await page.getByRole('alertdialog', { name: 'Not now.' }).getByRole('button').click();
  expect(await tried.first().getAttribute('aria-checked')).toBe('false');
  await tried.first().click();
  // The item leaves by itself after a while, so this waits longer than the one second that
  // `expect.poll` allows by default.
  await expect.poll(() => tried.count(), { timeout: 5000 }).toBe(count - 1);

  await button(page, 'Start Screening').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Start Screening' }).click();
  await page.getByText('0% Completed').waitFor();
  // Comparing the whole list also proves that the two clicks on Start Screening created a single
  // assessment.
  expect(inputs(app, 'createAssessment')).toEqual([expect.objectContaining({ kind: 1, todoId: expect.any(String) })]);
});

test('the classic screenings are those of the selected child, and a report leads back to its tab', async () => {
  const { page, control, selectChild } = await open();
  await tab(page, 'REPORTS').click();
  // Queued just before the child changes, so that a report answer is still under way while the
  // screen moves on to the other child.
  control.answers.push({ operation: 'clinicalDashboardAssessmentReport', give: 'late', ms: 1500 });
  await selectChild('Linnea');
  await button(page, 'Autism Trend').click();
  await page.getByText('MCHAT: 30 Month').waitFor();
  await tab(page, 'Development').click();
  await button(page, /^About SWYC/)
    .first()
    .click();
  await page.keyboard.press('Escape');
  await page.getByText('There are 12 SWYC forms').waitFor();
  await button(page, 'OK').click();
  await link(page, 'View All').last().click();
  await button(page, 'View Full Report').last().click();
  await page.getByText(/^Linnea Lindqvist \|/).waitFor();
  await button(page, 'Back').click();
  await button(page, 'Begin Screening').waitFor();
  expect(await tab(page, 'Development').getAttribute('aria-selected')).toBe('true');
});

test('a classic milestone counts without its film where that gets lost, and the film can follow', async () => {
  const app = await open();
  const { page, control } = app;
  await tab(page, 'REPORTS').click();
  await button(page, 'Language').click();
  await page.getByText('4/11').waitFor();

  // The wait has to begin before the clicks, and without `await`, or the event could pass before
  // anybody listens.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add video').first().click();
  await button(page, 'Choose from video library').click();
  await (await chooser).setFiles(clip);
  // Only the upload is refused. The milestone itself still goes through, from 4/11 to 5/11, with
  // an input that has no `fileBehaviours`.
  control.uploads.push({ give: 'refuse', status: 403 });
  await button(page, 'Complete').first().click();
  await page.getByText('5/11').waitFor();
  const [first] = inputs(app, 'addBehaviourResponse');
  expect(first).not.toHaveProperty('fileBehaviours');

  // More than one message may be open, and any left over would cover the Save button.
  while (await button(page, 'OK').count()) await button(page, 'OK').first().click();
  await button(page, 'Save').first().click();
  // Until the second request is sent, index 1 is undefined, which fails the check and makes the
  // poll try again.
  await expect.poll(() => inputs(app, 'addBehaviourResponse')[1]).toHaveProperty('fileBehaviours');
  await link(page, 'Uncheck Milestone').first().click();
  await page.getByRole('checkbox', { name: 'Checked off by mistake' }).click();
  await button(page, 'Submit').click();
  await page.getByText('4/11').waitFor();
});
