/*
 * Declares the GraphQL operations for articles: age brackets, a paged list by category, one
 * article, the favourites and the change of the saved and read flags. Three of the queries have no
 * selection, so their results arrive whole and untyped by the query.
 */
import { graphql } from '@/services/graphql';

export const getArticlesAgeBrackets = graphql`
  query APIsArticlesGetArticlesAgeBracketQuery($childId: ID!) {
    getAgeBracketsForArticles(childId: $childId)
  }
`;

/**
 * The outer id belongs to the entry that carries isSaved and isRead, the inner one to the article
 * itself. The optional ageGroupId is used twice, to narrow the list and to choose the age group
 * returned with each article.
 */
export const getArtByCat = graphql`
  query APIsArticlesGetArtByCatQuery($userId: ID!, $childId: ID!, $pageNum: Int!, $category: Int!, $ageGroupId: ID) {
    getArticlesByCategory(
      userId: $userId
      childId: $childId
      pageNum: $pageNum
      category: $category
      ageGroupId: $ageGroupId
    ) {
      id
      article {
        id
        isNew
        thumbnailImage
        ageGroup(ageGroupId: $ageGroupId) {
          ageGroup
          id
        }
        title
        hostSite
        category
        isFeatured
        url
      }
      isSaved
      isRead
    }
  }
`;

export const getArticleDetails = graphql`
  query APIsArticlesGetArticleDetailsQuery($articleId: ID!, $userId: ID!, $childId: ID!) {
    getArticle(articleId: $articleId, userId: $userId, childId: $childId)
  }
`;

/**
 * The age group is required here, unlike in getArtByCat.
 */
export const getFavArticles = graphql`
  query APIsArticlesGetFavArticlesQuery($childId: ID!, $ageGroupId: ID!) {
    getFavouriteArticles(childId: $childId, ageGroupId: $ageGroupId)
  }
`;

/**
 * Both flags come back with the id, so a caller can take over the resulting state instead of
 * assuming it.
 */
export const modifyFavRead = graphql`
  mutation APIsArticlesModifyFavMutation($input: ModifyFavouriteMutationInput!) {
    modifyFav(input: $input) {
      interactedArticle {
        id
        isSaved
        isRead
      }
    }
  }
`;
