import { graphql } from '@/services/graphql';

export const inviteClinicMutation = graphql`
  mutation APIsInviteClinicMutation($input: ParentClinicInvitationInput!) {
    inviteClinic(input: $input) {
      success
    }
  }
`;
