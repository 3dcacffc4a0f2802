/*
 * Follows reports in a browser, from the last answer of a screening to the report, its next steps
 * and the way back. Most tests start with openFor, whose prepare callback can put records in place
 * before the page is used; the last one opens the classic view instead. Failures are queued in
 * control.answers for a named operation, then the parent's step is repeated. Counts of sent
 * requests and stored screenings show that double presses and second tries leave no duplicates.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { takeAutism, takeDevelopment } from '../backend/families/screeningResults';
import { CaregiverKind, Relation } from '../backend/records/caregivers';
import { newTie } from '../backend/subjects/caregivers/ties';
import { button, openApp } from './app';
import { acknowledge, answer, completed, openFor, openTab, pressTwice, start } from './screenedFamily';

const [AUTISM, DEVELOPMENT] = [1, 3];

/**
 * Pages and sheets lie on top of each other, so the last match is the uppermost one.
 */
const back = (page: Page) => button(page, 'Back').last().click();
const closeSheet = (page: Page) => button(page, 'Close').last().click();
const alert = (page: Page, name: string) => page.getByRole('alertdialog', { name });

/**
 * Expects a page from openFor for a child with this result, and ends at the next steps of the
 * report.
 */
async function openDevelopmentReport(page: Page) {
  await openTab(page);
  await button(page, '12 Months: Discuss with pediatrician').click();
  await button(page, 'Next steps').click();
}

test('the last answer leads to the report, from there to an appointment, and back to the screenings', async () => {
  const { page, control, sent, screenings } = await openFor('Ella', {
    // Puts a screening that is almost done in the record, so the test has just the end of it to
    // answer.
    prepare: (state, child) => takeAutism(state, { child, userId: state.users[0].id, months: 18 }, 9, 19),
  });
  await openTab(page);
  await start(page).click();
  await completed(page, 95);
  // The first report comes unreadable. The parent closes the message and gives the same answer
  // again, which then leads to the report.
  control.answers.push({ operation: 'APIsReportAssessmentQuery', give: 'notJson' });
  await answer(page, 'Yes').click();
  await acknowledge(page);
  await answer(page, 'Yes').click();
  await page.getByText('9 - High Risk of Autism').first().waitFor();
  // The answer was given twice, yet one screening is stored.
  expect(screenings(AUTISM)).toHaveLength(1);

  control.answers.push({ operation: 'reactCaregiversList', give: 'notJson' });
  await button(page, 'Next steps').click();
  await button(page, 'Contact Your Child’s Primary Care Provider').click();
  await button(page, 'Try again').click();
  const request = button(page, 'Request Appointment');
  control.answers.push({ operation: 'requestAppointment', give: 'errors', messages: ['The clinic is closed.'] });
  // A double press must count as one request, which the total further down confirms.
  await pressTwice(request);
  await alert(page, 'Error').getByText('The clinic is closed.').waitFor();
  await acknowledge(page);
  await request.click();
  await alert(page, 'Your request for an appointment has been submitted to Riverside Pediatrics.').waitFor();
  await button(page, 'OK').click();
  await page.getByText('Appointment Requested').waitFor();
  // One request was refused and one accepted; a double press that got through would make three.
  expect(sent('requestAppointment')).toHaveLength(2);

  // Two sheets lie over the report, the request and the next steps, and are closed from the top
  // down.
  await closeSheet(page);
  await closeSheet(page);
  await back(page);
  await page.getByText('MCHAT-R: 18 Month').waitFor();
  await back(page);
  await button(page, '18 Months: Discuss with pediatrician').waitFor();
});

test('the last page of the developmental form leads to its report, and back to the developmental screenings', async () => {
  const { page } = await openFor('Juno', {
    prepare: (state, child) => takeDevelopment(state, { child, userId: state.users[0].id, months: 24 }, [], 4),
  });
  await openTab(page);
  await button(page, 'Start Screening').first().click();
  await completed(page, 80);
  await page.getByRole('radio', { name: '7' }).click();
  await page.getByRole('checkbox', { name: 'Nothing much' }).click();
  await answer(page, 'Yes').click();
  await pressTwice(button(page, 'Next'));
  await page.getByText('Juno Lindqvist | 24 Months').waitFor();
  await back(page);
  // The way back skips the form that was just finished and ends at the list, where the responses
  // can be changed.
  await page.getByRole('link', { name: 'Modify Responses' }).waitFor();
});

test('the interview ends in the report with both results', async () => {
  const { page, sent } = await openFor('Ida');
  await openTab(page);
  await button(page, 'View All: Autism Screening').click();
  await button(page, 'Take MCHAT R/F Screening').click();
  await page.getByRole('checkbox').first().waitFor();
  // Nothing ticked: none of the five answers that stood out was a mistake.
  for (let count = 1; count <= 5; count++) {
    await pressTwice(button(page, 'Next'));
    // The count must grow by exactly one for each page, although Next is pressed twice.
    await expect.poll(() => sent('createFollowupResponse2')).toHaveLength(count);
    // Next has to be ready again before the following round; after the fifth page the report takes
    // its place, so there is nothing to wait for.
    if (count < 5) await expect.poll(() => button(page, 'Next').isEnabled()).toBe(true);
  }
  await button(page, 'Why are there two scores?').click();
  await back(page);
  await page.getByText('MCHAT-R/F: 24 Month').waitFor();
  // Once finished, the interview is no longer offered.
  expect(await button(page, 'Take MCHAT R/F Screening').count()).toBe(0);
});

