/*
 * Takes screenings through refusals, lost answers, passing days and a closed record, and checks
 * that a parent's answers survive or give way as they should. The shared opening leads to a
 * child's list of screenings and hands back a way to let chosen operations fail. Such a failure
 * has to be planned before the press that triggers the request. Some tests also change the
 * service's state behind the app's back, and the app learns of it only with a later request or
 * return.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';

import { findFormQuestion } from '../../backend/content/screenings/development';
import { developmentWindows } from '../../backend/content/screenings/windows';
import type { System } from './engine';
import { onBoth, openPhone } from './journey';
import type { Phone } from './phone';
import { buttons } from './screen';

/** The autism or the developmental screenings of a child whose parent has seen the films */
async function openScreenings(system: System, name: string, view: RegExp) {
  const phone = await openPhone(system, { family: 'screened' });
  // Set before the log-in, so that the films don't stand between the list and the questions.
  Object.assign(phone.me, { hasSeenMchatVideo: true, hasSeenMchatrfVideo: true, hasSeenSwycVideo: true });
  await phone.logIn();
  // Ella is the child shown after the log-in; the others are reached through her name.
  if (name !== 'Ella') {
    await phone.press(/^Ella, /);
    await phone.press(`${name} Lindqvist`);
  }
  await phone.press('Screenings', { role: 'tab' });
  await phone.press(view);
  // Fails once unless told otherwise, so a following 'Try again' gets through.
  const refuse = (operation: string, times = 1) =>
    phone.plan(operation, 'errors', { messages: ['Closed today.'], times });
  return { phone, refuse };
}

onBoth('what was written to a concern stays, whatever the service answers on the way back', async system => {
  const { phone, refuse } = await openScreenings(system, 'Linnea', /^View All: Development/);
  refuse('allSection');
  await phone.press('Start Screening');
  for (const answer of ['Says it in words', 'Almost every time', 'Plays with them', 'Next']) await phone.press(answer);
  await phone.press('Somewhat');
  await phone.type('Add your concerns…', 'She stumbles a lot.');
  await phone.press('Not at all', { place: -1 });
  await phone.press('Next');
  await phone.expect('Family Questions');
  // 99 failures outlast repeated attempts, so the words cannot come from a late success of this
  // request.
  refuse('getAllResponse', 99);
  await phone.press('Back');
  await phone.expect('She stumbles a lot.');
});

onBoth('a page that was left open over night counts on to the next screening', async system => {
  const { phone } = await openScreenings(system, 'Ella', /^View All: Development/);
  const { state, backend } = phone;
  const ella = state.children.find(({ firstName }) => firstName === 'Ella')!;
  // The highest month among her assessments marks the screening she had last, whatever the order
  // of the list.
  const latest = Math.max(
    ...state.assessments.filter(({ childId }) => childId === ella.id).map(({ months }) => months),
  );
  const { to } = developmentWindows.find(({ months }) => months === latest)!;
  // Makes her to - 9 days old by the backend's clock. If the window ended at day 100 she would be
  // 91 days old, and the next screening, from day 101, would be 10 days away.
  ella.dob = dayjs(backend.backend.now())
    .subtract(to - 9, 'day')
    .format('YYYY-MM-DD');
  await phone.leave();
  await phone.comeBack();
  await phone.expect('Available in 10 days!');
  await phone.leave();
  // 1440 minutes are one day, so the open page must now count 9 instead of 10.
  await phone.comeBack({ minutes: 24 * 60 });
  await phone.expect('Available in 9 days!');
});

const secondPage = 'Preschool Pediatric Symptom Checklist';

/** From the second page on, and back to the first: whether that has “Not yet”. */
async function answerOnWayBack(phone: Phone) {
  // Expects the screening to have opened on its second page. Each change of page is checked before
  // the next press, or 'Back' could hit the page that is still leaving.
  await phone.expect(secondPage);
  await phone.press('Next');
  await phone.expectNot(secondPage);
  await phone.press('Back');
  await phone.expect(secondPage);
  await phone.press('Back');
  await phone.expect('Developmental Milestones');
  return buttons(await phone.look(), 'Not yet')[0].isChosen;
}

