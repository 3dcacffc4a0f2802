/*
 * Declares the GraphQL operations for activities: changes to media and marks, the daily activity,
 * lists with their filters, a count and the details. The callers supply the variables. Fields that
 * depend on the child take childId as an argument of their own, so it often appears again inside a
 * selection. Some results have no selection and arrive as one value, whose shape the query text
 * does not show.
 */
import { graphql } from '@/services/graphql';

/**
 * Of the activity just the id comes back. The two upload fields have no selection, so the caller
 * receives them whole and has to know their shape.
 */
export const addActivitiesMultimedia = graphql`
  mutation ActivityAPIsAddActivitiesMultimediaMutation($input: ReactAddActivitiesMultimediaInput!) {
    addActivitiesMultimedia(input: $input) {
      activity {
        id
      }
      fileUploadData
      memoryUploadData
    }
  }
`;

/**
 * The reply holds nothing but success, so a caller has to bring its own list of media up to date.
 */
export const deleteActivitiesMultimedia = graphql`
  mutation ActivityAPIsDeleteActivitiesMultimediaMutation($input: ReactDeleteActivitiesMultimediaInput!) {
    deleteActivitiesMultimedia(input: $input) {
      success
    }
  }
`;

/**
 * Takes one input object and returns no activity, so the new state of the mark cannot be read from
 * the reply.
 */
export const uncheckActivityMutation = graphql`
  mutation ActivityAPIsUncheckActivityMutation($input: UncheckActivityInput!) {
    uncheckDevActivity(input: $input) {
      success
    }
  }
`;

/**
 * Callers pass childId and refresh as separate variables, and the input object is put together in
 * the document. The id is needed outside the input as well, for the completed, favourite and media
 * fields. Leaving out refresh is allowed, as it is nullable.
 */
export const dailyActivityMutation = graphql`
  mutation ActivityAPIsDailyActivityMutation($childId: ID!, $refresh: Boolean) {
    dailyActivityRefresh(input: { childId: $childId, refresh: $refresh }) {
      activity {
        id
        title
        body
        category
        proe
        proeChoice
        context
        image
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
 * The result has no selection, so activities come as the service writes them and the reader must
 * assert their type. Both age bounds are required. The three filters at the end take lists, so
 * several values can be asked for at once, while category takes one.
 */
export const allActivitiesQuery = graphql`
  query ActivityAPIsAllActivitiesQuery(
    $childId: ID!
    $ageMin: Int!
    $ageMax: Int!
    $category: Int
    $favOnly: Boolean
    $frequencyFilter: [Int]
    $durationFilter: [Int]
    $proeFilter: [Int]
  ) {
    showAllActivities(
      childId: $childId
      ageMin: $ageMin
      ageMax: $ageMax
      category: $category
      favOnly: $favOnly
      frequencyFilter: $frequencyFilter
      durationFilter: $durationFilter
      proeFilter: $proeFilter
    )
  }
`;

/**
 * The completed state is not selected, so wasTried answers false for these records whatever the
 * child has done. Frequency, materials and media are absent too and need the details query.
 */
export const getNewReleaseActivities = graphql`
  query ActivityAPIsGetNewReleaseActivitiesQuery($childId: ID!, $ageMin: Int!, $ageMax: Int!) {
    newReleaseActivity(childId: $childId, ageMin: $ageMin, ageMax: $ageMax) {
      title
      description
      id
      category
      proe
      context
      duration
      image
      isNew
      isFav(childId: $childId)
    }
  }
`;

/**
 * Unlike allActivitiesQuery, this one selects typed fields and takes single values as filters,
 * with duration as a range from durationMin to durationMax. The favourites switch is called
 * onlyFav here and favOnly there, so variables cannot be carried over unchanged. Frequency can be
 * filtered by but is not returned.
 */
export const getAllCatActivities = graphql`
  query ActivityAPIsGetAllCatActivitiesQuery(
    $childId: ID!
    $ageMin: Int!
    $ageMax: Int!
    $category: Int
    $difficulty: Int
    $frequency: Int
    $durationMin: Int
    $durationMax: Int
    $location: Int
    $proeChoice: Int
    $frequencyType: Int
    $onlyFav: Boolean
  ) {
    categoryActivity(
      childId: $childId
      ageMin: $ageMin
      ageMax: $ageMax
      category: $category
      difficulty: $difficulty
      frequency: $frequency
      durationMin: $durationMin
      durationMax: $durationMax
      location: $location
      proeChoice: $proeChoice
      frequencyType: $frequencyType
      onlyFav: $onlyFav
    ) {
      title
      description
      id
      category
      context
      proe
      duration
      difficulty
      userDifficulty(childId: $childId)
      image
      isNew
      isFav(childId: $childId)
      isActivityCompleted(childId: $childId)
    }
  }
`;

/**
 * Takes the filters of getAllCatActivities except frequencyType, so the count does not reflect
 * that one. For a number that matches the list, the variables they share must have the same values
 * in both calls.
 */
export const getFilterCatActCount = graphql`
  query ActivityAPIsGetFilterCatActCountQuery(
    $childId: ID!
    $ageMin: Int!
    $ageMax: Int!
    $category: Int
    $difficulty: Int
    $frequency: Int
    $durationMin: Int
    $durationMax: Int
    $location: Int
    $proeChoice: Int
    $onlyFav: Boolean
  ) {
    categoryActivityCount(
      childId: $childId
      ageMin: $ageMin
      ageMax: $ageMax
      category: $category
      difficulty: $difficulty
      frequency: $frequency
      durationMin: $durationMin
      durationMax: $durationMax
      location: $location
      proeChoice: $proeChoice
      onlyFav: $onlyFav
    )
  }
`;

/**
 * Fetches an activity and its related milestones in one request. Completed, favourite and media
 * come under their camel-case names, which wasTried and storedVideos read when the older names are
 * missing.
 */
export const getActivityDetails = graphql`
  query ActivityAPIsGetActivityDetailsQuery($childId: ID!, $activityId: ID!) {
    activityDetail(childId: $childId, activityId: $activityId) {
      relatedMilestones {
        id
        ageGroup {
          id
          ageGroup
          validAgeBrackets(childId: $childId)
        }
        area
        text
        fileKind
        fileExt
        fileUrl
        videoUploadOption
        tip
        info
        status(childId: $childId)
        userUploadedMediaUrl(childId: $childId)
        checkedDate(childId: $childId)
        detectionMethod(childId: $childId)
        overdueKind(childId: $childId)
      }
      activity {
        id
        image
        duration
        context
        frequency
        userDifficulty(childId: $childId)
        location
        category
        materials
        title
        description
        reviewingClinician {
          name
          designation
          displayPicture
          id
        }
        proe
        isNew
        isActivityCompleted(childId: $childId)
        isFav(childId: $childId)
        multimediaUrls(childId: $childId)
      }
    }
  }
`;
