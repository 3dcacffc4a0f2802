import { newUser } from '../subjects/account/users';
import { addClinics } from './clinics';
import type { Family } from './family';

const account = { email: 'tom.becker@example.com', password: 'first-day-home' };

/** A father who has just created his account; a clinic may have given him its code */
export const newcomer: Family = state => {
  newUser(state, { ...account, firstName: 'Tom', lastName: 'Becker' });
  addClinics(state);
  return [account];
};
