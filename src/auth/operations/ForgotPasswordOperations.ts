/*
 * Asks for a password reset by email; the answer carries only an id.
 */
import { graphql } from '@/services/graphql';

export const forgotPasswordMutation = graphql`
  mutation ForgotPasswordComponentAuthMutation($input: ForgotPasswordInput!) {
    forgotPassword(input: $input) {
      user {
        id
      }
    }
  }
`;
