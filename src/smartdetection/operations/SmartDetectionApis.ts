/*
 * Holds the GraphQL operations for suggested milestones, for detections and for highlight reels.
 * Callers import modules under `__generated__` that bear the operations' names, so renaming an
 * operation changes what they have to import.
 */
import { graphql } from '@/services/graphql';

export const getMilestoneSuggestion = graphql`
  query SmartDetectionApisGetMilestoneSuggestionQuery($childId: ID!, $ageGroupId: ID!) {
    getSuggestedBehaviours(childId: $childId, ageGroupId: $ageGroupId) {
      id
      ageGroup {
        id
        ageGroup
        chronology(childId: $childId)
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
      relatedActivity {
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

/**
 * Only the child is required. The milestone tab narrows by `ageGroupId` and sets
 * `isAllDetections`, while a reel's page passes `highlightReelId`. The count has no selection
 * because it arrives as one value, from which `Detections` names two fields.
 */
export const getSmartMilestones = graphql`
  query SmartDetectionApisGetSmartMilestoneVideosQuery(
    $childId: ID!
    $ageGroupId: ID
    $highlightReelId: ID
    $isAllDetections: Boolean
  ) {
    getMilestoneVideos(
      childId: $childId
      ageGroupId: $ageGroupId
      highlightReelId: $highlightReelId
      isAllDetections: $isAllDetections
    ) {
      id
      behaviour {
        id
        text
        status(childId: $childId)
        userUploadedMediaUrl(childId: $childId)
      }
      detectedCount
      videoDetectedDate
      uploadBehaviourFileUrls {
        id
        fileUrl
        kind
        videoThumbnail
      }
    }
    milestoneVideosCount(childId: $childId, ageGroupId: $ageGroupId, highlightReelId: $highlightReelId)
  }
`;

/**
 * The detail page gets its reel from the list and doesn't fetch it again, so whatever that page
 * shows of it must be asked for here. `fileUrl` is a single value as well, though the cards read
 * `file_url` and `thumbnail_url` from it.
 */
export const getSmartPastReels = graphql`
  query SmartDetectionApisGetSmartPastReelsQuery($childId: ID!) {
    getPastHighlights(childId: $childId) {
      id
      numberOfVideosUsed
      totalMilestonesDetected
      milestonesConfirmed
      isCurrent
      age
      fileUrl
    }
  }
`;

export const getHighLightVideoReels = graphql`
  query SmartDetectionApisGetHighLightVideoReelsQuery($childId: ID!) {
    getHighlightReel(childId: $childId) {
      id
      numberOfVideosUsed
      totalMilestonesDetected
      milestonesConfirmed
      isCurrent
      age
      fileUrl
    }
  }
`;

/**
 * The answer holds just the reel's id; changed fields such as the confirmed count have to come
 * from another query.
 */
export const updateHighLightVideoReel = graphql`
  mutation SmartDetectionApisUpdateHighLightVideoReelsMutation($input: UpdateHighlightReelInput!) {
    updateHighlightReel(input: $input) {
      highlightReel {
        id
      }
    }
  }
`;
