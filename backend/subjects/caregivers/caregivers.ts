import { InvitationStatus, type Invitation, type Tie } from '../../records/caregivers';
import { ownChild, signedInUser, type Context, type Resolvers } from '../context';
import { send } from '../messages';
import { joinClinic } from './ties';

interface InviteClinicInput {
  childId: string;
  clinicEmail?: string;
  clinicIcode?: string;
}

export const caregivers: Resolvers = {
  Query: {
    /** The care circle, then the invitations that nobody has answered */
    reactCaregiversList(_, { childId, kind }: { childId: string; kind?: number }, context) {
      const { id } = ownChild(childId, context);
      const isWanted = (entry: Tie | Invitation) => entry.childId === id && (kind == null || entry.kind === kind);
      const open = context.state.invitations.filter(
        ({ type, status }) => type === 'InvitationType' && status === InvitationStatus.open,
      );
      return [
        ...context.state.ties.filter(isWanted).map(tie => memberEntry(tie, context)),
        ...open.filter(isWanted).map(invitedEntry),
      ];
    },
  },

  Mutation: {
    inviteClinic(_, { input }: { input: InviteClinicInput }, context) {
      const child = ownChild(input.childId, context);
      if (input.clinicEmail) {
        const { firstName, lastName } = signedInUser(context);
        const text = `${firstName} ${lastName} invites you to the care circle of ${child.firstName} ${child.lastName}.`;
        send({ by: 'email', to: input.clinicEmail, subject: 'An invitation to a care circle', text }, context);
        return { success: true };
      }
      const wanted = input.clinicIcode?.trim().toUpperCase();
      const clinic = context.state.clinics.find(({ codes }) => codes.some(({ code }) => code === wanted));
      if (!clinic) throw new Error('There is no clinic with this code.');
      if (clinic.codes.some(({ code, refused }) => code === wanted && refused)) return { success: false };
      joinClinic(context.state, child.id, clinic.id);
      return { success: true };
    },
  },

  VillagerType: {
    user: (tie: Tie, _, { state }) => state.users.find(({ id }) => id === tie.userId),
  },
};

function memberEntry(tie: Tie, { state, address }: Context) {
  const user = state.users.find(({ id }) => id === tie.userId);
  const clinic = state.clinics.find(({ id }) => id === tie.clinicId);
  return {
    villager_id: tie.id,
    name: clinic?.name ?? `${user?.firstName} ${user?.lastName}`.trim(),
    email: user?.email ?? null,
    kind: tie.kind,
    relation: tie.relation,
    is_active: tie.isActive,
    is_pending: false,
    is_screening_allowed: tie.isScreeningAllowed,
    last_used: tie.lastUsed,
    clinic_logo: clinic?.logo ? address + clinic.logo : null,
    clinic_id: tie.clinicId,
  };
}

function invitedEntry(invitation: Invitation) {
  return {
    villager_id: invitation.id,
    name: null,
    email: 'Invited by link',
    kind: invitation.kind,
    relation: invitation.relation,
    is_active: true,
    is_pending: true,
    is_screening_allowed: invitation.isScreeningAllowed,
    last_used: null,
    clinic_logo: null,
    clinic_id: null,
  };
}
