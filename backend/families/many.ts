import type { Family } from './family';
import { fillJournal } from './journal';
import { sample } from './sample';

/** The sample family with twice as many milestones and 500 entries in each journal, for long lists */
export const many: Family = (state, now) => {
  state.milestoneCount = 300;
  const accounts = sample(state, now);
  fillJournal(500, state, now);
  return accounts;
};
