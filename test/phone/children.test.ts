/*
 * Follows children and the adults tied to them through invitations, refused changes and answers
 * that arrive after the parent has gone. The tests prepare the backend through `phone.state`, act
 * on the screen, and then compare both sides. Two of them change parents on the same phone, where
 * nothing of the first may reach the second.
 */
import { expect } from 'vitest';

import { fillInChild, onBoth, openPhone } from './journey';

onBoth('an invitation keeps a parent of long standing from no home, also after a new start', async system => {
  const phone = await openPhone(system, { family: 'invited' });
  const { ties } = phone.state;
  const shared = ties.find(({ userId }) => userId === phone.me.id)!;
  // Ties the same parent to a second child, so the invitation isn't the only way into the app. The
  // tie is a copy with its own id, child, kind and relation.
  const own = { ...shared, id: 'VillagerType-own', childId: phone.state.children[1].id, kind: 4, relation: 10 };
  ties.push(own);
  await phone.logIn();
  await phone.expect('Caregiver Profile');
  // An unanswered invitation has to come up again after a restart, while the answered one further
  // down must not.
  await phone.restart();
  await phone.expect('Caregiver Profile');
  await phone.press(/^Your Relation to the child: /);
  await phone.press('Family Friend');
  await phone.press('Save & Continue');
  await phone.press('No, continue to Home Screen');
  await phone.expect('Activity of the Day');
  await phone.restart();
  await phone.expect('Activity of the Day');
});

onBoth('an invited caregiver may bring the child’s clinic, and reads why a code isn’t taken', async system => {
  const phone = await openPhone(system, { family: 'invited' });
  await phone.logIn();
  await phone.press(/^Your Relation to the child: /);
  await phone.press('Family Friend');
  await phone.press('Save & Continue');
  await phone.press('No, continue personalization');
  await phone.press('Yes');
  // No button is pressed after either code, so typing alone has to bring the refusal or the way
  // on.
  await phone.type(/clinic’s code/, 'NOCODE');
  await phone.expect('We couldn’t find a clinic with this code.');
  await phone.wait(2);
  const [{ code }] = phone.state.clinics[0].codes;
  await phone.type(/clinic’s code/, code);
  await phone.expect('Activity of the Day');
});

onBoth('who isn’t a parent changes no birthday, and reads why', async system => {
  const phone = await openPhone(system, { family: 'invited' });
  const [ella] = phone.state.children;
  // Copied out beforehand because `ella` is the backend's own record: a change that got through
  // would show in `ella.dob`, and comparing the record with itself would miss it.
  const { dob } = ella;
  phone.state.ties.find(({ userId }) => userId === phone.me.id)!.relation = 3;
  const answers = phone.state.milestoneAnswers.length;
  await phone.logIn();
  await phone.press('Profile of Ella');
  phone.settings.date = '2025-01-15T12:00';
  await phone.press(/^Date of Birth: /);
  await phone.confirmDate();
  await phone.press('Save Changes');
  await phone.press('Proceed');
  await phone.expect('Only parents and guardians can change the child’s profile.');
  expect(ella.dob).toBe(dob);
  // The refusal has to come before any side effect, so the milestone answers must be as many as
  // before.
  expect(phone.state.milestoneAnswers).toHaveLength(answers);
});

onBoth('a child whose answer comes late never stands in the home of the next parent', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.press(/Choose a child/);
  await phone.press('Add a new child');
  await fillInChild(phone, 'Mila');
  // Set only now, right before “Done”, so that the answer to adding the child is the one still on
  // its way when the session ends.
  phone.settings.lateAnswer = 'APIsChildAddChildMutation';
  await phone.press('Done');
  await phone.wait(1);
  // With no sessions left, the backend refuses the next request. `fetchChildren` is called
  // straight from the app's module to send one at once, which brings up the dialog closed by “OK”.
  phone.state.sessions = [];
  const { fetchChildren } = phone.load<typeof import('@/store/fetchChildren')>('src/store/fetchChildren.ts');
  await expect(phone.answerOf(fetchChildren())).rejects.toThrow('not signed in');
  await phone.press('OK');
  const [, erik] = phone.backend.accounts;
  await phone.type('Email', erik.email);
  await phone.type('Password', erik.password);
  await phone.press('Log In');
  await phone.expect('Activity of the Day');
  // Long enough for the late answer to land in the second parent's session. The child does exist
  // on the backend, but no request of that parent may carry its id.
  await phone.wait(40);
  const mila = phone.state.children.at(-1)!;
  expect(mila.firstName).toBe('Mila');
  await phone.expect('Activity of the Day');
  const asked = phone.control.received.filter(({ user }) => user === erik.email);
  expect(JSON.stringify(asked)).not.toContain(mila.id);
});

onBoth('a photo that fails after the log-out is no news for the next parent', async system => {
  const phone = await openPhone(system);
  const [maya, erik] = phone.backend.accounts;
  await phone.logIn(maya);
  await phone.press('Profile of Ella');
  await phone.press('Change the photo');
  await phone.press('Remove photo');
  await phone.press("Add child's photo");
  await phone.press('Choose From Photo Library');
  await phone.press('Save Changes', { place: -1 });
  // Both the delay and the refusal of the upload have to be arranged before the last save, so that
  // the failure falls into the time after the log-out.
  phone.settings.lateAnswer = 'filename=';
  phone.control.uploads.push({ give: 'refuse', status: 403 });
  await phone.press('Save Changes');
  await phone.press('Settings');
  await phone.press('Log Out');
  await phone.press('Log Out');
  await phone.logIn(erik);
  // Looks after every second instead of once at the end, so the test names the first moment a
  // dialog stands there.
  for (let second = 0; second < 40; second++) {
    await phone.wait(1);
    expect((await phone.look()).dialog).toBeUndefined();
  }
  await phone.expect('Activity of the Day');
});
