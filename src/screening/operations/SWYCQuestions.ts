/*
 * Saves answers and reads back which area or section follows.
 */
import { graphql } from '@/services/graphql';

export const submitSectionMutation = graphql`
  mutation SWYCQuestionsMutation($input: CreateResponseInput!) {
    createResponse(input: $input) {
      nextAreaOrSection
    }
  }
`;
