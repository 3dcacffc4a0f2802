/*
 * Adds a tie to the state it is given; whatever the caller names, even null, replaces the default
 * set before it.
 */
import { newId } from './state';
import type { State, Tie } from './types';

export function newTie(given: Partial<Tie> & Pick<Tie, 'childId' | 'kind'>, state: State): Tie {
  const tie: Tie = {
    id: newId(state, 'VillagerType'),
    userId: null,
    clinicId: null,
    relation: null,
    isActive: true,
    isChildArchived: false,
    isScreeningAllowed: true,
    lastUsed: null,
    ...given,
  };
  state.ties.push(tie);
  return tie;
}
