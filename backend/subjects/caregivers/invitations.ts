/*
 * Resolvers through which users send, read and answer invitations. All three types share the list
 * state.invitations, and lookups by id also name the type. Reading by id goes through
 * ownInvitation, which admits sender and recipient; answering goes through openInvitation, which
 * admits the recipient alone, and only once. Accepting marks the invitation and then gives the
 * daycare or clinic a tie, since membership is decided by ties and not by invitations. The
 * functions sender, recipient and child serve both as field resolvers and as plain helpers, hence
 * their unused second parameter.
 */
import { CaregiverKind, InvitationStatus, Relation, type Clinic, type Invitation } from '../../records/caregivers';
import type { Child } from '../../records/children';
import { NotificationKind } from '../../records/notifications';
import type { User } from '../../records/users';
import { signedInUser, tieTo, type Context, type Resolvers } from '../context';
import { notify } from '../messages';
import { dataReleaseConsent } from './consent';
import { inviteByLink } from './invite';
import { dropArchivedTie, joinClinic, newTie, parentedChild } from './ties';

interface InviteInput {
  childId: string;
  kind?: number;
  isScreeningAllowed?: boolean;
}

interface AcceptDaycareInput {
  id: string;
  isScreeningPermitted?: boolean;
  dataReleaseConsentForDaycare?: boolean;
}

/** Invitations to a care circle: by a caregiver's link, by a daycare, by a clinic */
export const invitations: Resolvers = {
  Query: {
    invitation: (_, { id }: { id: string }, context) => ownInvitation(id, 'InvitationType', context),
    parentInvitation: (_, { id }: { id: string }, context) => ownInvitation(id, 'ParentInviteType', context),

    patientInvitation(_, { patientInvitationId }: { patientInvitationId?: string }, context) {
      // By id, an invitation is given in whatever status it has; without an id, the first open one
      // addressed to the user is sought, and there may be none.
      if (patientInvitationId) return ownInvitation(patientInvitationId, 'PatientInvitationType', context);
      const user = signedInUser(context);
      return context.state.invitations.find(
        ({ type, recipientId, status }) =>
          type === 'PatientInvitationType' && recipientId === user.id && status === InvitationStatus.open,
      );
    },

    getDrcHtmlForDaycare(_, { parentInvitationId }: { parentInvitationId: string }, context) {
      const invitation = ownInvitation(parentInvitationId, 'ParentInviteType', context);
      // In this type the daycare is the sender and the parent the recipient. A record that can't
      // be found leaves an empty name in the text.
      return dataReleaseConsent({
        parent: fullName(recipient(invitation, _, context)),
        child: fullName(child(invitation, _, context)),
        daycare: fullName(sender(invitation, _, context)),
      });
    },

    pendingDaycareInvitations(_, __, context) {
      const user = signedInUser(context);
      // An accepted invitation stays in this list as long as asksForDetails is set; updateChild
      // clears that flag when the parent saves the profile with the invitation's id.
      return context.state.invitations.filter(
        ({ type, recipientId, status, asksForDetails }) =>
          type === 'ParentInviteType' &&
          recipientId === user.id &&
          status !== InvitationStatus.declined &&
          asksForDetails,
      );
    },
  },

  Mutation: {
    reactInviteCaregiver(_, { input }: { input: InviteInput }, context) {
      // The parent check runs while the arguments are built, so a refusal comes before an
      // invitation or tie exists. Without other input, the link is for family and gives no right
      // to screen.
      const invitation = inviteByLink(context, {
        childId: parentedChild(input.childId, context).id,
        kind: input.kind ?? CaregiverKind.family,
        isScreeningAllowed: input.isScreeningAllowed ?? false,
        senderId: signedInUser(context).id,
      });
      return { link: `${context.address}/invitation?code=${invitation.code}`, invitation };
    },

    reactUpdateVillagerRelation(_, { input }: { input: { childId: string; relation?: number } }, context) {
      // Everyone states their own relation here, so the user's own tie is enough and being a
      // parent isn't required.
      const villager = tieTo(input.childId, context);
      // Zero is refused just like a missing relation.
      if (!input.relation) throw new Error('Please choose your relation to the child.');
      villager.relation = input.relation;
      return { villager };
    },

    parentAcceptInvitation(_, { input }: { input: AcceptDaycareInput }, context) {
      // Whatever can refuse comes before the first change of status: the invitation, the parent's
      // role, the consent and an already active tie. A refused attempt thus leaves the invitation
      // open for another try.
      const invitation = openInvitation(input.id, 'ParentInviteType', context);
      const child = parentedChild(invitation.childId!, context);
      if (!input.dataReleaseConsentForDaycare) throw new Error('Please accept the data release consent.');
      // Has to come before newTie, or it would find the new tie and refuse the daycare as already
      // present. It removes an archived tie, so the daycare starts again with fresh permissions.
      dropArchivedTie(context.state, child.id, invitation.senderId!);
      invitation.status = InvitationStatus.accepted;
      notify(context, invitation.senderId, {
        kind: NotificationKind.villagerAccepted,
        title: 'Your invitation was accepted',
        text: `You are now part of ${child.firstName}’s care circle.`,
      });
      newTie(context.state, {
        childId: child.id,
        userId: invitation.senderId,
        kind: CaregiverKind.daycare,
        relation: Relation.daycare,
        isScreeningAllowed: input.isScreeningPermitted ?? false,
      });
      return {};
    },

    declineParentInvitation(_, { input }: { input: { invitationId: string } }, context) {
      // Declining asks only that the user is the recipient, with no check that they are a parent
      // of the child.
      openInvitation(input.invitationId, 'ParentInviteType', context).status = InvitationStatus.declined;
      return {};
    },

    acceptPatientInvitation(_, { input }: { input: { id: string } }, context) {
      const invitation = openInvitation(input.id, 'PatientInvitationType', context);
      const childId = parentedChild(invitation.childId!, context).id;
      invitation.status = InvitationStatus.accepted;
      // A clinic that was in the circle before gets its old tie back, with its former settings, so
      // no archived tie has to be dropped first.
      joinClinic(context.state, childId, invitation.clinicId!);
      return {};
    },
  },

  InvitationType: { user: sender, invitee: recipient, child },
  ParentInviteType: { parent: recipient, invitee: sender, child },
  PatientInvitationType: {
    physician: sender,
    invitee: recipient,
    invitedUser: recipient,
    child,
    // These fields read the current user and child records, so they follow later changes of a name
    // or date of birth.
    parentsFirstName: (invitation: Invitation, _, context) => recipient(invitation, _, context)?.firstName,
    parentsLastName: (invitation: Invitation, _, context) => recipient(invitation, _, context)?.lastName,
    patientsFirstName: (invitation: Invitation, _, context) => child(invitation, _, context)?.firstName,
    patientsLastName: (invitation: Invitation, _, context) => child(invitation, _, context)?.lastName,
    dob: (invitation: Invitation, _, context) => child(invitation, _, context)?.dob,
    clinic: (invitation: Invitation, _, { state }) => state.clinics.find(({ id }) => id === invitation.clinicId),
  },
  ClinicType: {
    // The logo is stored as a path; the address by which the client reached the backend is put in
    // front, so that this client can load it.
    clinicLogoUrl: (clinic: Clinic, _, { address }) => (clinic.logo ? address + clinic.logo : null),
  },
};

