import type { Locator, Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';

import { startFamily } from '../backend/families';
import { button, openApp } from './app';

const AUTISM = 1;

/** A family whose parent has seen the films, unless `isNew`; the child is selected. */
async function openFor(name: string, { isNew = false, thumb = 'calm' } = {}) {
  const { state } = startFamily('screened', new Date());
  Object.assign(state.users[0], { password: 'sunny-garden-8' });
  if (!isNew)
    Object.assign(state.users[0], { hasSeenMchatVideo: true, hasSeenMchatrfVideo: true, hasSeenSwycVideo: true });
  const stored = { phone: JSON.stringify({ thumb }) };
  const app = await openApp({ family: state, signedIn: true, stored });
  const child = state.children.find(({ firstName }) => firstName === name)!;
  if (name !== 'Ella') {
    await app.page.getByRole('button', { name: 'Ella, ' }).click();
    await button(app.page, `${name} Lindqvist`).click();
  }
  await app.page.getByRole('button', { name: `${name}, ` }).waitFor();
  const { backend } = app.backend;
  return {
    ...app,
    control: backend.control,
    sent: (field: string) => backend.control.received.filter(({ fields }) => fields?.includes(field)),
    screenings: (kind: number) =>
      backend.state.assessments.filter(one => one.childId === child.id && one.kind === kind),
    interview: () => backend.state.interviews.find(({ childId }) => childId === child.id)!,
  };
}

const openTab = (page: Page) => page.getByRole('tab', { name: 'Screenings' }).click();
const start = (page: Page) => button(page, 'Start Screening').last();
const answer = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).last();
const completed = (page: Page, percent: number) => page.getByText(`${percent}% Completed`, { exact: true }).waitFor();
const acknowledge = (page: Page) => page.getByRole('alertdialog', { name: 'Error' }).getByRole('button').click();

/** Two presses before the page could say that the first one counts */
const pressTwice = (control: Locator) =>
  control.evaluate(element => {
    (element as HTMLElement).click();
    (element as HTMLElement).click();
  });

describe('the autism screening', () => {
  test('is created once, and every answer counts once, however often the connection fails', async () => {
    const { page, control, sent, screenings } = await openFor('Ella');
    await openTab(page);
    await start(page).waitFor();
    control.answers.push({ operation: 'createAssessment', give: 'late', ms: 300 });
    await pressTwice(start(page));
    await completed(page, 0);
    expect(sent('createAssessment')).toHaveLength(1);

    await pressTwice(answer(page, 'Yes'));
    await completed(page, 5);
    // first the answer gets lost, then the next question
    await page.context().setOffline(true);
    await answer(page, 'No').click();
    await acknowledge(page);
    await page.context().setOffline(false);
    control.answers.push({ operation: 'question', give: 'notJson' });
    await answer(page, 'No').click();
    await acknowledge(page);
    expect(await answer(page, 'No').getAttribute('aria-checked')).toBe('true');
    await answer(page, 'No').click();
    await completed(page, 10);
    expect(screenings(AUTISM)[0].answers.map(({ option }) => option)).toEqual([1, 2]);
  });

  test('goes on where it was left, also when that was while an answer was on its way', async () => {
    const { page, control, screenings } = await openFor('Juno');
    await openTab(page);
    await start(page).click();
    await completed(page, 35);
    control.answers.push({ operation: 'createResponse', give: 'late', ms: 500 });
    await answer(page, 'Yes').click();
    await page.goBack();
    await start(page).click();
    await completed(page, 40);
    await page.reload();
    await openTab(page);
    await start(page).click();
    await completed(page, 40);
    expect(screenings(AUTISM)).toHaveLength(1);
  });

  test('takes two taps on an answer as one', async () => {
    const { page, screenings } = await openFor('Juno', { thumb: 'tired' });
    await openTab(page);
    await start(page).click();
    await completed(page, 35);
    await page.locator('#touch-pause').waitFor({ state: 'detached' });
    const box = (await answer(page, 'Yes').boundingBox())!;
    for (const ms of [200, 400]) {
      await page.touchscreen.tap(box.x + 20, box.y + box.height / 2);
      await page.waitForTimeout(ms);
    }
    await completed(page, 40);
    expect(screenings(AUTISM)[0].answers).toHaveLength(8);
  });

  test('leads through one interview to the result, at each loss by one more press', async () => {
    const { page, control, sent, interview, screenings } = await openFor('Juno');
    await openTab(page);
    await start(page).click();
    // two more answers that speak for a risk, beside the one there is
    for (const [i, name] of ['No', 'No', 'No', 'Yes', 'No'].entries()) {
      await answer(page, name).click();
      await completed(page, 40 + i * 5);
    }
    for (let percent = 65; percent < 100; percent += 5) {
      await answer(page, 'Yes').click();
      await completed(page, percent);
    }
    control.answers.push({ operation: 'createFollowupAssessment2', give: 'notJson' });
    await pressTwice(answer(page, 'Yes'));
    await page
      .getByRole('alertdialog', { name: 'MCHAT-R/F Required' })
      .getByText(/^Based on your answers, Juno/)
      .waitFor();
    await button(page, 'Begin').click();
    await acknowledge(page);
    await answer(page, 'Yes').click();
    await button(page, 'Begin').click();

    const next = button(page, 'Next');
    const sign = page.getByRole('checkbox', { name: 'Looks up when you call "Look!"' });
    await sign.click();
    control.answers.push({ operation: 'followupAssessment2', give: 'notJson' });
    await next.click();
    await acknowledge(page);
    const count = sent('createFollowupResponse2').length;
    await next.click();
    await page.getByText('Has she done this several times in the past week?').waitFor();
    expect(sent('createFollowupResponse2'), 'the answer had arrived').toHaveLength(count);
    expect(interview().answers.map(({ isYes }) => isYes)).toEqual([false, true, false]);
    expect(screenings(AUTISM)).toHaveLength(1);
  });
});