onBoth(
  'a revision that was left goes on with its own answers, not with those of the earlier screening',
  async system => {
    const { phone, refuse } = await openScreenings(system, 'Ella', /^View All: Development/);
    // The first reading of the answers fails, so the revision begins only after a second attempt.
    refuse('getAllResponse');
    await phone.press('Modify Responses');
    await phone.expect('Closed today.');
    await phone.press('Try again');
    await phone.press('Not yet');
    await phone.press('Next');
    await phone.expect(secondPage);
    // Leaves the revision after its first page was sent. Reopened, it must show the 'Not yet'
    // given there and not the answer of the earlier screening.
    await phone.press('Cancel');
    await phone.press('Yes');
    await phone.press('Modify Responses');
    expect(await answerOnWayBack(phone)).toBe(true);
  },
);

test('a page that has arrived without its answer is neither unsent nor in the way of what came after it', async () => {
  const { phone, refuse } = await openScreenings('android', 'Ella', /^View All: Development/);
  const leave = async () => {
    await phone.press('Cancel');
    await phone.press('Yes');
    await phone.expect('Modify Responses');
    await phone.wait(3);
  };
  await phone.press('Modify Responses');
  await phone.press('Not yet');
  // The page reaches the service but the reply is lost, so the phone has to keep it as unsent
  // until it can read the answers again.
  phone.plan('createResponse', 'lost');
  await phone.press('Next');
  await phone.press('OK');
  // Nobody can tell yet.
  refuse('getAllResponse');
  await leave();
  expect(phone.unsent()).toHaveLength(1);

  // On another phone of hers the answer is taken back.
  const [answer] = phone.state.assessments.at(-1)!.answers;
  const { options } = findFormQuestion(answer.questionId)!.question;
  // Picks the first option that was not chosen: with a, b and c on offer and a stored, the answer
  // becomes b.
  answer.optionIds = options.flatMap(({ id }) => (answer.optionIds.includes(id) ? [] : id)).slice(0, 1);
  await phone.press('Modify Responses');
  // The newer answer on the service wins over the kept page. An unchosen button may have no
  // isChosen at all, hence falsy rather than false.
  expect(await answerOnWayBack(phone)).toBeFalsy();
  expect(phone.unsent()).toEqual([]);
});

onBoth('the interview offers the earlier answers as soon as they can be read', async system => {
  const { phone, refuse } = await openScreenings(system, 'Ida', /^View All: Autism/);
  await phone.press('Take MCHAT R/F Screening');
  await phone.press('Looks up when you call "Look!"');
  await phone.press('Turns to see what surprised you');
  // Only one reading fails, so the retry on the same page must bring the earlier answers.
  refuse('getPreviousLevelYesQuestions');
  await phone.press('Next');
  await phone.expect('Closed today.');
  await phone.press('Try again');
  await phone.press('Turns to see what surprised you');
  await phone.press('Next');
  await phone.expect('Has she done this several times in the past week?');
});

onBoth('questions about a child are left when the child’s record is closed meanwhile', async system => {
  const { phone } = await openScreenings(system, 'Ida', /^View All: Autism/);
  await phone.press('Take MCHAT R/F Screening');
  await phone.expect('Looks up when you call "Look!"');
  const { state, me } = phone;
  const ida = state.children.find(({ firstName }) => firstName === 'Ida')!;
  // Removes only the tie between this parent and Ida; her ties to other children and other
  // people's ties to Ida stay.
  state.ties = state.ties.filter(({ userId, childId }) => userId !== me.id || childId !== ida.id);
  await phone.press('Next');
  await phone.press('OK');
  await phone.expect('You no longer have access to Ida’s record.');
  await phone.press('OK');
  // Closing the message must lead out of the questions and back to the list.
  await phone.expect('Autism Screenings');
});
