import { graphql } from '@/services/graphql';

export const updateProfileMutation = graphql`
  mutation apiUpdateProfileMutation($input: UpdateProfleInput!) {
    updateProfile(input: $input) {
      user {
        id
        email
        username
        firstName
        lastName
        countryCode
        races
        isPhoneVerified
      }
    }
  }
`;