test('the developmental form keeps what is filled in on a page, and moves on when the next one is there whole', async () => {
  const { page, control } = await openFor('Linnea');
  await openTab(page);
  await start(page).click();
  await completed(page, 40);
  await page.getByRole('checkbox', { name: 'Says it in words' }).click();
  await page.getByRole('radio', { name: 'Nearly every time' }).click();
  await button(page, 'Next').click();
  await page.getByText('Please select an option and proceed').waitFor();
  await page.getByRole('radio', { name: 'Plays with them' }).click();
  control.answers.push({ operation: 'getAllResponse', give: 'notJson' });
  await button(page, 'Next').click();
  await acknowledge(page);
  await button(page, 'Next').click();
  await completed(page, 60);

  const note = page.getByPlaceholder('Add your concerns…');
  await page.getByRole('radio', { name: 'Somewhat' }).first().click();
  await note.fill('She stumbles a lot.');
  await button(page, 'Back').click();
  await completed(page, 40);
  expect(await page.getByRole('checkbox', { name: 'Says it in words' }).getAttribute('aria-checked')).toBe('true');
  await page.reload();
  await openTab(page);
  await start(page).click();
  await completed(page, 60);
  expect(await note.inputValue()).toBe('She stumbles a lot.');
});

test('the screenings are those of the selected child, or none', async () => {
  const { page, control } = await openFor('Linnea');
  await openTab(page);
  await button(page, '36 Months: Appears to meet expectation').waitFor();
  control.answers.push({ operation: 'clinicalDashboardAssessmentReport', give: 'notJson' });
  await page.getByRole('button', { name: 'Linnea, ' }).click();
  await button(page, 'Ella Lindqvist').click();
  await page.getByText('We couldn’t load the screenings.').waitFor();
  expect(await button(page, '36 Months: Appears to meet expectation').count()).toBe(0);
  await button(page, 'Try again').click();
  await button(page, '12 Months: Discuss with pediatrician').waitFor();

  control.answers.push({ operation: 'getChildAssessment', give: 'notJson' });
  await button(page, 'View All: Development Screening').click();
  await button(page, 'Try again').waitFor();
  expect(await page.getByText('There are no past screenings').count()).toBe(0);
  await button(page, 'Try again').click();
  await page.getByText('SWYC: 15 Months').waitFor();
});

test('a film closes at once, and has been seen when the service knows it', async () => {
  const { page, control, backend } = await openFor('Ella', { isNew: true });
  const film = page.getByRole('dialog', { name: 'Introduction' });
  const open = async () => {
    await openTab(page);
    await start(page).click();
    await film.waitFor();
    await film.locator('video').evaluate(video => (video as HTMLVideoElement).play());
  };
  await open();
  control.answers.push({ operation: 'updateUserProfile', give: 'silence' });
  await button(page, 'Close').click();
  await film.waitFor({ state: 'detached' });
  await page.goBack();
  await open();
  await button(page, 'Close').click();
  await expect.poll(() => backend.backend.state.users[0].hasSeenMchatVideo).toBe(true);
});