test('a parent finds help near home, asks for the record, keeps the report and reads what others ask', async () => {
  const { page, control } = await openFor('Ella');
  control.answers.push({ operation: 'APIsReportAssessmentQuery', give: 'notJson' });
  await openTab(page);
  await button(page, '12 Months: Discuss with pediatrician').click();
  await button(page, 'Try again').click();
  await button(page, 'Next steps').click();

  await button(page, 'Self-Refer to EIS (Early Intervention Services)').click();
  await page.getByText("Based on Ella's most recent SWYC results").waitFor();
  await page.getByText('First Steps Twin Cities').waitFor();
  const zip = page.getByPlaceholder('e.g. 98210');
  await zip.fill('55401');
  control.answers.push({ operation: 'eiscenters', give: 'notJson' });
  await button(page, 'Search').click();
  await page.getByText('We couldn’t load the centers near you.').waitFor();
  await button(page, 'Search').click();
  // The center of the first search has to vanish, which shows that the new results replace the old
  // ones and aren't added to them.
  await page.getByText('First Steps Twin Cities').waitFor({ state: 'detached' });
  await page.getByText('Riverbend Early Intervention').waitFor();

  const history = button(page, 'Download Clinical History');
  control.answers.push({ operation: 'requestForClinicalHistory', give: 'errors', messages: ['Not today.'] });
  await history.click();
  await alert(page, 'Oops!').getByText('Not today.').waitFor();
  await alert(page, 'Oops!').getByRole('button').click();
  await history.click();
  await alert(page, 'Requested Successfully!').getByRole('button').click();
  await closeSheet(page);
  await closeSheet(page);

  // The popup is awaited from before the press, since it may open at once.
  const opened = page.waitForEvent('popup');
  await button(page, 'Download Report').click();
  await opened;

  // The questions come a second late, so the search is typed before they are there and has to
  // apply to them when they arrive.
  control.answers.push({ operation: 'faqs', give: 'late', ms: 1000 });
  await page.getByRole('tab', { name: 'Faq' }).click();
  await page.getByPlaceholder('Search').fill('Family');
  await button(page, 'Why are there questions about our family?').click();
  // Read after the matching question was found, so the list is loaded and the other one is missing
  // because of the search.
  expect(await page.getByText('How long does the screening take?').count()).toBe(0);
  await back(page);
  await button(page, '12 Months: Discuss with pediatrician').waitFor();
});

test('a daycare is asked about the child of the report; what was lost on the way can be sent again', async () => {
  // Set inside prepare, which runs before openFor returns, and needed at the end to check whom the
  // request names.
  let daycareId = '';
  const { page, control, sent, screenings } = await openFor('Ella', {
    prepare(state, { id: childId }) {
      const { id: userId } = state.users.find(({ firstName }) => firstName === 'Little Oaks')!;
      daycareId = newTie(state, { childId, userId, kind: CaregiverKind.daycare, relation: Relation.daycare }).id;
    },
  });
  await openDevelopmentReport(page);
  await button(page, 'Request Daycare/Nanny Screening').click();
  // Nobody is chosen yet, and a request without a recipient must not go out.
  expect(await button(page, 'Submit Request').isDisabled()).toBe(true);
  await page.getByRole('checkbox', { name: 'Little Oaks' }).click();
  control.answers.push({ operation: 'reactRequestDaycare', give: 'notJson' });
  await button(page, 'Submit Request').click();
  await alert(page, 'Oops').getByRole('button').click();
  // The choice made before the failure is still there, so one press is enough to send the request
  // again.
  await button(page, 'Submit Request').click();
  await alert(page, 'Requested successfully!').getByRole('button').click();
  await button(page, 'Submit Request').waitFor({ state: 'detached' });
  // The request names the latest developmental screening, and the daycare by the id of its tie to
  // the child, not by its user id.
  expect(sent('reactRequestDaycare').at(-1)!.variables).toMatchObject({
    input: { assessmentId: screenings(DEVELOPMENT).at(-1)!.id, villagers: [daycareId] },
  });
});

test('a report opened at a section stays there while answers come in above it, and begins anew after the questions', async () => {
  const { page, selectChild, control, letLateAnswersCome } = await openApp({ signedIn: true, isClassic: true });
  await page.getByRole('tab', { name: 'REPORTS' }).click();
  await selectChild('Linnea');
  await button(page, 'Autism Trend').click();
  await page.getByRole('tab', { name: 'Development' }).click();
  await page.getByRole('link', { name: 'View All', exact: true }).last().click();
  await button(page, 'Follow-up Areas').nth(3).click();
  // Two answers are held back until letLateAnswersCome, so the section is opened while parts of
  // the report are still missing.
  control.answers.push({ operation: 'getAllResponse', give: 'late', times: 2 });
  await page.getByText('Family / Environment').last().click();

  // Gives the distance of a heading from the top of the view. It is negative once the heading has
  // been scrolled out above, and 0 stands for a heading without a box.
  const placeOf = async (name: string) => (await page.getByRole('heading', { name }).boundingBox())?.y ?? 0;
  const section = () => placeOf('Family Questions');
  await expect.poll(section).toBeLessThan(844);
  await page.getByText('Responses To Discuss with pediatrician').first().waitFor();
  await letLateAnswersCome();
  // What has just come in lies above the section and would push it down; it must still be in view.
  expect(await section()).toBeGreaterThan(0);
  expect(await section()).toBeLessThan(844);

  await page.getByRole('tab', { name: 'Faq' }).click();
  await page.getByPlaceholder('Search').waitFor();
  await page.getByRole('tab', { name: 'OVERVIEW' }).click();
  // After the questions the report starts at its top again. Had it kept the old place, this
  // heading would lie above the view with a negative distance.
  await expect.poll(() => placeOf('Linnea Lindqvist |')).toBeGreaterThan(0);
});
