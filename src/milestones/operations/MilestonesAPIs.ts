/*
 * Holds the GraphQL documents for the checklist, the detail page of one milestone, its note, and
 * the saving and deleting of a response. The bracket query and the response and media mutations
 * select the same fields as their namesakes in MilestoneAPIs and differ in the operation name, so
 * a field added to one is not there in the other.
 */
import { graphql } from '@/services/graphql';

export const getMilestoneAgeBracketsAPI = graphql`
  query MilestonesAPIsgetAgeBracketsQuery($childId: ID!) {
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

export const saveBehaviourResponseMutation = graphql`
  mutation MilestonesAPIsUploadBehaviourResponseMutation($input: AddBehaviourResponseInput!) {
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
  mutation MilestonesAPIsDeleteMediaMutation($input: DeleteChildMilestoneVideoInput!) {
    deleteChildMilestoneVideo(input: $input) {
      success
    }
  }
`;

/**
 * Only the child is required; age group, search and order may each be left out. The result is one
 * leaf value.
 */
export const checklistMilestoneAPI = graphql`
  query MilestonesAPIsChecklistMilestoneQuery($childId: ID!, $ageGroupId: ID, $search: String, $order: String) {
    milestonesForChildChecklistpage(childId: $childId, ageGroupId: $ageGroupId, search: $search, order: $order)
  }
`;

/**
 * The time zone goes to the two fields that depend on the day, the age in days and the checked
 * date; it is optional. Fields that take childId, also those inside the activities, make the
 * result valid for that child only. The age group is selected with the same fields as in
 * getMilestoneAgeBracketsAPI, so both can be read alike.
 */
export const milestoneDetailedAPI = graphql`
  query MilestonesAPIsBehaviourDetailQuery($childId: ID!, $behaviourId: ID!, $timezone: String) {
    behaviourDetail(childId: $childId, behaviourId: $behaviourId) {
      id
      text
      area
      fileUrl
      fileKind
      clinicalRelevance
      info
      noOfChileCompleted
      percentile75
      percentile25
      chronologicalAgeInDays(childId: $childId, timezone: $timezone)
      checkedDate(childId: $childId, timezone: $timezone)
      status(childId: $childId)
      note(childId: $childId)
      overdueKind(childId: $childId)
      userUploadedMediaUrlV2(childId: $childId)
      tip
      milestoneUiTabs
      allActivities {
        edges {
          node {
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
          }
        }
      }
      relatedArticles {
        id
        title
        content
        thumbnailImage
        category
        url
      }
      relatedTips {
        id
        title
        category
        body
        imageUrl
      }
      ageGroup {
        id
        ageGroup
        ageMax
        ageMin
        chronology(childId: $childId)
        toShowBracket(childId: $childId)
        validAgeBrackets(childId: $childId)
      }
    }
  }
`;

/**
 * Takes the same four variables as checklistMilestoneAPI, so one search and order can be applied
 * to both lists.
 */
export const checklistOverdueMilestoneAPI = graphql`
  query MilestonesAPIsChecklistOverdueMilestoneQuery($childId: ID!, $ageGroupId: ID, $search: String, $order: String) {
    overdueMilestonesForChildByCategoryChecklistpage(
      childId: $childId
      ageGroupId: $ageGroupId
      search: $search
      order: $order
    )
  }
`;

/**
 * The answer says only whether it worked; the text itself is read back through the note field of
 * milestoneDetailedAPI.
 */
export const addBehaviourDetailNote = graphql`
  mutation MilestonesAPIsAddBehaviourDetailNoteMutation($input: AddBehaviourDetailNoteInput!) {
    addBehaviourDetailNote(input: $input) {
      success
    }
  }
`;
