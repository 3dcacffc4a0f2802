/*
 * Declares the GraphQL operations behind the home: queries read its cards, plans, tasks, banners
 * and activities, and mutations carry refreshes, dismissals, banner clicks and uploads. Nothing is
 * sent from here; each constant is a document that other code has to run with its variables. Where
 * a field's value depends on the child, childId is passed again on that field, because one record
 * can stand differently for two children. A field asked for without a selection set is a leaf to
 * GraphQL, so its content comes as one value whose inner shape can't be read from the query.
 */
import { graphql } from '@/services/graphql';

/**
 * One variable feeds the root field and three inner ones: dismiss, completedPercentage and
 * isChecked are asked for this child. HomeGetStartedMedia reads title, video, videoDescription,
 * videoButton and type under these same names from its route data, so a rename must be made in
 * both places.
 */
export const getStartedApi = graphql`
  query HomeMainAPIsGetStartedQuery($childId: ID!) {
    getStarted(childId: $childId) {
      title
      description
      duration
      frequency
      image
      type
      video
      videoDescription
      videoButton
      dismiss(childId: $childId)
      completedPercentage(childId: $childId)
      isChecked(childId: $childId)
      id
    }
  }
`;

/**
 * The plan is a leaf, so the date narrows what is fetched but the query can't pick parts of the
 * plan.
 */
export const getTodaysPlanAPI = graphql`
  query HomeMainAPIsGetTodaysPlanQuery($childId: ID!, $date: Date!) {
    getChildTodayPlan(childId: $childId, date: $date)
  }
`;

/**
 * Takes no child. ClinicalTeamDetail reads name, designation, displayPicture and bio under these
 * names from its route item.
 */
export const getcliniciansAPI = graphql`
  query HomeMainAPIsCliniciansQuery {
    clinicians {
      id
      name
      designation
      displayPicture
      bio
    }
  }
`;

/**
 * Both ends of the age range are required, so a caller can't leave one open.
 */
export const getHomeDevTrend = graphql`
  query HomeMainAPIsGetHomeDevTrendQuery($childId: ID!, $ageMin: Int!, $ageMax: Int!) {
    homeDevelopmentTrend(childId: $childId, ageMin: $ageMin, ageMax: $ageMax)
  }
`;

/**
 * The two flags have opposite senses: isMilestoneActive is true for something active,
 * isChildInactive for a child who is not. Negate one before combining them.
 */
export const showMilestonButton = graphql`
  query HomeMainAPIsShowMilestonButtonQuery($childId: ID!) {
    showMilestoneButton(childId: $childId) {
      isMilestoneActive
      isChildInactive
      id
    }
  }
`;

/**
 * Takes no child, unlike getNewFeatureBannerQuery, which asks for the same fields and adds
 * category and bannerCta.
 */
export const getCMSBannerQuery = graphql`
  query HomeMainAPIsGetCMSBannerQuery {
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

/**
 * The list mixes three types, and __typename tells a reader which fragment's fields an item
 * carries. A tip's title arrives as _title, so reading title on a tip gives undefined. GraphQL
 * accepts one response key in several fragments only when the types agree, and the alias keeps the
 * tip's title out of that comparison. An item of a fourth type would bring nothing but __typename.
 */
export const splashActivityAPI = graphql`
  query HomeMainAPIsSplashQuery($childId: ID!, $count: Int!) {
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

export const thursdaySplashAPI = graphql`
  query HomeMainAPIsThursdaySplashQuery {
    journalQuestion {
      id
      question
      imageUrl
    }
  }
`;

export const fridaySplashAPI = graphql`
  query HomeMainAPIsFridaySplashQuery {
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
 * The input is built in the document from two plain variables, so that childId can serve both the
 * mutation and the per-child fields of the returned activity. refresh is nullable and may be left
 * out. The selection is that of getHomeActivitiesAPI plus dailyActivityImage; keep the two in step
 * if the same card shows both.
 */
export const dailyActivityMutation = graphql`
  mutation HomeMainAPIsDailyActivityMutation($childId: ID!, $refresh: Boolean) {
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
        dailyActivityImage
      }
    }
  }
