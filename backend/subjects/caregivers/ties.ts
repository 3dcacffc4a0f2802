import { CaregiverKind, Relation, type Tie } from '../../records/caregivers';
import type { Child } from '../../records/children';
import { newId, type State } from '../../records/state';
import { ownChild, ownTie, tieTo, type Context } from '../context';

export function newTie(state: State, given: Partial<Tie> & Pick<Tie, 'childId' | 'kind'>): Tie {
  const tie: Tie = {
    id: newId(state, 'VillagerType'),
    userId: null,
    clinicId: null,
    invitationId: null,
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

/** Who was archived and is invited again comes with a new tie */
export function dropArchivedTie(state: State, childId: string, userId: string): void {
  const isFormer = (tie: Tie) => tie.childId === childId && tie.userId === userId;
  if (state.ties.some(tie => isFormer(tie) && tie.isActive))
    throw new Error('This person is already in the care circle.');
  state.ties = state.ties.filter(tie => !isFormer(tie));
}

export function joinClinic(state: State, childId: string, clinicId: string): void {
  const former = state.ties.find(tie => tie.childId === childId && tie.clinicId === clinicId);
  if (former) former.isActive = true;
  else newTie(state, { childId, clinicId, kind: CaregiverKind.physician, relation: Relation.physician });
}

/** The child, for who decides about it: only parents do, or a guest could let in others and undo what was recorded */
export function parentedChild(childId: string, context: Context, subject = 'the care circle'): Child {
  if (tieTo(childId, context).kind !== CaregiverKind.parent) {
    throw new Error(`Only parents and guardians can change ${subject}.`);
  }
  return ownChild(childId, context);
}

/** Somebody else's tie to a child of the user. Nobody shuts themselves out, so one parent always stays. */
export function managedTie(id: string, context: Context): Tie {
  const tie = context.state.ties.find(other => other.id === id);
  if (!tie || !ownTie(tie.childId, context)) throw new Error('This caregiver is not in your care circle.');
  parentedChild(tie.childId, context);
  if (tie.userId === context.user?.id) throw new Error('You can’t remove yourself from the care circle.');
  return tie;
}
