/*
 * Runs the sample family first and then adds four children to the same mother, each with one
 * autism screening in a different state. The new children are copies of the first child in the
 * state with a few fields replaced. The log-ins returned are those of the sample family, since no
 * user is added.
 */
import { portraitPath } from '../content/portraits';
import { CaregiverKind, Relation } from '../records/caregivers';
import { Gender, type Child } from '../records/children';
import { newId } from '../records/state';
import { newTie } from '../subjects/caregivers/ties';
import { dayBefore, hoursBefore } from './days';
import type { Family } from './family';
import { sample } from './sample';
import { takeAutism } from './screeningResults';

/** The sample family with four more children, each at another point of the autism screening */
export const screened: Family = (state, now) => {
  const accounts = sample(state, now);
  // Both lookups go by position: the first user is Maya and the first child is Ella, as long as
  // the state was empty before `sample` ran.
  const [{ id: userId }] = state.users;
  const [model] = state.children;
  const add = (firstName: string, gender: number, picture: string, age: { months: number; days: number }): Child => {
    // What is not replaced here comes from Ella, such as the last name, the weight and
    // `updatedAt`.
    const child: Child = {
      ...model,
      id: newId(state, 'ChildType'),
      firstName,
      gender,
      picture: portraitPath(picture),
      dob: dayBefore(now, age),
      createdAt: hoursBefore(now, 24 * 60),
    };
    state.children.push(child);
    newTie(state, { childId: child.id, userId, kind: CaregiverKind.parent, relation: Relation.mother });
    return child;
  };
  const juno = add('Juno', Gender.female, 'girl-medium-light', { months: 24, days: 20 });
  // Seven items are answered, the first of them with a risk, and the rest stay open.
  takeAutism(state, { child: juno, userId, months: 24 }, 1, 7);
  const ida = add('Ida', Gender.female, 'child-medium-light', { months: 25, days: 5 });
  // Five risks, and no interview is taken afterwards, unlike with Linnea in the sample family.
  takeAutism(state, { child: ida, userId, months: 24 }, 5);
  const mats = add('Mats', Gender.male, 'boy-medium-light', { months: 18, days: 10 });
  takeAutism(state, { child: mats, userId, months: 18 }, 1);
  const vera = add('Vera', Gender.female, 'girl-medium-light', { months: 30, days: 12 });
  takeAutism(state, { child: vera, userId, months: 30 }, 11);
  return accounts;
};
