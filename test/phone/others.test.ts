/*
 * Plays journeys on a simulated Android phone whose knowledge has gone stale. A journey first lets
 * the phone read the backend's state, then changes that state directly, as the other parent would,
 * and goes on pressing buttons. `phone.plan` spoils the next request of a name: 'errors' refuses
 * it, while 'lost' lets it take effect but drops the answer. The checks compare what the phone
 * shows with what the backend holds, so the order of reading, changing and pressing matters.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';

import { openMilestone, openPhone } from './journey';
import type { Phone } from './phone';
import { buttons } from './screen';

/* The other parent was faster, or an earlier try has arrived without its answer: nothing is undone or done twice. */

const refusal = { messages: ['Closed today.'] };
/**
 * Counts from the backend's clock, not the computer's, so that the days agree with what the app is
 * told.
 */
const daysAgo = (phone: Phone, days: number) => dayjs(phone.backend.backend.now()).subtract(days, 'day');
const dayOf = (day: dayjs.Dayjs) => day.format('YYYY-MM-DD');

/**
 * Returns the backend's own record, not a copy: changing it changes the backend, and a record kept
 * by a test shows later changes too. The child and the answer must exist.
 */
function answerTo({ state }: Phone, milestone: string) {
  const ella = state.children.find(({ firstName }) => firstName === 'Ella')!;
  return state.milestoneAnswers.find(({ childId, milestoneId }) => childId === ella.id && milestoneId === milestone)!;
}
/** What the father says on his phone, ten days after it happened. */
function answerElsewhere(phone: Phone, milestone: string, status: number) {
  // Only a status above 1 has a day: 3 gets the day ten days ago, 0 and 1 get `null`.
  const checkedDate = status > 1 ? dayOf(daysAgo(phone, 10)) : null;
  return Object.assign(answerTo(phone, milestone), { status, checkedDate, checkedAt: null });
}

async function openWords(picks: string[] = []) {
  const phone = await openPhone('android', { picks });
  await phone.logIn();
  await openMilestone(phone, /^Puts two words together/);
  // Waiting for the old answer makes sure that the phone has read it before a test changes it
  // behind its back.
  await phone.expect('Partially achieved on');
  return phone;
}

test('a film leaves a milestone’s answer and its day as the other parent has just given them', async () => {
  const phone = await openWords(['words.mp4']);
  const answer = answerElsewhere(phone, 'two-words-together', 3);
  // Copied before the upload, since `answer` is the live record and comparing it with itself would
  // prove nothing.
  const { status, checkedDate, id } = answer;
  const upload = async () => {
    await phone.press('Upload Video');
    await phone.press('Camera Roll');
  };
  phone.plan('addBehaviourResponse', 'lost');
  await upload();
  await phone.press('OK');
  await phone.press('Try again');
  // The phone had shown “Partially achieved on”, so this wording can only come from the other
  // parent's answer.
  await phone.expect('Achieved on');
  expect(answer).toMatchObject({ status, checkedDate });
  expect(phone.state.uploads.at(-1)).toMatchObject({ ownerId: id, isConfirmed: true });
  // The backend forgets the film while the phone still shows it, so the deletion below is for
  // something already gone.
  phone.state.uploads = phone.state.uploads.filter(({ ownerId }) => ownerId !== id);
  await phone.press('Delete video 1');
  await phone.press('Yes');
  await phone.wait(3);
  await phone.expectNot('Delete video 1');

  // If the milestone can't be read first, the film must not be sent: the number of upload requests
  // has to stay the same.
  phone.plan('behaviourDetail', 'errors', refusal);
  const requests = phone.sent('addBehaviourResponse').length;
  await upload();
  await phone.expect('Closed today.');
  expect(phone.sent('addBehaviourResponse')).toHaveLength(requests);
});

