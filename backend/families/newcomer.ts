import type { Family } from '../families';
import { newUser } from '../users';

const account = { email: 'tom.becker@example.com', password: 'first-day-home' };

/** A father who has just created his account */
export const newcomer: Family = state => {
  newUser(state, { ...account, firstName: 'Tom', lastName: 'Becker' });
  return [account];
};
