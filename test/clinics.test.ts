/*
 * Follows the ties between children and clinics from both sides: a parent invites a clinic by
 * code, or a clinic asks for a child's record and the parent agrees. The clinic's requests are
 * written straight into the test backend, so the app learns of them only by looking after a reload
 * or through a push event. The outcome is read from the backend's state as well as from the
 * screen.
 */
import { expect, test } from 'vitest';

import { CaregiverKind } from '../backend/records/caregivers';
import { newInvitation } from '../backend/subjects/caregivers/invite';
import { button, openApp, pressBack, type RunningApp } from './app';

/**
 * Goes from the child's first name to its id, then keeps the clinics that share a tie with that
 * id. An unknown name throws at the destructuring rather than giving an empty list.
 */
const clinicsOf = ({ backend }: RunningApp, child: string) => {
  const { children, clinics, ties } = backend.backend.state;
  const { id } = children.find(({ firstName }) => firstName === child)!;
  return clinics
    .filter(clinic => ties.some(tie => tie.childId === id && tie.clinicId === clinic.id))
    .map(({ name }) => name);
};

test('a parent invites a clinic by its code, and can correct a refused one', async () => {
  const app = await openApp({ signedIn: true });
  const { page } = app;
  // A locator is looked up anew at each use, so this one serves every opening of the form.
  const code = page.getByRole('textbox', { name: 'Unique clinic code' });
  const openForm = async () => {
    await button(page, 'Invite to the care circle').first().click();
    await button(page, 'Invite Clinic/Provider').click();
  };
  await openForm();
  await code.fill('HARBOR');
  await pressBack(page);
  // Without this wait the next opening could meet the old sheet while it is still leaving.
  await code.waitFor({ state: 'detached' });
  await openForm();
  await code.fill('CLOSED');
  // The delay keeps the request pending long enough for the loading sign to be seen.
  app.control.answers.push({ operation: 'inviteClinic', give: 'late', ms: 1000 });
  await button(page, 'Submit Invite').click();
  // Over the sheet, which it would be of no use under.
  await page.getByRole('dialog').getByLabel('Loading').waitFor();
  await page.getByRole('alertdialog', { name: 'Invalid Code' }).waitFor();
  await button(page, 'OK').click();

  // The form is not opened again here: the refusal has to leave it standing, and `fill` replaces
  // the refused code.
  await code.fill('HARBOR');
  await button(page, 'Submit Invite').click();
  await page.getByRole('alertdialog', { name: 'Clinic has been invited successfully' }).waitFor();
  await button(page, 'Ok').click();
  await code.waitFor({ state: 'detached' });
  expect(clinicsOf(app, 'Ella')).toContain('Harbor Family Clinic');
});

/** A clinic asks for Noah's record. */
function askForNoah({ backend: { backend } }: RunningApp, clinic = 'Harbor Family Clinic') {
  const { children, clinics, users } = backend.state;
  return newInvitation(backend, {
    type: 'PatientInvitationType',
    kind: CaregiverKind.physician,
    childId: children.find(({ firstName }) => firstName === 'Noah')!.id,
    clinicId: clinics.find(({ name }) => name === clinic)!.id,
    recipientId: users.find(({ firstName }) => firstName === 'Maya')!.id,
  });
}

test('an invitation that a notification brings stays open when an earlier look for any has found none', async () => {
  const app = await openApp({ signedIn: true });
  const { page, control, letLateAnswersCome } = app;
  // Lets the first start finish its own requests, so that the queued answer is left for the
  // reload.
  await page.waitForLoadState('networkidle');
  // Without `ms` the answer is held back until `letLateAnswersCome` is called.
  control.answers.push({ operation: 'patientInvitation', give: 'late' });
  await page.reload();
  // An empty queue means that the reloaded app has asked and its answer is now pending. Only then
  // may the invitation be created.
  await expect.poll(() => control.answers).toEqual([]);

  // The push carries just the part after the hyphen: an id ending in "-7" gives "7".
  const detail = { data: { invitation_id: askForNoah(app).id.split('-')[1] }, userInteraction: true };
  await page.evaluate(push => window.dispatchEvent(new CustomEvent('push', { detail: push })), detail);
  const request = page.getByText('The Harbor Family Clinic is happy to introduce you');
  await request.waitFor();
  await letLateAnswersCome();
  expect(await request.count()).toBe(1);
});

test('a clinic that asks for a child’s record gets it when the parent agrees; then the next one asks', async () => {
  const app = await openApp({ signedIn: true });
  const { page } = app;
  // Both requests exist before the reload, so the second has to wait its turn until the first is
  // answered.
  askForNoah(app);
  askForNoah(app, 'Riverside Pediatrics');
  await page.reload();
  await page.getByText('The Harbor Family Clinic is happy to introduce you').waitFor();
  // Asking alone must not create the tie; only the parent's consent does.
  expect(clinicsOf(app, 'Noah')).not.toContain('Harbor Family Clinic');
  await button(page, 'Yes, I accept').click();
  await button(page, 'OK').click();
  await page.getByText('The Riverside Pediatrics is happy to introduce you').waitFor();
  await page.getByRole('button', { name: 'Noah, ' }).waitFor();
  expect(clinicsOf(app, 'Noah')).toContain('Harbor Family Clinic');
});
