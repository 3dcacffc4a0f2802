/*
 * Builds the fullest family: two parents, four children, a grandmother and a clinic, with
 * journals, videos, screenings and news on top. Users and children come first, since everything
 * after them refers to their ids. The helpers write straight into the shared state and mostly
 * return nothing, so the order of the calls in `sample` is what holds the family together. Another
 * family builds on this one and finds the mother and Ella by their position in the state.
 */
import { portraitPath } from '../content/portraits';
import { Section } from '../content/screenings/development';
import { CaregiverKind, Relation } from '../records/caregivers';
import { Gender, type Child } from '../records/children';
import { newId, type State } from '../records/state';
import type { User } from '../records/users';
import { newUser } from '../subjects/account/users';
import { inviteByLink } from '../subjects/caregivers/invite';
import { newTie } from '../subjects/caregivers/ties';
import { recordTries } from './activityTries';
import { addClinics } from './clinics';
import { dayBefore, hoursBefore } from './days';
import type { Family } from './family';
import { writeJournal } from './journal';
import { recordMilestones } from './milestoneAnswers';
import { aVideoEveryMonth, sendVideos, videosWithoutResult } from './smartVideos';
import { recordReadings } from './readings';
import { addNews } from './news';
import { receiveAsq, takeAutism, takeDevelopment, takeInterview } from './screeningResults';

const account = { email: 'maya.lindqvist@example.com', password: 'sunny-garden-8' };
/**
 * Erik and Ingrid get the same password as Maya, so one is enough for the three accounts.
 */
const { password } = account;
const lastName = 'Lindqvist';
const zipcode = '55414';

/** The Lindqvists with their parents, grandmother and clinic, and what has lately come in for the mother */
export const sample: Family = (state, now) => {
  // Some helpers take `now` as a date, others a clock with a function. This clock keeps returning
  // the same moment, so both kinds agree.
  const clock = { state, now: () => now };
  const phone = { countryCode: '+1', phone: '6125550142', isPhoneVerified: true };
  // Maya has to be the first user created, because `screened` takes the first entry of
  // `state.users` as the mother.
  const maya = newUser(state, { ...account, firstName: 'Maya', lastName, zipcode, ...phone });
  const erik = newUser(state, { email: 'erik.lindqvist@example.com', password, firstName: 'Erik', lastName });
  const children = addChildren(state, now);
  for (const { id: childId } of Object.values(children)) {
    // Archiving is kept on the tie and not on the child, so Otto has to be archived once for each
    // parent.
    const parent = { childId, kind: CaregiverKind.parent, isChildArchived: childId === children.otto.id };
    newTie(state, { ...parent, userId: maya.id, relation: Relation.mother, lastUsed: hoursBefore(now, 1) });
    newTie(state, { ...parent, userId: erik.id, relation: Relation.father, lastUsed: hoursBefore(now, 30) });
  }
  // This also adds the clinics, one of which `addNews` looks up further down, so it has to run
  // before that call.
  addCareCircle(state, now, [children.ella, children.noah]);
  // Otto is left out: he has a record and his ties, but no milestones or journal.
  for (const child of [children.ella, children.noah, children.linnea]) {
    recordMilestones(child, maya.id, state, now);
    writeJournal(child, [maya.id, erik.id], state, now);
  }
  // The list is written for a child of 20 months, which is Ella's age. Its oldest video is six
  // months old, from when she was about 14 months.
  sendVideos(children.ella, maya.id, aVideoEveryMonth, state, now);
  sendVideos(children.noah, maya.id, videosWithoutResult, state, now);
  // Noah has come last: the family is still on its way with his first steps.
  state.getStartedDismissed.push({ childId: children.ella.id }, { childId: children.linnea.id });
  addBanner(state);
  recordTries(children.ella, maya.id, state, now);
  recordReadings(children.ella, maya.id, state);
  takeScreenings(state, maya, children);
  inviteByLink(clock, {
    childId: children.ella.id,
    kind: CaregiverKind.family,
    isScreeningAllowed: true,
    senderId: maya.id,
  });
  addNews(clock, maya, children);
  // These are the log-ins handed to the caller. Ingrid has an account too, but it is not among
  // them.
  return [account, { email: erik.email, password }];
};

