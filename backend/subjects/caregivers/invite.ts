import { randomBytes } from 'node:crypto';
import { InvitationStatus, type Invitation } from '../../records/caregivers';
import { newId, type State } from '../../records/state';
import type { User } from '../../records/users';
import type { Context } from '../context';
import { newTie } from './ties';

export function newInvitation(
  { state, now }: Pick<Context, 'state' | 'now'>,
  given: Partial<Invitation> & Pick<Invitation, 'type' | 'childId' | 'kind'>,
): Invitation {
  const invitation: Invitation = {
    id: newId(state, given.type),
    code: randomBytes(12).toString('base64url'),
    clinicId: null,
    relation: null,
    status: InvitationStatus.open,
    isScreeningAllowed: false,
    senderId: null,
    recipientId: null,
    asksForDetails: false,
    createdAt: now().toISOString(),
    ...given,
  };
  state.invitations.push(invitation);
  return invitation;
}

/** The user joins the child's care circle; the relation to the child is asked for in the app */
export function followInvitation(state: State, code: string, user: User): void {
  const invitation = state.invitations.find(other => other.code === code && other.type === 'InvitationType');
  if (invitation?.status !== InvitationStatus.open) throw new Error('This invitation is no longer open.');
  const { childId, kind, isScreeningAllowed } = invitation;
  if (state.ties.some(tie => tie.childId === childId && tie.userId === user.id)) {
    throw new Error('You are in this care circle already.');
  }
  invitation.recipientId = user.id;
  invitation.status = InvitationStatus.accepted;
  newTie(state, { childId: childId!, userId: user.id, kind, isScreeningAllowed });
}

/** The followed invitation for which the user still has to state a relation */
export function relationInvitation(state: State, user: User): Invitation | undefined {
  const unrelated = state.ties.filter(tie => tie.userId === user.id && tie.isActive && tie.relation === null);
  return state.invitations.find(
    ({ type, recipientId, childId }) =>
      type === 'InvitationType' && recipientId === user.id && unrelated.some(tie => tie.childId === childId),
  );
}
