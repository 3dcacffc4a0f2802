/*
 * Fills the mother's notifications for the sample family. It first creates a daycare user and two
 * invitations, because two of the notifications carry the path of an invitation and need its id.
 * Then it sends two fresh notifications, followed by a table of older ones whose age in days is
 * turned into a timestamp. The clinic behind the second invitation is looked up in the state, so
 * the clinics have to be there before this runs.
 */
import { CaregiverKind, InvitationStatus } from '../records/caregivers';
import type { Child } from '../records/children';
import { NotificationKind as Kind } from '../records/notifications';
import { UserRole, type User } from '../records/users';
import { newUser } from '../subjects/account/users';
import { newInvitation } from '../subjects/caregivers/invite';
import type { Context } from '../subjects/context';
import { notify } from '../subjects/messages';
import { hoursBefore } from './days';

/**
 * The children that the texts speak of. An object with more children in it, such as the sample
 * family's with Otto, fits as well.
 */
type Children = Record<'ella' | 'noah' | 'linnea', Child>;
/**
 * `daysAgo` counts back from now, and `metadata` holds a path such as /pages/whats-next where the
 * row has one.
 */
type News = [kind: number, daysAgo: number, title: string, text: string, metadata?: string];

/** What the mother finds in her notifications: one of every kind there is, and two that are new */
export function addNews(clock: Pick<Context, 'state' | 'now'>, mother: User, children: Children): void {
  const { state, now } = clock;
  const { firstName, id: childId } = children.ella;
  // The daycare is a user with a role of its own, so its invitation names a `senderId`, while the
  // clinic's below names a `clinicId`.
  const littleOaks = newUser(state, {
    email: 'hello@littleoaks.example.com',
    password: 'sunny-garden-8',
    firstName: 'Little Oaks',
    lastName: 'Daycare',
    role: UserRole.daycare,
  });
  const fromDaycare = newInvitation(clock, {
    type: 'ParentInviteType',
    childId,
    kind: CaregiverKind.daycare,
    senderId: littleOaks.id,
    recipientId: mother.id,
  });
  // The name must match that of a clinic in the state exactly. If none does, `find` returns
  // undefined and reading `id` throws, since the exclamation mark quiets the type check and
  // nothing else.
  const fromClinic = newInvitation(clock, {
    type: 'PatientInvitationType',
    childId,
    kind: CaregiverKind.physician,
    clinicId: state.clinics.find(({ name }) => name === 'Riverside Pediatrics')!.id,
    recipientId: mother.id,
    status: InvitationStatus.accepted,
  });

  // This notification and the next leave out `isSeen`, which the older ones below set to true.
  // That is what sets the two new ones apart.
  notify(clock, mother.id, {
    kind: Kind.inviteParent,
    title: 'Little Oaks Daycare',
    text: `Little Oaks Daycare would like to join ${firstName}’s care circle.`,
    metadata: `/invitation/${fromDaycare.id}/`,
    createdAt: hoursBefore(now(), 1),
  });
  notify(clock, mother.id, {
    kind: Kind.updateMilestone,
    title: `How is ${firstName} doing?`,
    text: `It has been a week. See which milestones ${firstName} has reached.`,
    createdAt: hoursBefore(now(), 5),
  });
  // The clinic's row is added here and not in `pastNews` because its path needs the id of the
  // invitation made above. At 340 days it is the oldest, so the list still runs from newest to
  // oldest.
  const past: News[] = [
    ...pastNews(children),
    [Kind.invitePatient, 340, 'Riverside Pediatrics', 'A clinic asks for a record.', `/invitation/${fromClinic.id}/`],
  ];
  // A row without a fifth element gets null as its metadata.
  for (const [kind, daysAgo, title, text, metadata = null] of past) {
    // The table counts in days and `hoursBefore` in hours: 14 days ago becomes 24 * 14 = 336
    // hours.
    const createdAt = hoursBefore(now(), 24 * daysAgo);
    notify(clock, mother.id, { kind, title, text, metadata, createdAt, isSeen: true });
  }
}

/**
 * The days have to fit the children's ages. In the sample family Ella is 20 months and 6 days old,
 * so her first birthday was about 250 days ago, and the birthday row at 245 days falls just after
 * it. Noah is about 130 days old, and his rows at 11 and 14 days lie well within that.
 */
