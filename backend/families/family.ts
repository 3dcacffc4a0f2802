import type { State } from '../records/state';

/** Who can log in at once */
export interface Account {
  email: string;
  password: string;
}

/** Fills the records and names the accounts; all dates are relative to now */
export type Family = (state: State, now: Date) => Account[];
