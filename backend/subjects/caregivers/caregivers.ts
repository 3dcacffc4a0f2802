/*
 * Resolvers that list, extend and change a child's care circle, which is kept as ties in
 * context.state.ties. Each query or mutation passes a gate before it touches a record: ownChild
 * admits any active member of the circle, while parentedChild and managedTie admit parents only.
 * Ties are then changed in place, so a returned villager already shows the new values. The list
 * query passes its ties through entryOf, which gathers the user, clinic and invitation behind each
 * one.
 */
import { CaregiverKind, type Tie } from '../../records/caregivers';
import { ownChild, signedInUser, type Context, type Resolvers } from '../context';
import { send } from '../messages';
import { inviteByLink } from './invite';
import { joinClinic, managedTie, parentedChild } from './ties';

interface InviteClinicInput {
  childId: string;
  clinicEmail?: string;
  clinicIcode?: string;
}

/** The care circle of a child, and who may do what in it */
export const caregivers: Resolvers = {
  Query: {
    reactCaregiversList(_, { childId, kind }: { childId: string; kind?: number }, context) {
      const { id } = ownChild(childId, context);
      // Null and omitted both mean no filter on kind. Archived ties are listed too, told apart by
      // is_active.
      return context.state.ties
        .filter(tie => tie.childId === id && (kind == null || tie.kind === kind))
        .map(tie => entryOf(tie, context));
    },
  },

  Mutation: {
    // An email address wins over a code when both are given, and only a parent may use it; with a
    // code, any active member of the circle can bring in the clinic.
    inviteClinic(_, { input }: { input: InviteClinicInput }, context) {
      if (input.clinicEmail) {
        const child = parentedChild(input.childId, context);
        const { id: senderId, firstName, lastName } = signedInUser(context);
        // The tie exists before the mail is sent, so the clinic is listed as pending at once.
        const { code } = inviteByLink(context, {
          childId: child.id,
          kind: CaregiverKind.physician,
          isScreeningAllowed: true,
          senderId,
          email: input.clinicEmail,
        });
        send(
          {
            by: 'email',
            to: input.clinicEmail,
            subject: 'An invitation to a care circle',
            text: `${firstName} ${lastName} has invited you to ${child.firstName} ${child.lastName}’s care circle.`,
            link: `${context.address}/invitation?code=${code}`,
          },
          context,
        );
        return { success: true };
      }
      // a clinic gives its code to whoever comes with the child
      const child = ownChild(input.childId, context);
      // The comparison below is exact, so " ab12 " is turned into "AB12" first and stored codes
      // have to be in upper case to match.
      const wanted = input.clinicIcode?.trim().toUpperCase();
      const clinic = context.state.clinics.find(({ codes }) => codes.some(({ code }) => code === wanted));
      if (!clinic) throw new Error('We couldn’t find a clinic with this code.');
      // A refused code is a normal answer, not an error, and it leaves the circle as it was.
      if (clinic.codes.some(({ code, refused }) => code === wanted && refused)) return { success: false };
      joinClinic(context.state, child.id, clinic.id);
      return { success: true };
    },

    toggleArchiveVillager(_, { input }: { input: { id: string } }, context) {
      const villager = managedTie(input.id, context);
      // One mutation both archives and restores. While inactive, the tie no longer counts in
      // ownTie, which is what ends that person's access.
      villager.isActive = !villager.isActive;
      return { villager };
    },

    reactUpdateScreeningPermission(_, { input }: { input: PermissionInput }, context) {
      const villager = managedTie(input.villagerId, context);
      // A missing permission counts as withdrawn, not as unchanged.
      villager.isScreeningAllowed = input.canPerformScreening ?? false;
      return { villager };
    },

    reactDeleteVillager(_, { input }: { input: { villagerId: string } }, context) {
      const removed = managedTie(input.villagerId, context);
      context.state.ties = context.state.ties.filter(tie => tie !== removed);
      return { success: true };
    },

    requestAppointment(_, { input }: { input: { childId: string; clinicId: string } }, context) {
      const child = ownChild(input.childId, context);
      // The tie has to join this very child and clinic and be active, so an archived clinic can't
      // be asked.
      const isShared = context.state.ties.some(
        tie => tie.childId === child.id && tie.clinicId === input.clinicId && tie.isActive,
      );
      const clinic = context.state.clinics.find(({ id }) => id === input.clinicId);
      if (!clinic || !isShared) throw new Error('This clinic is not in the care circle.');
      const text = `${signedInUser(context).firstName} has requested an appointment for ${child.firstName} ${child.lastName}.`;
      send({ by: 'email', to: clinic.email, subject: 'Appointment request', text }, context);
      return { success: true };
    },
  },

  VillagerType: {
    user: (tie: Tie, _, { state }) => state.users.find(({ id }) => id === tie.userId),
  },
};

interface PermissionInput {
  villagerId: string;
  canPerformScreening?: boolean;
}

/** With the names of the wire */
function entryOf(tie: Tie, { state, address }: Context) {
  const user = state.users.find(({ id }) => id === tie.userId);
  const clinic = state.clinics.find(({ id }) => id === tie.clinicId);
  // Following an invitation sets invitationId to null, so from then on the entry stops being
  // pending and shows the user's own email.
  const invitation = state.invitations.find(({ id }) => id === tie.invitationId);
  return {
    villager_id: tie.id,
    name: clinic?.name ?? (user ? `${user.firstName} ${user.lastName}`.trim() : null),
    email: invitation ? (invitation.email ?? 'Invited by link') : (user?.email ?? null),
    kind: tie.kind,
    relation: tie.relation,
    is_active: tie.isActive,
    is_pending: invitation !== undefined,
    is_screening_allowed: tie.isScreeningAllowed,
    last_used: tie.lastUsed,
    clinic_logo: clinic?.logo ? address + clinic.logo : null,
    clinic_id: tie.clinicId,
  };
}
