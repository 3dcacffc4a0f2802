/*
 * Declares GraphQL operations for the home: banners, tasks, activities, splashes and videos. There
 * is no logic here; callers pass the variables and read the response. Each operation name starts
 * with the name of this module and ends in Query or Mutation, as Relay's compiler demands, so
 * renaming the module means renaming the operations and the imports of their generated types.
 */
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

/**
 * The field has no selection of its own, so the response holds a bare value rather than an object.
 */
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

/**
 * Unlike `getBannerQuery` this one depends on the child. `isPublished` and `toShow` are separate
 * answers, and the query filters by neither.
 */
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

/**
 * One list mixes three types, and `__typename` tells which fields an entry has. A tip's title
 * arrives as `_title`, so reading `title` on a tip gives undefined.
 */
export const checkoutAPI = graphql`
  query HomeAPIsCheckoutQuery($childId: ID!, $count: Int!) {
    getHomescreenArticleAndActivity(childId: $childId, count: $count) {
      __typename
      ... on ArticleType {
        id
        title
        thumbnailImage
        url
        hostSite
        category
        isFav(childId: $childId)
      }
      ... on DevelopmentalActivityType {
        id
        isActivityCompleted(childId: $childId)
        multimediaUrls(childId: $childId)
        title
        activity
        category
        ageBracket {
          ageGroup
          id
        }
        isFav(childId: $childId)
        frequency
        duration
        materials
        description
        proe
      }
      ... on ParentingTipType {
        id
        category
        _title: title
        body
        isFav(childId: $childId)
        ageBracket {
          ageGroup
          id
        }
      }
    }
  }
`;

/**
 * With no selection, the query says nothing about what is inside the value; its shape has to be
 * checked where it is read. The same goes for `upcomingTaskAPI`.
 */
export const todayTaskAPI = graphql`
  query HomeAPIsTodayTaskQuery($childId: ID!) {
    getTodaysHomescreenObjects(childId: $childId)
  }
`;

export const upcomingTaskAPI = graphql`
  query HomeAPIsUpcomingTaskQuery($childId: ID!) {
    getUpcomingTasks(childId: $childId)
  }
`;

export const showMilestonButton = graphql`
  query HomeAPIsShowMilestonButtonQuery($childId: ID!) {
    showMilestoneButton(childId: $childId) {
      isMilestoneActive
      isChildInactive
      id
    }
  }
`;

/**
 * Both ends of the age range are required whole numbers; leaving one out makes the request
 * invalid.
 */
export const getHomeDevTrend = graphql`
  query HomeAPIsGetHomeDevTrendQuery($childId: ID!, $ageMin: Int!, $ageMax: Int!) {
    homeDevelopmentTrend(childId: $childId, ageMin: $ageMin, ageMax: $ageMax)
  }
`;

/**
 * Takes no child. `ProfileBanner` in `dayTypes` comes from another operation,
 * `HomeMainAPIsGetCMSBannerQuery`, so a field added here doesn't appear in that type.
 */
export const getCMSBannerQuery = graphql`
  query HomeAPIsGetCMSBannerQuery {
    getUserprofileBanner {
      url
      bannerTitle
      alertDescription
      alertTitle
      isPublished
      toShow
      loginCount
      id
    }
  }
`;

export const openEndedContentQuery = graphql`
  query HomeAPIsOpenEndedContentQuery {
    openEndedContent
  }
`;

/**
 * Asks back only the user's id, so the response carries nothing of the message itself.
 */
export const askUsAnythingMutation = graphql`
  mutation HomeAPIsAskUsAnythingMutation($input: UserHelpInput!) {
    userHelp(input: $input) {
      user {
        id
      }
    }
  }
`;

/**
 * The child's id serves twice: it selects the activities, and it is the argument of
 * `isActivityCompleted`, `isFav` and `multimediaUrls`. Those three answers hold for that child
 * only.
 */
export const getHomeActivitiesAPI = graphql`
  query HomeAPIsHomeActivitiesQuery($childId: ID!) {
    homeActivities(childId: $childId) {
      id
      title
      body
      category
      proe
      proeChoice
      context
      isActivityCompleted(childId: $childId)
      isFav(childId: $childId)
      multimediaUrls(childId: $childId)
      description
      frequency
      duration
      ageBracket {
        ageGroup
        id
      }
      materials
      activity
    }
  }
`;

export const cmsUserprofileBannerMutation = graphql`
  mutation HomeAPIsCmsUserprofileBannerMutationMutation($input: BannerMutationInput!) {
    cmsUserprofileBannerClick(input: $input) {
      bannerClick
    }
  }
`;

/**
 * Here the root field itself ends in Mutation, so the response is read under
 * `superAnnotateVideoUploadMutation`, not under a shorter name.
 */
export const superAnnotateVideoUploadMutation = graphql`
  mutation HomeAPIsSuperAnnotateVideoUploadMutation($input: SuperAnnotateVideoUploadMutationInput!) {
    superAnnotateVideoUploadMutation(input: $input) {
      fileUploadData
    }
  }
`;

/**
 * Asks the same root field as `checkoutAPI`, with additions for a splash: `imageUrl` on activities
 * and tips, `highlight` on articles. An article has no `imageUrl` here, only `thumbnailImage`, so
 * the picture has to be picked by type.
 */
export const splashActivityAPI = graphql`
  query HomeAPIsSplashQuery($childId: ID!, $count: Int!) {
    getHomescreenArticleAndActivity(childId: $childId, count: $count) {
      __typename
      ... on DevelopmentalActivityType {
        id
        isActivityCompleted(childId: $childId)
        multimediaUrls(childId: $childId)
        title
        activity
        category
        ageBracket {
          ageGroup
          id
        }
        isFav(childId: $childId)
        frequency
        duration
        materials
        description
        proe
        imageUrl
      }
      ... on ParentingTipType {
        id
        category
        _title: title
        body
        isFav(childId: $childId)
        ageBracket {
          ageGroup
          id
        }
        imageUrl
      }
      ... on ArticleType {
        id
        title
        thumbnailImage
        url
        hostSite
        category
        isFav(childId: $childId)
        highlight
      }
    }
  }
`;

/**
 * Takes no variables, so the request for the question doesn't say which child is selected.
 */
export const thursdaySplashAPI = graphql`
  query HomeAPIsThursdaySplashQuery {
    journalQuestion {
      id
      question
      imageUrl
    }
  }
`;

/**
 * `isActive` is only reported, not used as a filter, so it is up to the caller to look at it.
 */
export const fridaySplashAPI = graphql`
  query HomeAPIsFridaySplashQuery {
    assignFridayTopFive {
      id
      title
      description
      isActive
      videoUrl
    }
  }
`;

/**
 * `refresh` may be left out or null, while `childId` is required. The `DailyActivity` type comes
 * from `HomeMainAPIsDailyActivityMutation` instead, and the `dailyActivityImage` that the header
 * draws is not among the fields selected here.
 */
export const dailyActivityMutation = graphql`
  mutation HomeAPIsDailyActivityMutation($childId: ID!, $refresh: Boolean) {
    dailyActivityRefresh(input: { childId: $childId, refresh: $refresh }) {
      activity {
        id
        title
        body
        category
        proe
        proeChoice
        context
        isActivityCompleted(childId: $childId)
        isFav(childId: $childId)
        multimediaUrls(childId: $childId)
        description
        frequency
        duration
        ageBracket {
          ageGroup
          id
        }
        materials
        activity
      }
    }
  }
`;
