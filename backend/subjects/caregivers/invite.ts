/*
 * Creates invitations and turns a followed link into membership. An invitation by link comes in a
 * pair with a tie that has no user yet, joined through the tie's invitationId. Following the link
 * hands that same tie to the user and cuts the connection, and relationInvitation then finds the
 * invitation again for as long as the user's tie lacks a relation.
 */
import { randomBytes } from 'node:crypto';
import { CaregiverKind, InvitationStatus, Relation, type Invitation } from '../../records/caregivers';
import { NotificationKind } from '../../records/notifications';
import { newId, type State } from '../../records/state';
import type { User } from '../../records/users';
import type { Context } from '../context';
import { notify } from '../messages';
import { dropArchivedTie, newTie } from './ties';

/**
 * Following a link needs no signed-in context: the user is passed separately, so state and time
 * suffice.
 */
type Clock = Pick<Context, 'state' | 'now'>;

export function newInvitation(
  { state, now }: Clock,
  given: Partial<Invitation> & Pick<Invitation, 'type' | 'childId' | 'kind'>,
): Invitation {
  // The given members come last and override the defaults, even where a key is present with the
  // value undefined. The code is 12 random bytes, 16 characters in base64url.
  const invitation: Invitation = {
    id: newId(state, given.type),
    code: randomBytes(12).toString('base64url'),
    email: null,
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

/** A link for whoever gets it. Its place in the care circle is there at once, so it can be archived and removed. */
export function inviteByLink(
  clock: Clock,
  given: Pick<Invitation, 'kind' | 'isScreeningAllowed' | 'senderId'> & { childId: string; email?: string },
): Invitation {
  const invitation = newInvitation(clock, { type: 'InvitationType', ...given });
  const { childId, kind, isScreeningAllowed } = given;
  // Needs the invitation's id, so the invitation is made first.
  newTie(clock.state, { childId, kind, isScreeningAllowed, invitationId: invitation.id });
  return invitation;
}

/** The user joins the child's care circle; the relation to the child is asked for in the app */
export function followInvitation({ state, now }: Clock, code: string, user: User): void {
  const invitation = state.invitations.find(other => other.code === code && other.type === 'InvitationType');
  const tie = state.ties.find(({ invitationId }) => invitationId === invitation?.id);
  // Archiving or removing the pending tie closes the link. So does following it, because the tie
  // then no longer carries the invitation's id: a link works once.
  if (!invitation || !tie?.isActive) throw new Error('This invitation is no longer open.');
  // Has to run while the invited tie still has no user; after the next step that tie would itself
  // count as the user's active one and be refused.
  dropArchivedTie(state, tie.childId, user.id);
  Object.assign(tie, { invitationId: null, userId: user.id, lastUsed: now().toISOString() });
  // A physician's relation is already clear, so relationInvitation won't ask for it.
  if (tie.kind === CaregiverKind.physician) tie.relation = Relation.physician;
  Object.assign(invitation, { recipientId: user.id, status: InvitationStatus.accepted });
  const child = state.children.find(({ id }) => id === tie.childId)!;
  notify({ state, now }, invitation.senderId, {
    kind: NotificationKind.villagerAccepted,
    title: `${user.firstName} has joined`,
    text: `${user.firstName} ${user.lastName} is now part of ${child.firstName}’s care circle.`,
  });
}

/** The followed invitation for which the user still has to state a relation */
export function relationInvitation(state: State, user: User): Invitation | undefined {
  // Archived ties are left out, so nobody is asked about a circle they no longer belong to.
  const unrelated = state.ties.filter(tie => tie.userId === user.id && tie.isActive && tie.relation === null);
  return state.invitations.find(
    ({ type, recipientId, childId }) =>
      type === 'InvitationType' && recipientId === user.id && unrelated.some(tie => tie.childId === childId),
  );
}
