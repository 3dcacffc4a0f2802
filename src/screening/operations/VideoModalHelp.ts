/*
 * Reads `me` as one value without a selection and saves changes to the user's profile, getting
 * back only an id.
 */
import { graphql } from '@/services/graphql';

export const videoModalHelpQuery = graphql`
  query VideoModalHelpQuery {
    me
  }
`;

export const videoModalHelpMutation = graphql`
  mutation VideoModalHelpMutation($input: UpdateUserProfileInput!) {
    updateUserProfile(input: $input) {
      user {
        id
      }
    }
  }
`;
