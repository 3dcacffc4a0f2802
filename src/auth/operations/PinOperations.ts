/*
 * Declares the requests around the PIN. Saving and checking answer with a bare success flag, so a
 * wrong PIN is an ordinary answer and not an error.
 */
import { graphql } from '@/services/graphql';

export const createPinMutation = graphql`
  mutation PinModalCreatePinMutation($input: SavePinInput!) {
    savePin(input: $input) {
      success
    }
  }
`;

export const validatePinMutation = graphql`
  mutation PinModalValidateMutation($input: ValidatePinInput!) {
    validatePin(input: $input) {
      success
    }
  }
`;

export const meQuery = graphql`
  query PinModalQuery {
    me
  }
`;

/**
 * Goes through the general profile update, so it answers with the user instead of a flag.
 */
export const updatePinMutation = graphql`
  mutation PrivacyUpdatePinMutation($input: UpdateProfleInput!) {
    updateProfile(input: $input) {
      user {
        id
        email
        username
        firstName
        lastName
        authenticationMethod
      }
    }
  }
`;