function pastNews({ ella, noah, linnea }: Children): News[] {
  // Names are matched by position, so the array must keep the order of the letters on the left.
  const [e, n, l] = [ella, noah, linnea].map(({ firstName }) => firstName);
  return [
    [Kind.milestoneDetected, 1, 'A milestone in your video', `We saw ${e} kick a ball. Was that the first time?`],
    [Kind.villagerAccepted, 2, 'Ingrid has joined', `Ingrid Lindqvist is now part of ${e}’s care circle.`],
    [Kind.caretakerAddedJournal, 3, 'Ingrid added a moment', `There is something new in ${e}’s journal.`],
    [Kind.highlightReel, 5, 'A new highlight reel', `${e}’s best moments of the month, in one minute.`],
    [Kind.futureUpdate, 6, 'What’s next', 'A look at what we are building this spring.', '/pages/whats-next'],
    [Kind.journal, 8, 'Anything to remember?', `A line about ${e}’s week only takes a minute.`],
    [Kind.swycReminderStart, 11, 'A screening is ready', `You can now do ${n}’s development screening.`],
    [Kind.wcvNotesShared, 14, 'Notes from the visit', `Riverside Pediatrics has shared its notes about ${n}.`],
    [Kind.requestAppointment, 16, 'Your request has arrived', 'Riverside Pediatrics will call you to set a date.'],
    [Kind.missingMilestones, 20, 'A few milestones are open', `Has ${e} stacked two blocks yet?`],
    [Kind.mchatReminderStart, 27, 'A screening is ready', `You can now do ${e}’s autism screening.`],
    [
      Kind.takeMchatAssessment,
      34,
      'Ten minutes for a screening',
      `Most children are screened for autism at ${e}’s age.`,
    ],
    [
      Kind.reminderToTakeAapScreening,
      41,
      'Recommended at 18 months',
      `Pediatricians recommend a screening for ${e} now.`,
    ],
    [Kind.inviteVillager, 45, `Who else looks after ${e}?`, 'Invite the people who see her every week.'],
    [Kind.swycAssessmentReview, 52, 'Your answers are being reviewed', `The report about ${e} will be ready soon.`],
    [Kind.patientFeedback, 58, 'Riverside Pediatrics has replied', `There is a comment on ${e}’s last report.`],
    [Kind.takeAssessment, 63, 'A screening is due', `The next development screening for ${e} is waiting.`],
    [Kind.announcement, 70, 'Activities for rainy days', 'Twenty new ideas are in the library.'],
    [Kind.swycReminder3Days, 76, 'Three days left', `The development screening for ${e} closes soon.`],
    [Kind.swycReminderEnd, 79, 'Last day', `The development screening for ${e} closes tonight.`],
    [Kind.parentCompletedAssessment, 80, 'Erik finished a screening', `The answers about ${e} are complete.`],
    [Kind.invitePhysician, 95, 'Before the next visit', `Invite ${e}’s clinic so they know how she’s doing.`],
    [Kind.systemNotification, 110, 'Down for an hour', 'We’re doing some maintenance tonight between 2 and 3 a.m.'],
    [Kind.productManagerNotification, 130, 'How do you like it?', 'Tell us what would make your day easier.'],
    [Kind.clinicalHistory, 150, 'Clinical history', `The summary for ${l} is ready.`, '/pages/clinical-history'],
    [Kind.studentDeleted, 170, 'Goodbye from Sunny Meadow', `${l} is no longer on the daycare’s list.`],
    [Kind.daycareAddedAssessment, 190, 'Sunny Meadow has replied', `The daycare finished a screening for ${l}.`],
    [Kind.requestDaycare, 197, 'Sunny Meadow was asked', `The daycare will complete a screening for ${l}.`],
    [Kind.unreviewedNotificationsDaycare, 205, 'Two notes are waiting', `Sunny Meadow has written about ${l}’s week.`],
    [Kind.invitationFromDaycareError, 220, 'Sent by mistake', 'Sunny Meadow has withdrawn an invitation.'],
    [Kind.missingMilestonesAfterBirthday, 245, `Happy birthday, ${e}!`, 'Two milestones of the first year are open.'],
    [Kind.eisRecommendation, 280, 'Help that starts early', `Your local service can see ${l} without a referral.`],
    [Kind.retakeAssessment, 300, 'Once more, please', `Some answers about ${l} were missing.`],
    [Kind.mchatReminderEnd, 330, 'Last day', `The autism screening for ${l} closes tonight.`],
  ];
}
