/*
 * Defines the GraphQL operations for inviting clinics and caregivers, managing caregivers and
 * requesting appointments. Generated types take their file and type names from the operation, so
 * renaming one means changing its imports.
 */
import { graphql } from '@/services/graphql';

/**
 * `inviteClinic` reads `success`: an explicit false means refused, anything else accepted.
 */
export const inviteClinicMutation = graphql`
  mutation APIsInviteClinicMutation($input: ParentClinicInvitationInput!) {
    inviteClinic(input: $input) {
      success
    }
  }
`;

/**
 * The list is requested without subfields, so it arrives as one plain value whose shape the query
 * doesn't describe. `$kind` may be left out, `$id` may not.
 */
export const caregiversQuery = graphql`
  query APIsCaregiversQuery($id: ID!, $kind: Int) {
    reactCaregiversList(childId: $id, kind: $kind)
  }
`;

export const inviteCaregiverMutation = graphql`
  mutation APIsInviteCaregiversMutation($input: ReactInviteCaregiverInput!) {
    reactInviteCaregiver(input: $input) {
      link
      invitation {
        id
        kind
        relation
        isScreeningAllowed
        status
        invitee {
          id
          firstName
          lastName
          email
        }
      }
    }
  }
`;

/**
 * Only the id comes back, so the new archive state can't be read from the answer.
 */
export const toggleArchiveMutation = graphql`
  mutation APIsToggleArchiveMutation($input: ToggleArchiveVillagerInput!) {
    toggleArchiveVillager(input: $input) {
      villager {
        id
      }
    }
  }
`;

/**
 * Here too the answer doesn't contain the permission that was set.
 */
export const screeningPermissionMutation = graphql`
  mutation APIsScreeningPermissionMutation($input: ReactUpdateScreeningPermissionInput!) {
    reactUpdateScreeningPermission(input: $input) {
      villager {
        id
      }
    }
  }
`;

export const removeCaregiverMutation = graphql`
  mutation APIsRemoveCaregiverMutation($input: ReactDeleteVillagerInput!) {
    reactDeleteVillager(input: $input) {
      success
    }
  }
`;

export const requestAppointmentMutation = graphql`
  mutation APIsRequestAppointmentMutation($input: RequestAppointmentToClinicInput!) {
    requestAppointment(input: $input) {
      success
    }
  }
`;
