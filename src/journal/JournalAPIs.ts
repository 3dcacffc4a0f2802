/*
 * Defines the Relay mutation that sends an upload's input and reads back `success`.
 */
import { graphql } from 'relay-runtime';

export const multipleFileUploadSuccessMutation = graphql`
  mutation APIsMultipleFileUploadSuccessMutation($input: UploadSuccessInput!) {
    multipleFileUploadSuccess(input: $input) {
      success
    }
  }
`;
