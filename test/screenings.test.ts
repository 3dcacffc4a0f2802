/*
 * Runs the autism and developmental screenings in a browser against a backend whose state the
 * tests can read. Each test opens a child through `openFor`, queues late, unreadable or missing
 * answers in `control.answers` just before the press that meets them, and then presses again as a
 * parent would. Progress in percent tells when the page has moved on, and the stored assessments
 * tell whether an answer was counted once.
 */
import { describe, expect, test } from 'vitest';

import { takeAutism } from '../backend/families/screeningResults';
import { button } from './app';
import { acknowledge, answer, completed, openFor, openTab, pressTwice, start } from './screenedFamily';

const AUTISM = 1;

describe('the autism screening', () => {
  test('is created once, and every answer counts once, however often the connection fails', async () => {
    const { page, control, sent, screenings } = await openFor('Ella');
    await openTab(page);
    await start(page).waitFor();
    // The answer takes 300 ms, so the second press falls while the first request is still open and
    // must not create another assessment.
    control.answers.push({ operation: 'createAssessment', give: 'late', ms: 300 });
    await pressTwice(start(page));
    await completed(page, 0);
    expect(sent('createAssessment')).toHaveLength(1);

    await pressTwice(answer(page, 'Yes'));
    await completed(page, 5);
    // first the answer gets lost, then the next question
    await page.context().setOffline(true);
    // Offline, this press never reaches the backend. The next failure is of another kind: the
    // answer gets through, but the question that should follow is unreadable.
    await answer(page, 'No').click();
    await acknowledge(page);
    await page.context().setOffline(false);
    control.answers.push({ operation: 'question', give: 'notJson' });
    await answer(page, 'No').click();
    await acknowledge(page);
    // The page still shows the old question with No chosen, so the parent can press the same
    // answer again.
    expect(await answer(page, 'No').getAttribute('aria-checked')).toBe('true');
    await answer(page, 'No').click();
    await completed(page, 10);
    // Yes is stored as option 1 and No as option 2. Two presses on Yes and three tries at No must
    // leave one entry each.
    expect(screenings(AUTISM)[0].answers.map(({ option }) => option)).toEqual([1, 2]);
  });

  test('goes on where it was left, also when that was while an answer was on its way', async () => {
    const { page, control, screenings } = await openFor('Juno');
    await openTab(page);
    await start(page).click();
    await completed(page, 35);
    // The page is left during these 500 ms. The next start must show 40, which counts the answer
    // under way, and not the old 35.
    control.answers.push({ operation: 'createResponse', give: 'late', ms: 500 });
    await answer(page, 'Yes').click();
    await page.goBack();
    await start(page).click();
    await completed(page, 40);
    // A reload drops what the page held in memory, so the second 40 has to come from what was
    // stored.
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
    // Touches at coordinates skip the checks that a locator makes before it acts, so the test
    // itself waits until this element is gone.
    await page.locator('#touch-pause').waitFor({ state: 'detached' });
    const box = (await answer(page, 'Yes').boundingBox())!;
    // The second tap comes 200 ms after the first at the same point, where the next question may
    // already offer its own Yes. The 400 ms after it give a wrongly counted answer time to show.
    for (const ms of [200, 400]) {
      await page.touchscreen.tap(box.x + 20, box.y + box.height / 2);
      await page.waitForTimeout(ms);
    }
    await completed(page, 40);
    // Each answer is worth 5%: Juno starts with 7 answers at 35%, and one more makes 8 at 40%.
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
    // The loop above ends at 40 + 4 × 5 = 60. Seven more answers lead to 95, which leaves one
    // question for the press that completes the form.
    for (let percent = 65; percent < 100; percent += 5) {
      await answer(page, 'Yes').click();
      await completed(page, percent);
    }
    // This failure shows after Begin. The last question is then still open, and pressing its
    // answer again brings the dialog back.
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
    // Counted after the failure and before the second press: the answer has been stored, so Next
    // should fetch the missing question without sending the answer again.
    const count = sent('createFollowupResponse2').length;
    await next.click();
    await page.getByText('Has she done this several times in the past week?').waitFor();
    expect(sent('createFollowupResponse2'), 'the answer had arrived').toHaveLength(count);
    expect(interview().answers.map(({ isYes }) => isYes)).toEqual([false, true, false]);
    expect(screenings(AUTISM)).toHaveLength(1);
  });
});

