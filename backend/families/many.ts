import type { Family } from './family';
import { sample } from './sample';

/** The sample family with twice as many milestones, for long lists */
export const many: Family = (state, now) => {
  state.milestoneCount = 300;
  return sample(state, now);
};
