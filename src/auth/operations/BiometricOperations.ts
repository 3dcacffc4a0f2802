/*
 * Asks for the signed-in user as one field without a selection.
 */
import { graphql } from '@/services/graphql';

export const meQuery = graphql`
  query BiometricAuthenticationQuery {
    me
  }
`;