test('the developmental form keeps what is filled in on a page, and moves on when the next one is there whole', async () => {
  const { page, control, selectChild } = await openFor('Linnea');
  await openTab(page);
  await start(page).click();
  await completed(page, 40);
  await page.getByRole('checkbox', { name: 'Says it in words' }).click();
  await page.getByRole('radio', { name: 'Almost every time' }).click();
  // One question on the page is still open, so Next brings the hint instead of the next page.
  await button(page, 'Next').click();
  await page.getByText('Please select an option and proceed').waitFor();
  await page.getByRole('radio', { name: 'Plays with them' }).click();
  // The save gets no answer, and the parent cancels meanwhile. Starting again must lead back to
  // the same page at 40%.
  control.answers.push({ operation: 'createResponse', give: 'silence' });
  await button(page, 'Next').click();
  await page.getByRole('link', { name: 'Cancel' }).click();
  await button(page, 'Yes').click();
  await start(page).click();
  await completed(page, 40);
  // Nothing is filled in again before the next press, so getting past the hint shows that the
  // earlier choices were kept. With the following page unreadable the form stays where it is, and
  // a second Next reaches 60%.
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
  // The form of another child, begun meanwhile
  await page.goBack();
  await selectChild('Juno');
  // Juno is offered two screenings. The first button opens the developmental form, while `start`
  // would take the autism one.
  await button(page, 'Start Screening').first().click();
  await page.getByRole('radio', { name: 'Somewhat' }).first().click();
  await page.goBack();
  await selectChild('Linnea');
  await page.reload();
  await openTab(page);
  await start(page).click();
  await completed(page, 60);
  // Juno's choice was made in the same kind of form. If both children shared one draft, it would
  // have replaced Linnea's note.
  expect(await note.inputValue()).toBe('She stumbles a lot.');
});

test('the screenings are those of the selected child, or none', async () => {
  const { page, control, selectChild } = await openFor('Linnea');
  await openTab(page);
  await button(page, '36 Months: Appears to meet expectation').waitFor();
  control.answers.push({ operation: 'clinicalDashboardAssessmentReport', give: 'notJson' });
  await selectChild('Ella');
  await page.getByText('We couldn’t load the screenings.').waitFor();
  // `count()` doesn't wait, so it comes after the error has appeared. Linnea's result must not
  // stay on the page under Ella's name.
  expect(await button(page, '36 Months: Appears to meet expectation').count()).toBe(0);
  await button(page, 'Try again').click();
  await button(page, '12 Months: Discuss with pediatrician').waitFor();

  control.answers.push({ operation: 'getChildAssessment', give: 'notJson' });
  await button(page, 'View All: Development Screening').click();
  await button(page, 'Try again').waitFor();
  // A list that failed to load must not claim to be empty.
  expect(await page.getByText('There are no past screenings').count()).toBe(0);
  await button(page, 'Try again').click();
  await page.getByText('SWYC: 15 Months').waitFor();
});

test('what was taken on another phone meanwhile is not offered again', async () => {
  const { page, backend } = await openFor('Juno');
  await openTab(page);
  await start(page).waitFor();
  const { state } = backend.backend;
  const child = state.children.find(({ firstName }) => firstName === 'Juno')!;
  // Writes straight into the backend's state, so the page has had no part in it and must ask again
  // to learn of it.
  takeAutism(state, { child, userId: state.users[0].id, months: 24 }, 0);
  // The parent looks at this phone again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await button(page, '24 Months: Appears to meet expectation').waitFor();
  // Two screenings could be started before. The wait above makes sure the new result is shown
  // before the buttons are counted.
  expect(await button(page, 'Start Screening').count(), 'the developmental one').toBe(1);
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
  // Without an answer the film still has to close, but it isn't taken as seen: the second `open`
  // waits for it to come again.
  control.answers.push({ operation: 'updateUserProfile', give: 'silence' });
  await button(page, 'Close').click();
  await film.waitFor({ state: 'detached' });
  await page.goBack();
  await open();
  await button(page, 'Close').click();
  // Closing doesn't wait for the request, so the stored flag is polled.
  await expect.poll(() => backend.backend.state.users[0].hasSeenMchatVideo).toBe(true);
});
