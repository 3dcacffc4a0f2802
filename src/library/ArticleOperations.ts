/*
 * Holds the query for the age brackets of a child's articles.
 */
import { graphql } from 'relay-runtime';

export const getArticlesAgeBrackets = graphql`
  query APIsArticlesGetArticlesAgeBracketQuery(
    $childId: ID!
  ) {
    getAgeBracketsForArticles(childId: $childId)
  }
`;
