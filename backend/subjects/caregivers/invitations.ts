import { CaregiverKind, InvitationStatus, Relation, type Clinic, type Invitation } from '../../records/caregivers';
import type { Child } from '../../records/children';
import type { User } from '../../records/users';
import { ownChild, signedInUser, tieTo, type Context, type Resolvers } from '../context';
import { newInvitation } from './invite';
import { joinClinic, newTie } from './ties';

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
      if (patientInvitationId) return ownInvitation(patientInvitationId, 'PatientInvitationType', context);
      const user = signedInUser(context);
      return context.state.invitations.find(
        ({ type, recipientId, status }) =>
          type === 'PatientInvitationType' && recipientId === user.id && status === InvitationStatus.open,
      );
    },

    pendingDaycareInvitations(_, __, context) {
      const user = signedInUser(context);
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
      const child = ownChild(input.childId, context);
      const invitation = newInvitation(context, {
        type: 'InvitationType',
        childId: child.id,
        kind: input.kind ?? CaregiverKind.family,
        isScreeningAllowed: input.isScreeningAllowed ?? false,
        senderId: signedInUser(context).id,
      });
      return { link: `${context.address}/invitation?code=${invitation.code}`, invitation };
    },

    reactUpdateVillagerRelation(_, { input }: { input: { childId: string; relation?: number } }, context) {
      const villager = tieTo(input.childId, context);
      if (!input.relation) throw new Error('Please choose your relation to the child.');
      villager.relation = input.relation;
      return { villager };
    },

    parentAcceptInvitation(_, { input }: { input: AcceptDaycareInput }, context) {
      const invitation = openInvitation(input.id, 'ParentInviteType', context);
      const childId = ownChild(invitation.childId!, context).id;
      if (!input.dataReleaseConsentForDaycare) throw new Error('Please accept the data release consent.');
      invitation.status = InvitationStatus.accepted;
      newTie(context.state, {
        childId,
        userId: invitation.senderId,
        kind: CaregiverKind.daycare,
        relation: Relation.daycare,
        isScreeningAllowed: input.isScreeningPermitted ?? false,
      });
      return {};
    },

    declineParentInvitation(_, { input }: { input: { invitationId: string } }, context) {
      openInvitation(input.invitationId, 'ParentInviteType', context).status = InvitationStatus.declined;
      return {};
    },

    acceptPatientInvitation(_, { input }: { input: { id: string } }, context) {
      const invitation = openInvitation(input.id, 'PatientInvitationType', context);
      const childId = ownChild(invitation.childId!, context).id;
      invitation.status = InvitationStatus.accepted;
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
    parentsFirstName: (invitation: Invitation, _, context) => recipient(invitation, _, context)?.firstName,
    parentsLastName: (invitation: Invitation, _, context) => recipient(invitation, _, context)?.lastName,
    patientsFirstName: (invitation: Invitation, _, context) => child(invitation, _, context)?.firstName,
    patientsLastName: (invitation: Invitation, _, context) => child(invitation, _, context)?.lastName,
    dob: (invitation: Invitation, _, context) => child(invitation, _, context)?.dob,
    clinic: (invitation: Invitation, _, { state }) => state.clinics.find(({ id }) => id === invitation.clinicId),
  },
  ClinicType: {
    clinicLogoUrl: (clinic: Clinic, _, { address }) => (clinic.logo ? address + clinic.logo : null),
  },
};

function ownInvitation(id: string, type: Invitation['type'], context: Context): Invitation {
  const user = signedInUser(context);
  const invitation = context.state.invitations.find(other => other.id === id && other.type === type);
  if (!invitation || ![invitation.senderId, invitation.recipientId].includes(user.id)) {
    throw new Error('This invitation is not yours.');
  }
  return invitation;
}

function openInvitation(id: string, type: Invitation['type'], context: Context): Invitation {
  const invitation = ownInvitation(id, type, context);
  if (invitation.recipientId !== context.user?.id) throw new Error('This invitation is not yours to answer.');
  if (invitation.status !== InvitationStatus.open) throw new Error('This invitation has been answered already.');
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
