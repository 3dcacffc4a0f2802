/*
 * Declares the two requests of a sign-up, sent one after the other: registering returns a user but
 * no token, so a log-in has to follow.
 */
import { graphql } from '@/services/graphql';

export const registerMutation = graphql`
  mutation RegisterAuthMutation($input: RegisterInput!) {
    register(input: $input) {
      user {
        id
        firstName
        lastName
        email
      }
    }
  }
`;

export const autoLoginMutation = graphql`
  mutation AutoLoginRegisterAuthMutation($input: LoginInput!) {
    login(input: $input) {
      token
      user {
        id
        email
        username
        role
        firstName
        lastName
      }
    }
  }
`;
