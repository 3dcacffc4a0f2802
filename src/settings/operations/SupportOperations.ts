/*
 * Declares the mutations for reporting a problem, which also returns `files`, and for requesting a
 * feature.
 */
import { graphql } from '@/services/graphql';

export const reportMutation = graphql`
  mutation ReportAProblemMutation($input: UserHelpInput!) {
    userHelp(input: $input) {
      user {
        id
      }
      files
    }
  }
`;

export const featureMutation = graphql`
  mutation RequestAFeatureMutation($input: FeatureRequestInput!) {
    featureRequest(input: $input) {
      user {
        id
      }
    }
  }
`;