test('another day changes nothing but the day, and what has been taken back gets none', async () => {
  const phone = await openWords();
  const answer = answerElsewhere(phone, 'two-words-together', 3);
  const pick = async (day: dayjs.Dayjs) => {
    // Sets the day that the phone's date dialog gives back when “OK” is pressed.
    phone.settings.date = dayOf(day);
    await phone.press(/^Change the date/);
    await phone.press('OK');
  };
  const day = daysAgo(phone, 5);
  await pick(day);
  await phone.expect('Achieved on');
  await phone.expect(`Change the date: ${day.format('MMM DD, YYYY')}`);
  // The status is still the other parent's 3, not the partial one that the phone showed before;
  // only the day moved from ten days ago to five.
  expect(answer).toMatchObject({ status: 3, checkedDate: dayOf(day) });

  // Status 1 clears the day. The phone still shows the milestone as achieved, so picking a day has
  // to end in a message and an empty date.
  answerElsewhere(phone, 'two-words-together', 1);
  await pick(daysAgo(phone, 3));
  await phone.expect(/was changed back to “Not yet,”/);
  await phone.press('OK');
  await phone.expect('MM/DD/YYYY');
  expect(answer).toMatchObject({ status: 1, checkedDate: null });
});

test('“Not yet” takes back what the other parent has seen meanwhile only with a reason', async () => {
  const phone = await openPhone('android');
  // Set before logging in, so that the phone starts with an unanswered milestone and a count of 0.
  Object.assign(answerTo(phone, 'plays-alongside'), { status: 0 });
  await phone.logIn();
  await phone.press('Milestones', { role: 'tab' });
  await phone.expect('Soc/Emo: 0 of 3');
  const answer = answerElsewhere(phone, 'plays-alongside', 3);
  const { checkedDate } = answer;
  await phone.press('Not yet', { place: 2 });
  await phone.expect('Are you sure?');
  // The question alone changes nothing; status and day go only after a reason has been submitted.
  expect(answer).toMatchObject({ status: 3, checkedDate });
  await phone.press('Yes, clicked by mistake');
  await phone.press('Submit');
  await phone.expect('Soc/Emo: 0 of 3');
  expect(answer).toMatchObject({ status: 1, checkedDate: null });

  await phone.leave();
  answerElsewhere(phone, 'plays-alongside', 3);
  await phone.comeBack({ minutes: 10 });
  // Status 3 counts as reached, so coming back after ten minutes has to raise the count from 0 to
  // 1.
  await phone.expect('Soc/Emo: 1 of 3');
});

test('what was seen in a video isn’t confirmed over the other parent’s answer, but one’s own can be put right', async () => {
  const phone = await openPhone('android');
  await phone.logIn();
  await phone.press(/^Smart Detection, /);
  await phone.expect(/^Uses two toys together/);
  const answer = answerElsewhere(phone, 'combines-toys', 3);
  const { checkedDate } = answer;
  await phone.press('Sometimes');
  await phone.expect(/has already been answered: Frequently/);
  await phone.press('OK');
  expect(answer).toMatchObject({ status: 3, checkedDate });

  await phone.expect(/^Plays happily next to/);
  // On a slow connection the second choice is made while the first may still be on its way.
  // “Sometimes” is 2 and “Frequently” 3, and the later one has to win without being taken for the
  // other parent's answer.
  phone.settings.connection = 'slow';
  await phone.press('Sometimes');
  await phone.press('Frequently');
  await phone.wait(40);
  await phone.expect(/^Scribbles/);
  expect(answerTo(phone, 'plays-alongside')).toMatchObject({ status: 3 });
});

const grandmother = 'Ingrid Lindqvist';
async function openCaregiver() {
  const phone = await openPhone('android');
  await phone.logIn();
  await phone.press('Caregivers', { place: -1 });
  await phone.press(/^Family & Friends/);
  await phone.press(`More for ${grandmother}`);
  await phone.expect('Can perform screenings');
  const { id } = phone.state.users.find(({ firstName }) => firstName === 'Ingrid')!;
  return { phone, tie: phone.state.ties.find(({ userId }) => userId === id)! };
}

