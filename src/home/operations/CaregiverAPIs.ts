/*
 * Declares the mutation that invites a caregiver and returns the link to send, along with the
 * invitation and its invitee.
 */
import { graphql } from '@/services/graphql';

export const inviteCaregiverMutation = graphql`
  mutation CaregiverAPIsInviteCaregiversMutation($input: ReactInviteCaregiverInput!) {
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
