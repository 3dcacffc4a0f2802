/*
 * Holds two Relay queries that each need a child's id: one for the texts of a video prompt, one
 * for a count.
 */
import { graphql } from 'relay-runtime';

export const getVideoPromptQuery = graphql`
  query HomeAPIsGetVideoPromptQuery(
    $childId: ID!
  ) {
    getVideoPrompt(childId: $childId) {
      theme
      title
      proe
      prompt
      id
    }
  }
`;

export const superAnnotateVideoCountQuery = graphql`
  query HomeAPIsSuperAnnotateVideoCountQuery(
    $childId: ID!
  ) {
    superAnnotateVideoCount(childId: $childId)
  }
`;
