import { graphql } from '@/services/graphql';

export const multipleFileUploadSuccessMutation = graphql`
  mutation APIsMultipleFileUploadSuccessMutation($input: UploadSuccessInput!) {
    multipleFileUploadSuccess(input: $input) {
      success
    }
  }
`;
