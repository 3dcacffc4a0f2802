import { CaregiverKind, Relation, type Tie } from '../../records/caregivers';
import { newId, type State } from '../../records/state';

export function newTie(state: State, given: Partial<Tie> & Pick<Tie, 'childId' | 'kind'>): Tie {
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

export function joinClinic(state: State, childId: string, clinicId: string): void {
  if (state.ties.some(tie => tie.childId === childId && tie.clinicId === clinicId)) return;
  newTie(state, { childId, clinicId, kind: CaregiverKind.physician, relation: Relation.physician });
}