`;

/**
 * Dismissal is sent for one child, in line with the childId that getStartedApi passes to its
 * dismiss field.
 */
export const dismissgetStartedMutation = graphql`
  mutation HomeMainAPIsDismissgetStartedMutation($childId: ID!) {
    getStartedDismissed(input: { childId: $childId }) {
      dismissGetStarted
    }
  }
`;

/**
 * Carries no child, and the flag is a variable, so the same mutation can send false as well as
 * true.
 */
export const dismissGetClinicianMutation = graphql`
  mutation HomeMainAPIsDismissClinicianMutation($isDismiss: Boolean!) {
    dismissClinicalTeamCard(input: { isDismiss: $isDismiss }) {
      success
    }
  }
`;

export const updateChildTodayPlanDetailMutation = graphql`
  mutation HomeMainAPIsUpdateChildTodayPlanDetailMutation($input: UpdateChildTodayPlanDetailInput!) {
    updateChildTodayPlanDetail(input: $input) {
      success
    }
  }
`;

export const cmsUserprofileBannerMutation = graphql`
  mutation HomeMainAPIsCmsUserprofileBannerMutationMutation($input: BannerMutationInput!) {
    cmsUserprofileBannerClick(input: $input) {
      bannerClick
    }
  }
`;

/**
 * fileUploadData is a leaf, so the caller has to know its shape from elsewhere.
 */
export const superAnnotateVideoUploadMutation = graphql`
  mutation HomeMainAPIsSuperAnnotateVideoUploadMutation($input: SuperAnnotateVideoUploadMutationInput!) {
    superAnnotateVideoUploadMutation(input: $input) {
      fileUploadData
    }
  }
`;

/**
 * Calls the same root field as splashActivityAPI with a smaller selection: no imageUrl on
 * activities or tips, and no highlight on articles. Code written for the splash items can't count
 * on those fields here. The _title alias for tips is the same.
 */
export const checkoutAPI = graphql`
  query HomeMainAPIsCheckoutQuery($childId: ID!, $count: Int!) {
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

export const todayTaskAPI = graphql`
  query HomeMainAPIsTodayTaskQuery($childId: ID!) {
    getTodaysHomescreenObjects(childId: $childId)
  }
`;

export const upcomingTaskAPI = graphql`
  query HomeMainAPIsUpcomingTaskQuery($childId: ID!) {
    getUpcomingTasks(childId: $childId)
  }
`;

export const getVideoPromptQuery = graphql`
  query HomeMainAPIsGetVideoPromptQuery($childId: ID!) {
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
 * Leaner than getCMSBannerQuery: url, toShow and loginCount aren't asked for, so a reader of this
 * result can't decide anything by them.
 */
export const getBannerQuery = graphql`
  query HomeMainAPIsGetBannerQuery {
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
  query HomeMainAPIsGetNewFeatureBannerQuery($childId: ID!) {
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

export const openEndedContentQuery = graphql`
  query HomeMainAPIsOpenEndedContentQuery {
    openEndedContent
  }
`;

/**
 * The answer brings back the user's id alone, nothing of the message that was sent.
 */
export const askUsAnythingMutation = graphql`
  mutation HomeMainAPIsAskUsAnythingMutation($input: UserHelpInput!) {
    userHelp(input: $input) {
      user {
        id
      }
    }
  }
`;

export const getHomeActivitiesAPI = graphql`
  query HomeMainAPIsHomeActivitiesQuery($childId: ID!) {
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

export const superAnnotateVideoCountQuery = graphql`
  query HomeMainAPIsSuperAnnotateVideoCountQuery($childId: ID!) {
    superAnnotateVideoCount(childId: $childId)
  }
`;

/**
 * Adds image and uniqueId to what getHomeActivitiesAPI asks for, but leaves out body, description,
 * materials, ageBracket, proe and activity. A page that needs those can't be filled from this
 * result alone.
 */
export const recentActivityAPI = graphql`
  query HomeMainAPIsrecentActivityQuery($childId: ID!) {
    recentActivities(childId: $childId) {
      id
      title
      context
      image
      uniqueId
      duration
      frequency
      proeChoice
      category
      isActivityCompleted(childId: $childId)
      isFav(childId: $childId)
      multimediaUrls(childId: $childId)
    }
  }
`;
