import { graphql } from '@/services/graphql';

export const getArticlesAgeBrackets = graphql`
  query APIsArticlesGetArticlesAgeBracketQuery($childId: ID!) {
    getAgeBracketsForArticles(childId: $childId)
  }
`;
