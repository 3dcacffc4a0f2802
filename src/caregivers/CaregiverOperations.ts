/*
 * Defines the mutation that invites a clinic and returns its success flag.
 */
import { graphql } from 'relay-runtime';

export const inviteClinicMutation = graphql`
  mutation APIsInviteClinicMutation($input: ParentClinicInvitationInput!) {
    inviteClinic(input: $input) {
      success
    }
  }
`;
