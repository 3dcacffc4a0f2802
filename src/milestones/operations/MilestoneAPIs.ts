/*
 * Holds the GraphQL documents for age brackets, milestones by area, overviews, and the saving and
 * deleting of a response. Some constants share their names with those in MilestonesAPIs and
 * MilestoneBehaviourAPIs, so the import path decides which operation is sent.
 */
import { graphql } from '@/services/graphql';

/**
 * The list itself takes no child; the last three fields do, so its result belongs to one child and
 * can't be reused for another.
 */
export const getMilestoneAgeBracketsAPI = graphql`
  query MilestoneAPIsgetAgeBracketsQuery($childId: ID!) {
    getMilestoneAgeBrackets {
      id
      ageGroup
      ageMax
      ageMin
      chronology(childId: $childId)
      toShowBracket(childId: $childId)
      validAgeBrackets(childId: $childId)
    }
  }
`;

export const getMilestoneByCatAPI = graphql`
  query MilestoneAPIsgetMileStonesQuery($childId: ID!, $area: Int!, $ageGroupId: ID!) {
    getMilestonesByCategory(childId: $childId, area: $area, ageGroupId: $ageGroupId) {
      id
      ageGroup {
        id
        ageGroup
      }
      fileUrl
      fileKind
      tip
      info
      status(childId: $childId)
      userUploadedMediaUrl(childId: $childId)
      checkedDate(childId: $childId)
      detectionMethod(childId: $childId)
      relatedActivity {
        id
        ageBracket {
          ageGroup
          id
        }
      }
    }
  }
`;

/**
 * The field has no selection, so its whole value comes back as one leaf and its shape isn't
 * checked by the query. The age group may be left out.
 */
export const getMilestoneOverviewByAge = graphql`
  query MilestoneAPIsOverviewByAgeQuery($childId: ID!, $ageGroupId: ID) {
    getMilestoneOverviewByAge(childId: $childId, ageGroupId: $ageGroupId)
  }
`;

export const getPastAndFutureMilestones = graphql`
  query MilestoneAPIsPastAndFutureMilestonesQuery($childId: ID!) {
    getPastAndFutureMilestones(childId: $childId)
  }
`;

/**
 * Besides the stored response it asks for the two rating popup fields, which the mutation of the
 * same name in MilestoneBehaviourAPIs leaves out.
 */
export const saveBehaviourResponseMutation = graphql`
  mutation MilestoneAPIsUploadBehaviourResponseMutation($input: AddBehaviourResponseInput!) {
    addBehaviourResponse(input: $input) {
      behaviourResponse {
        id
        uploadBehaviourFileUrls
      }
      fileUploadData
      showRatingPopup
      ratingPopupShown
    }
  }
`;

export const deleteMediaMutation = graphql`
  mutation MilestoneAPIsDeleteMediaMutation($input: DeleteChildMilestoneVideoInput!) {
    deleteChildMilestoneVideo(input: $input) {
      success
    }
  }
`;
