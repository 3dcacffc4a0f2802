/*
 * Declares the operations for deleting an account; the screens import generated modules that bear
 * the operations' names, so renaming one here changes the import there.
 */
import { graphql } from '@/services/graphql';

export const feedbackMutation = graphql`
  mutation UserFeedbackMutation($input: UserHelpInput!) {
    userHelp(input: $input) {
      user {
        id
      }
      files
    }
  }
`;

export const codeQuery = graphql`
  query DeleteVerificationQuery($isEmail: Boolean) {
    smsOtp(isEmail: $isEmail) {
      id
    }
  }
`;

export const verifyMutation = graphql`
  mutation DeleteVerificationMutation($input: VerifyOtpMutationInput!) {
    verifyOtp(input: $input) {
      smsOtp {
        id
      }
    }
  }
`;
