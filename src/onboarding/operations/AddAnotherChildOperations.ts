/*
 * Holds the query for an invitation with the names of its user and child, and the mutation that
 * updates a relation; both select ids beside what is shown.
 */
import { graphql } from '@/services/graphql';

export const invitationQuery = graphql`
  query AddAnotherChildInvitationQuery($id: ID!) {
    invitation(id: $id) {
      id
      user {
        id
        firstName
        lastName
      }
      child {
        id
        firstName
        lastName
      }
    }
  }
`;

export const updateRelationMutation = graphql`
  mutation AddAnotherChildUpdateRelationMutation($input: ReactUpdateVillagerRelationInput!) {
    reactUpdateVillagerRelation(input: $input) {
      villager {
        id
      }
    }
  }
`;
