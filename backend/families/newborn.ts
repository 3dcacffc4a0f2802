/*
 * Puts two unrelated parents with one daughter each into the state and returns the log-ins of
 * both. Each parent is created before the child, because the helper at the end needs the user's id
 * to tie the two together. Birth dates and timestamps are counted back from the `now` that is
 * passed in, so the ages stay the same whenever the family is built.
 */
import { CaregiverKind, Relation } from '../records/caregivers';
import { Gender, type Child } from '../records/children';
import { newId, type State } from '../records/state';
import { newUser } from '../subjects/account/users';
import { newTie } from '../subjects/caregivers/ties';
import { dayBefore } from './days';
import type { Family } from './family';

const accounts = {
  samira: { email: 'samira.haddad@example.com', password: 'little-by-little' },
  jakub: { email: 'jakub.nowak@example.com', password: 'long-nights-3' },
};

/** A mother whose newborn is too young for nearly everything, and a father who opens the app for the first time */
export const newborn: Family = (state, now) => {
  const samira = newUser(state, {
    ...accounts.samira,
    firstName: 'Samira',
    lastName: 'Haddad',
    isShowClinicalTeam: false,
  });
  const yara = addChild(state, samira.id, now, {
    firstName: 'Yara',
    lastName: 'Haddad',
    dob: dayBefore(now, { days: 12 }),
    gender: Gender.female,
  });
  // Yara's id goes on this list and Ola's does not, so the two accounts start out different here.
  state.getStartedDismissed.push({ childId: yara.id });

  const jakub = newUser(state, { ...accounts.jakub, firstName: 'Jakub', lastName: 'Nowak' });
  addChild(state, jakub.id, now, {
    firstName: 'Ola',
    lastName: 'Nowak',
    dob: dayBefore(now, { months: 7, days: 3 }),
    gender: Gender.female,
  });
  return [accounts.samira, accounts.jakub];
};

type Given = Pick<Child, 'firstName' | 'lastName' | 'dob' | 'gender'>;

/**
 * Fields the parent has not filled in stay null. The object returned is the very one in the state,
 * so changing it changes the record.
 */
function addChild(state: State, userId: string, now: Date, given: Given): Child {
  const child: Child = {
    id: newId(state, 'ChildType'),
    races: null,
    weight: null,
    isLowBirthWeight: null,
    birthPrematureWeek: 40,
    isParentsAsd: null,
    parentAsdRelation: null,
    siblingAsdRelation: null,
    zipcode: null,
    picture: null,
    createdAt: now.toISOString(),
    updatedAt: now.toISOString(),
    ...given,
  };
  state.children.push(child);
  newTie(state, { childId: child.id, userId, kind: CaregiverKind.parent, relation: Relation.parent });
  return child;
}
