/*
 * Declares the query that requests a one-time code for a phone number and the mutation that
 * verifies it.
 */
import { graphql } from '@/services/graphql';

export const codeQuery = graphql`
  query PhoneVerificationQuery($countryCode: String, $phone: String) {
    smsOtp(countryCode: $countryCode, phone: $phone) {
      id
    }
  }
`;

export const verifyMutation = graphql`
  mutation PhoneVerificationMutation($input: VerifyOtpMutationInput!) {
    verifyOtp(input: $input) {
      smsOtp {
        id
      }
    }
  }
`;
