/*
 * Sets up the records a backend starts with, either from a named family or from records that are
 * given, and returns them with the accounts that can log in.
 */
import type { Account, Family } from './families/family';
import { invited } from './families/invited';
import { many } from './families/many';
import { newborn } from './families/newborn';
import { newcomer } from './families/newcomer';
import { sample } from './families/sample';
import { screened } from './families/screened';
import { emptyState, type State } from './records/state';
import { hashPassword } from './subjects/account/passwords';

const families: Record<string, Family> = { sample, many, new: newcomer, newborn, invited, screened, empty: () => [] };

export function startFamily(given: string | Partial<State>, now: Date): { state: State; accounts: Account[] } {
  if (typeof given !== 'string') return startRecords(given);
  // Asks for own keys, since a name such as "toString" would otherwise find something inherited
  // from Object.
  if (!Object.hasOwn(families, given)) {
    throw new Error(`There is no family "${given}", only ${Object.keys(families).join(', ')}.`);
  }
  const state = emptyState();
  return { state, accounts: families[given](state, now) };
}

/** Given users may bring their password as plain text */
function startRecords(given: Partial<State>): { state: State; accounts: Account[] } {
  // The clone keeps the hashing below from changing the caller's objects. A given list replaces
  // the empty one as a whole.
  const state = { ...emptyState(), ...structuredClone(given) };
  const plain = state.users.filter(({ password }) => !/^[0-9a-f]{32}:[0-9a-f]{64}$/.test(password));
  // Has to come before the hashing, which overwrites the plain passwords. Users whose password is
  // already a hash get no account here, as it can't be turned back.
  const accounts = plain.map(({ email, password }) => ({ email, password }));
  for (const user of plain) user.password = hashPassword(user.password);
  // ids that are given must not be given again
  const numbers = JSON.stringify(given).match(/(?<=Type-)\d+/g) ?? [];
  // With a `lastId` of 5 and a given "ClinicType-12", counting goes on from 12.
  state.lastId = Math.max(state.lastId, 0, ...numbers.map(Number));
  return { state, accounts };
}
