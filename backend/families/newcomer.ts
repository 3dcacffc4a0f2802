import type { Family } from '../families';
import { newUser } from '../users';

const account = { email: 'tom.becker@example.com', password: 'first-day-home' };

/** A father who has just created his account */
export const newcomer: Family = state => {
  newUser({ email: account.email, firstName: 'Tom', lastName: 'Becker' }, account.password, state);
  return [account];
};
