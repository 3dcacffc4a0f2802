/*
 * Trades credentials for a token. The user comes along because authenticationMethod and
 * isSuperuser decide whether the biometric lock comes before the app.
 */
import { graphql } from '@/services/graphql';

export const loginMutation = graphql`
  mutation LoginAuthMutation($input: LoginInput!) {
    login(input: $input) {
      token
      user {
        id
        email
        username
        role
        isSuperuser
        isPinAdded
        authenticationMethod
        showRatingPopup
        showTellAFriendPopup
        ratingPopupShown
        firstName
        lastName
      }
    }
  }
`;