test('“Archive” never lets a caregiver in again', async () => {
  const { phone, tie } = await openCaregiver();
  // The open menu still offers “Archive” although the caregiver is archived by now. Simply
  // switching the state over would let her in again.
  tie.isActive = false;
  await phone.press('Archive');
  await phone.expect('Archived');
  await phone.press(`More for ${grandmother}`);
  await phone.press('Restore');
  await phone.expectNot('Archived');
  expect(tie.isActive).toBe(true);

  await phone.press(`More for ${grandmother}`);
  // Without a fresh list the app can't tell which way the switch would go, so it has to leave the
  // caregiver active.
  phone.plan('reactCaregiversList', 'errors', refusal);
  await phone.press('Archive');
  await phone.press('OK');
  expect(tie.isActive).toBe(true);
  // The switch arrives but its answer doesn't. The menu still has to turn to “Restore”, or a
  // second press would undo the first.
  phone.plan('toggleArchiveVillager', 'lost');
  await phone.press('Archive');
  await phone.press('OK');
  await phone.expect('Restore');
  expect(tie.isActive).toBe(false);

  // Now the backend has no tie left to remove, which has to end like a normal removal, without a
  // dialog.
  phone.state.ties = phone.state.ties.filter(other => other !== tie);
  await phone.press('Remove');
  await phone.press('Yes, Remove');
  await phone.expectNot(grandmother);
  expect((await phone.look()).dialog).toBeUndefined();
});

test('a permission shows as it was last set, also when the list can’t be read again', async () => {
  const { phone, tie } = await openCaregiver();
  const isOn = async () => buttons(await phone.look(), 'Can perform screenings')[0].isChosen;
  // The permission itself is saved; only reading the list afterwards fails. The reopened menu must
  // not fall back to the old list, where it was on.
  phone.plan('reactCaregiversList', 'errors', refusal);
  await phone.press('Can perform screenings');
  await phone.wait(3);
  await phone.press('Close');
  await phone.press(`More for ${grandmother}`);
  expect([await isOn(), tie.isScreeningAllowed]).toEqual([false, false]);
});

test('a notification that is gone leaves the list without a word', async () => {
  const phone = await openPhone('android');
  await phone.logIn();
  await phone.press(/^Notifications/);
  const remove = (name: RegExp) => phone.perform('delete', name);
  await phone.expect(/^How is Ella doing/);
  // The first try deletes the notification without the phone learning of it, so the second one
  // asks for something that no longer exists.
  phone.plan('clearNotification', 'lost');
  await remove(/^How is Ella doing/);
  await phone.press('OK');
  await remove(/^How is Ella doing/);
  await phone.wait(3);
  await phone.expectNot(/^How is Ella doing/);
  expect((await phone.look()).dialog).toBeUndefined();

  phone.plan('clearNotification', 'errors', refusal);
  await remove(/^Ingrid has joined/);
  await phone.press('OK');
  await phone.expect(/^Ingrid has joined/);
});

test('a film that the other parent has deleted can be deleted, and one that is refused stays', async () => {
  const phone = await openPhone('android');
  await phone.logIn();
  await phone.press('Activities', { role: 'tab' });
  await phone.press(/^Kitchen band/, { place: -1 });
  await phone.expect('Delete video 1');
  const remove = async () => {
    await phone.press('Delete video 1');
    await phone.press('Yes');
    await phone.wait(3);
  };
  phone.plan('deleteActivitiesMultimedia', 'errors', refusal);
  await remove();
  await phone.press('OK');
  await phone.expect('Delete video 1');
  // Stands for the other parent's deletion: the same steps that were refused before now have to
  // remove the film quietly.
  phone.state.uploads = [];
  await remove();
  await phone.expectNot('Delete video 1');
  expect((await phone.look()).dialog).toBeUndefined();
});