/** 20 months, 4 months and born early, 4 years, and one who has outgrown the app and is archived */
function addChildren(state: State, now: Date) {
  // Stores a child made of shared defaults. `given` is spread last and wins: Noah replaces the
  // weight, the low birth weight and the week of birth with 1980, true and 33, but keeps the
  // default `createdAt` of 90 days ago.
  const add = (given: Pick<Child, 'firstName' | 'dob' | 'gender' | 'picture'> & Partial<Child>): Child => {
    const child = {
      id: newId(state, 'ChildType'),
      lastName,
      races: 6,
      weight: 3420,
      isLowBirthWeight: false,
      birthPrematureWeek: 40,
      isParentsAsd: false,
      parentAsdRelation: 4,
      siblingAsdRelation: 2,
      zipcode,
      createdAt: hoursBefore(now, 24 * 90),
      updatedAt: hoursBefore(now, 24 * 3),
      ...given,
    };
    state.children.push(child);
    return child;
  };
  // Ella must be added first, because `screened` copies the first entry of `state.children`. Her
  // record was created 365 days ago, when she was about 8 months old, and Linnea's 1340 days ago,
  // at about 5 months, so both reach back to their early forms.
  return {
    ella: add({
      firstName: 'Ella',
      dob: dayBefore(now, { months: 20, days: 6 }),
      gender: Gender.female,
      picture: portraitPath('girl-medium-light'),
      createdAt: hoursBefore(now, 24 * 365),
    }),
    noah: add({
      firstName: 'Noah',
      dob: dayBefore(now, { months: 4, days: 9 }),
      gender: Gender.male,
      picture: portraitPath('baby-medium-light'),
      weight: 1980,
      isLowBirthWeight: true,
      birthPrematureWeek: 33,
    }),
    linnea: add({
      firstName: 'Linnea',
      dob: dayBefore(now, { months: 49, days: 12 }),
      gender: Gender.female,
      picture: portraitPath('child-medium-light'),
      createdAt: hoursBefore(now, 24 * 1340),
    }),
    otto: add({
      firstName: 'Otto',
      dob: dayBefore(now, { months: 82 }),
      gender: Gender.male,
      picture: portraitPath('boy-medium-light'),
    }),
  };
}

/** Ella's autism screening and Noah's first form are due, and Linnea's form is half answered */
function takeScreenings(state: State, { id: userId }: User, { ella, linnea }: Record<'ella' | 'linnea', Child>): void {
  takeDevelopment(state, { child: ella, userId, months: 9 });
  // Naming the concerns section gives its questions their highest values and adds a written note
  // to each.
  takeDevelopment(state, { child: ella, userId, months: 12 }, [Section.concerns]);
  takeDevelopment(state, { child: ella, userId, months: 18 });
  // The forms for 24 and 48 months are missing from this loop because they get other answers
  // below. Calling them out of order does no harm to their dates, which are worked out from the
  // child's age.
  for (const months of [6, 9, 12, 18, 30, 36]) takeDevelopment(state, { child: linnea, userId, months });
  // A concern turns the scale around. In the milestones section a high value is the good one, so
  // the lowest option is picked there, while the family section gets its highest.
  takeDevelopment(state, { child: linnea, userId, months: 24 }, [Section.milestones, Section.family]);
  // The last argument stops after two sections, which leaves this form half answered.
  takeDevelopment(state, { child: linnea, userId, months: 48 }, [], 2);
  takeAutism(state, { child: linnea, userId, months: 18 }, 1);
  // The inner call runs first and has to leave an interview in the state for this assessment. With
  // a number of risks that opens none, `takeInterview` would fail on its lookup.
  takeInterview(state, takeAutism(state, { child: linnea, userId, months: 24 }, 4), true);
  // The points go by position: the 25 in third place belongs to the third area.
  receiveAsq(state, { child: linnea, userId, months: 33 }, [50, 45, 25, 55, 40]);
}

function addCareCircle(state: State, now: Date, children: Child[]): void {
  // The clinics are added once for the whole state, and just one of them is tied to the children.
  const { riverside } = addClinics(state);
  const ingrid = newUser(state, {
    email: 'ingrid.lindqvist@example.com',
    password,
    firstName: 'Ingrid',
    lastName,
  });
  for (const { id: childId } of children) {
    newTie(state, {
      childId,
      userId: ingrid.id,
      kind: CaregiverKind.family,
      relation: Relation.grandmother,
      lastUsed: hoursBefore(now, 50),
    });
    // A clinic's tie carries a `clinicId` where a person's carries a `userId`.
    newTie(state, {
      childId,
      clinicId: riverside.id,
      kind: CaregiverKind.physician,
      relation: Relation.physician,
    });
  }
}

function addBanner(state: State): void {
  // `clickedBy` starts empty, so the banner counts as not clicked by anyone yet.
  state.banners.push({
    id: newId(state, 'BannerType'),
    place: 'profile',
    bannerTitle: 'A free call with a clinician',
    alertTitle: 'Talk it over',
    alertDescription: 'Fifteen minutes with one of our clinicians about sleep, food or the next milestone. It’s free.',
    bannerCta: null,
    url: '/pages/calls',
    clickedBy: [],
  });
}
