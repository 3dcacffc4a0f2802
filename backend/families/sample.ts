import type { Family } from '../families';
import { newInvitation } from '../invitations';
import { CaregiverKind, Gender, NotificationKind, Relation, UserRole } from '../kinds';
import { portraitPath } from '../portraits';
import { scenePath } from '../scenes';
import { newId } from '../state';
import { newTie } from '../ties';
import type { Child, Notification, State, Tie } from '../types';
import { newUser } from '../users';
import { dayBefore, hoursBefore } from './days';

const account = { email: 'maya.lindqvist@example.com', password: 'sunny-garden-8' };

/** The Lindqvists: Ella is 20 months old, Noah 4 months and born early, Linnea 4 years; Otto has outgrown the app */
export const sample: Family = (state, now) => {
  const lastName = 'Lindqvist';
  const home = { phone: '5550142', countryCode: '+1', zipcode: '55414', isPhoneVerified: true };
  const maya = newUser({ email: account.email, firstName: 'Maya', lastName, ...home }, account.password, state);
  const erik = newUser({ email: 'erik.lindqvist@example.com', firstName: 'Erik', lastName }, account.password, state);
  const ingrid = newUser(
    { email: 'ingrid.lindqvist@example.com', firstName: 'Ingrid', lastName },
    account.password,
    state,
  );
  const oaks = newUser(
    { email: 'hello@littleoaks.example.com', firstName: 'Little Oaks', lastName: 'Daycare', role: UserRole.daycare },
    account.password,
    state,
  );
  const riverside = newClinic(state, 'Riverside Pediatrics', [{ code: 'RIVER1', refused: false }]);
  newClinic(state, 'Harbor Family Clinic', [
    { code: 'HARBOR', refused: false },
    { code: 'CLOSED', refused: true },
  ]);

  const addChild = (given: Pick<Child, 'firstName' | 'dob' | 'gender'> & Partial<Child>) => {
    const child: Child = {
      id: newId(state, 'ChildType'),
      lastName,
      races: 6,
      weight: 3420,
      isLowBirthWeight: false,
      birthPrematureWeek: 40,
      isParentsAsd: false,
      parentAsdRelation: 4,
      siblingAsdRelation: 2,
      zipcode: home.zipcode,
      picture: null,
      createdAt: hoursBefore(now, 24 * 90),
      updatedAt: hoursBefore(now, 24 * 3),
      ...given,
    };
    state.children.push(child);
    const { parent } = CaregiverKind;
    newTie({ childId: child.id, userId: maya.id, kind: parent, relation: Relation.mother, lastUsed: hoursBefore(now, 1) }, state);
    newTie({ childId: child.id, userId: erik.id, kind: parent, relation: Relation.father, lastUsed: hoursBefore(now, 30) }, state);
    return child;
  };

  const ella = addChild({
    firstName: 'Ella',
    dob: dayBefore(now, { months: 20, days: 6 }),
    gender: Gender.female,
    picture: portraitPath('girl-light'),
  });
  const noah = addChild({
    firstName: 'Noah',
    dob: dayBefore(now, { months: 4, days: 9 }),
    gender: Gender.male,
    weight: 1980,
    isLowBirthWeight: true,
    birthPrematureWeek: 33,
    picture: portraitPath('baby-light'),
    createdAt: hoursBefore(now, 24 * 60),
  });
  addChild({
    firstName: 'Linnea',
    dob: dayBefore(now, { months: 49, days: 12 }),
    gender: Gender.female,
    picture: portraitPath('child-light'),
  });
  const otto = addChild({
    firstName: 'Otto',
    dob: dayBefore(now, { months: 82 }),
    gender: Gender.male,
    picture: portraitPath('boy-light'),
  });
  for (const tie of state.ties) tie.isChildArchived = tie.childId === otto.id;

  for (const { id: childId } of [ella, noah]) {
    const grandmother: Partial<Tie> = { userId: ingrid.id, relation: Relation.grandmother, lastUsed: hoursBefore(now, 50) };
    newTie({ childId, kind: CaregiverKind.family, ...grandmother }, state);
    newTie({ childId, kind: CaregiverKind.physician, clinicId: riverside.id, relation: Relation.physician }, state);
  }

  const clock = { state, now: () => now };
  newInvitation({ type: 'InvitationType', childId: ella.id, kind: CaregiverKind.family, senderId: maya.id }, clock);
  const daycare = newInvitation(
    {
      type: 'ParentInviteType',
      childId: ella.id,
      kind: CaregiverKind.daycare,
      senderId: oaks.id,
      recipientId: maya.id,
    },
    clock,
  );

  const notify = (hours: number, given: Pick<Notification, 'kind' | 'title' | 'text'> & Partial<Notification>) =>
    state.notifications.push({
      id: newId(state, 'NotificationType'),
      userId: maya.id,
      metadata: null,
      isSeen: false,
      createdAt: hoursBefore(now, hours),
      ...given,
    });
  notify(1, {
    kind: NotificationKind.inviteParent,
    title: 'Little Oaks Daycare',
    text: 'Little Oaks Daycare would like to join Ella’s care circle.',
    metadata: `/invitation/${daycare.id}/`,
  });
  notify(5, {
    kind: NotificationKind.updateMilestone,
    title: 'How is Ella doing?',
    text: 'It has been a week. See which milestones Ella has reached.',
  });
  notify(52, {
    kind: NotificationKind.villagerAccepted,
    title: 'Ingrid has joined',
    text: 'Ingrid Lindqvist is now part of Noah’s care circle.',
    isSeen: true,
  });
  return [account];
};

function newClinic(state: State, name: string, codes: { code: string; refused: boolean }[]) {
  const clinic = { id: newId(state, 'ClinicType'), name, logo: scenePath('care', 'hospital'), codes };
  state.clinics.push(clinic);
  return clinic;
}
