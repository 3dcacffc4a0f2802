/*
 * Follows what a parent records, from the first press to what the service holds: screening
 * answers, a milestone and a journal entry with a photo. The screenings are judged by the screen
 * alone, while the other tests also read the phone's state after a wait, because sending goes on
 * after the press.
 */
import { readFile } from 'node:fs/promises';
import { expect } from 'vitest';

import { onBoth, openMilestone, openNewEntry, openPhone } from './journey';

onBoth('a screening leads from its start to its report', async system => {
  const phone = await openPhone(system, { family: 'screened' });
  await phone.logIn();
  await phone.press('Screenings', { role: 'tab' });
  await phone.press('Start Screening');
  await phone.press('Close');
  // What a child without any sign of autism does; three of the questions are turned round.
  for (let question = 1; question <= 20; question++) {
    // Progress counts the questions already answered: 0% at the first, 95% at the twentieth.
    await phone.expect(`${(question - 1) * 5}% Completed`);
    await phone.press([2, 5, 12].includes(question) ? 'No' : 'Yes');
  }
  // The anchor keeps a score such as 10 or 20 from passing as 0.
  await phone.expect(/^0 - Low Risk/);
});

onBoth('back leads out of the interview, past the screening that it belongs to', async system => {
  const phone = await openPhone(system, { family: 'screened' });
  await phone.logIn();
  await phone.press('Screenings', { role: 'tab' });
  await phone.press(/Choose a child/);
  await phone.press(/^Juno/);
  await phone.press('Start Screening', { place: 1 });
  await phone.press('Close');
  // Seven were answered on another day; the rest speaks for a risk often enough.
  for (let question = 8; question <= 20; question++) {
    // Starts at 35% for question 8, which proves that the seven earlier answers were taken over.
    await phone.expect(`${(question - 1) * 5}% Completed`);
    // Questions 8 to 10 get 'No' and 12 gets 'Yes', each the opposite of the answers that score 0
    // in the test above.
    await phone.press(question <= 10 ? 'No' : 'Yes');
  }
  await phone.press('Begin');
  await phone.press('Close');
  await phone.back();
  await phone.expect('we strongly recommend that you complete this follow-up');
  await phone.press('ok');
  await phone.expect('Take MCHAT R/F Screening');
});

onBoth('a milestone that is answered reaches the service', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await openMilestone(phone);
  await phone.press('Frequently');
  await phone.wait(2);
  const answer = phone.state.milestoneAnswers.at(-1);
  expect(answer).toMatchObject({ milestoneId: 'names-body-parts', status: 3, userId: phone.me.id });
  await phone.back();
  await phone.expect('2 of 3 achieved');
});

onBoth('words for the journal outlive the app, and arrive with their photo', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await openNewEntry(phone);
  await phone.type('Jot a note...', 'First steps');
  await phone.leave();
  // The entry was never logged, so its words can only come back from what the phone kept.
  await phone.restart();

  await openNewEntry(phone);
  await phone.expect('First steps');
  await phone.press('Add media');
  await phone.press('Camera Roll');
  await phone.expect('Remove photo 1');
  await phone.press('Log Entry');
  await phone.expect('Journal Timeline');
  await phone.wait(10);
  const entry = phone.state.journal.at(-1)!;
  const photo = phone.state.uploads.at(-1)!;
  // The photo must hang on this very entry and be confirmed, not merely uploaded.
  expect([entry.description, photo.ownerId, photo.isConfirmed]).toEqual(['First steps', entry.id, true]);
  expect(await readFile(photo.file!.path, 'utf8')).toMatch(/^file:.+\.jpg$/);
  // Neither the words nor the photo stay behind.
  expect(phone.kept().files).toEqual([]);
  expect(phone.unsent()).toEqual([]);
});
