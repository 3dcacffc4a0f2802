/*
 * Asks what can be started for a child and creates a screening, of which only the new id comes
 * back.
 */
import { graphql } from '@/services/graphql';

export const screeningAvlQuery = graphql`
  query ScreeningAPIsScreeningAvlQuery($id: ID!) {
    showAssessmentButtons(childId: $id)
  }
`;

export const createScreeningMutation = graphql`
  mutation ScreeningAPIsCreateScreeningMutation($input: CreateAssessmentInput!) {
    createAssessment(input: $input) {
      assessment {
        id
      }
    }
  }
`;
