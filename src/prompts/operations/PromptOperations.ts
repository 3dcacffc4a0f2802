/*
 * Declares the GraphQL mutations of the prompts, each selecting little more than a success flag or
 * the user's id.
 */
import { graphql } from '@/services/graphql';

export const answerMutation = graphql`
  mutation TellAFriendModalMutation($input: TellAFriendMutationInput!) {
    tellAFriendMutation(input: $input) {
      success
    }
  }
`;

export const helpMutation = graphql`
  mutation NoThanksPopUpMutation($input: UserHelpInput!) {
    userHelp(input: $input) {
      user {
        id
      }
    }
  }
`;

/**
 * `updateShowRatingPopup.ts` imports its types and its document from the generated module called
 * `RatingAPIsMutation.graphql`, so the operation name here and that import have to change
 * together.
 */
export const ratingMutation = graphql`
  mutation RatingAPIsMutation($input: UpdateShowRatingPopupInput!) {
    updateShowRatingPopup(input: $input) {
      user {
        id
      }
    }
  }
`;