function ownInvitation(id: string, type: Invitation['type'], context: Context): Invitation {
  const user = signedInUser(context);
  const invitation = context.state.invitations.find(other => other.id === id && other.type === type);
  // An unknown id, another type and somebody else's invitation get the same answer, so the text
  // doesn't reveal which ids exist. A null senderId or recipientId matches nobody.
  if (!invitation || ![invitation.senderId, invitation.recipientId].includes(user.id)) {
    throw new Error('This invitation is for someone else.');
  }
  return invitation;
}

function openInvitation(id: string, type: Invitation['type'], context: Context): Invitation {
  const invitation = ownInvitation(id, type, context);
  // The sender gets past ownInvitation, so it is stopped here from accepting on the recipient's
  // behalf.
  if (invitation.recipientId !== context.user?.id) throw new Error('You can’t answer this invitation yourself.');
  // An answer is final: accepted and declined invitations both end here, which also keeps a
  // repeated request from adding a second tie.
  if (invitation.status !== InvitationStatus.open) throw new Error('This invitation has already been answered.');
  return invitation;
}

function sender(invitation: Invitation, _: unknown, { state }: Context): User | undefined {
  return state.users.find(({ id }) => id === invitation.senderId);
}

function recipient(invitation: Invitation, _: unknown, { state }: Context): User | undefined {
  return state.users.find(({ id }) => id === invitation.recipientId);
}

function child(invitation: Invitation, _: unknown, { state }: Context): Child | undefined {
  return state.children.find(({ id }) => id === invitation.childId);
}

/**
 * Trimming keeps a single name free of a trailing space: "Ann" with an empty last name gives
 * "Ann".
 */
const fullName = (person?: { firstName: string; lastName: string }) =>
  person ? `${person.firstName} ${person.lastName}`.trim() : '';
