import { graphql } from '@/services/graphql';

export const getVideoPromptQuery = graphql`
  query HomeAPIsGetVideoPromptQuery($childId: ID!) {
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
  query HomeAPIsSuperAnnotateVideoCountQuery($childId: ID!) {
    superAnnotateVideoCount(childId: $childId)
  }
`;

export const getBannerQuery = graphql`
  query HomeAPIsGetBannerQuery {
    getBanner {
      id
      bannerTitle
      alertTitle
      alertDescription
      isPublished
    }
  }
`;

export const getNewFeatureBannerQuery = graphql`
  query HomeAPIsGetNewFeatureBannerQuery($childId: ID!) {
    getNewfeatureBanner(childId: $childId) {
      url
      bannerTitle
      alertDescription
      alertTitle
      isPublished
      toShow
      loginCount
      category
      bannerCta
      id
    }
  }
`;