test('an entry whose deletion lost its answer leaves the journal at the second try, and one that is refused stays', async () => {
  const phone = await openPhone('android');
  await phone.logIn();
  await phone.press('Journal', { place: -1 });
  await phone.press(/^Options: Feeds the teddy/);
  const remove = async () => {
    await phone.press('Delete Post');
    await phone.press('Yes');
    await phone.wait(3);
  };
  // The order matters: the refusal leaves the entry in place, and the lost answer then deletes it,
  // so the third try finds nothing to delete.
  for (const give of ['errors', 'lost'] as const) {
    phone.plan('deleteJournal', give);
    await remove();
    await phone.press('OK');
  }
  await remove();
  await phone.expect('Journal Timeline');
  await phone.expectNot(/^Options: Feeds the teddy/);
});

test('an answer that the other parent has put back shows so on the next visit', async () => {
  const phone = await openPhone('android');
  // Gives one value for each “Sometimes” button, in the order of the screen.
  const chosen = async () => buttons(await phone.look(), 'Sometimes').map(({ isChosen }) => isChosen);
  const open = async () => {
    await phone.press('Milestones', { role: 'tab' });
    await phone.expect('Soc/Emo: 0 of 3');
    await phone.wait(3);
  };
  Object.assign(answerTo(phone, 'plays-alongside'), { status: 1 });
  await phone.logIn();
  await open();
  const before = await chosen();
  // Counts from 0, like the list from `chosen`, so the same number finds the button and its value.
  const place = 2;
  await phone.press('Sometimes', { place });
  await phone.wait(3);
  expect(answerTo(phone, 'plays-alongside').status).toBe(2);
  expect((await chosen())[place]).toBe(true);

  answerElsewhere(phone, 'plays-alongside', 1);
  await phone.press('Home', { role: 'tab' });
  await open();
  // Comparing the whole list also shows that no other milestone's choice has changed.
  expect(await chosen()).toEqual(before);
});

test('who comes back to an open milestone or to the journal sees what was added meanwhile', async () => {
  const phone = await openWords();
  const returnLater = async () => {
    await phone.leave();
    await phone.comeBack({ minutes: 10 });
  };
  Object.assign(answerElsewhere(phone, 'two-words-together', 3), { note: 'More milk' });
  await returnLater();
  await phone.expect('More milk');
  await phone.expect(/^Achieved on/);
  // Coming back without a connection must not bother the parent with a dialog.
  phone.settings.connection = 'none';
  await returnLater();
  await phone.wait(3);
  expect((await phone.look()).dialog).toBeUndefined();

  phone.settings.connection = 'good';
  await phone.back();
  await phone.press('Home', { role: 'tab' });
  await phone.press('Journal', { place: -1 });
  await phone.expect(/^Feeds the teddy/);
  phone.state.journal.find(({ description }) => description.startsWith('Feeds the teddy'))!.description = 'First snow';
  await returnLater();
  await phone.expect('First snow');
});

test('a note that is still being written when the parent comes back leaves what somebody else has written', async () => {
  const phone = await openWords();
  phone.settings.connection = 'none';
  await phone.type('Leave a note', 'More milk');
  await phone.expect(/Your note is saved on this phone/);
  await phone.wait(1);
  await phone.press('OK');
  await phone.leave();
  // Written while the parent's own note has reached only the phone, so the two have to be joined
  // later.
  answerTo(phone, 'two-words-together').note = 'Grandma: more soup';
  phone.settings.connection = 'good';
  await phone.comeBack({ minutes: 10 });
  await phone.wait(3);
  await phone.type('Leave a note', 'More milk and cake');
  await phone.back();
  await phone.wait(3);
  // The other note comes first, then an empty line, then the parent's latest text. “More milk”
  // appears once, because the longer version replaces the earlier draft.
  expect(answerTo(phone, 'two-words-together').note).toBe('Grandma: more soup\n\nMore milk and cake');
});
