/*
 * Holds the GraphQL documents for behaviours: reading them by child or by age range, reading
 * responses and timeframes, and saving, unchecking and dating them. Several queries select no
 * fields, because the service returns their whole result as one leaf value; whoever reads such a
 * value has to know its shape.
 */
import { graphql } from '@/services/graphql';

/**
 * All three variables are required, so fromMilestone must be passed even when it is false.
 */
export const behaviourQuery = graphql`
  query APIsMilestoneBehavioursQuery($id: ID!, $endDate: Date!, $fromMilestone: Boolean!) {
    behaviours(childId: $id, endDate: $endDate, fromMilestone: $fromMilestone) {
      id
      text
      area
      state
      uploadMediaUrl
      listMediaUrl
      hasActivity
      ageMin
      ageMax
      fileKind
      fileExt
      fileUrl
      activities {
        edges {
          node {
            text
            id
          }
        }
      }
    }
  }
`;

export const behaviourResponseMediaQuery = graphql`
  query APIsBehaviourMediaResponseQuery($id: ID!) {
    reactBehaviourMediaDetails(childId: $id)
  }
`;

/**
 * Responses come in pages. Leave $after out for the first one, then pass the endCursor of the last
 * answer for as long as hasNextPage is true.
 */
export const behaviourAllResponsesAgeQuery = graphql`
  query APIsBehaviourResponseAgeQuery($id: ID!, $first: Int, $after: String) {
    behaviourResponse(childId: $id) {
      behaviourdetailSet(first: $first, after: $after) {
        edges {
          node {
            id
            hasFile
            fileKind
            createdAt
            timeframeDate
            behaviour {
              id
              text
              area
              state
              uploadMediaUrl
              listMediaUrl
              hasActivity
              ageMin
              ageMax
            }
          }
        }
        pageInfo {
          endCursor
          hasNextPage
        }
      }
      id
    }
  }
`;

/**
 * Selects the same fields as behaviourQuery, but by age range and without a child. Code that reads
 * both results relies on the two selections staying alike.
 */
export const ageBracketBehaviourQuery = graphql`
  query APIsAgeBracketBehaviourQuery($ageMin: Int!, $ageMax: Int!) {
    getBehavioursOfAAgeGroup(ageMin: $ageMin, ageMax: $ageMax) {
      id
      text
      area
      state
      uploadMediaUrl
      listMediaUrl
      hasActivity
      ageMin
      ageMax
      fileKind
      fileExt
      fileUrl
      activities {
        edges {
          node {
            text
            id
          }
        }
      }
    }
  }
`;

/**
 * Takes an age range and a child, as milestoneChecklistQuery does, so the same variables fit both.
 */
export const milestoneCategoriesQuery = graphql`
  query APIsMilestoneCategoriesQuery($ageMin: Int!, $ageMax: Int!, $childId: ID!) {
    getBehaviourDetailsOfChild(ageMin: $ageMin, ageMax: $ageMax, childId: $childId)
  }
`;

export const milestoneChecklistQuery = graphql`
  query APIsMilestoneChecklistQuery($ageMin: Int!, $ageMax: Int!, $childId: ID!) {
    milestoneChecklist(ageMin: $ageMin, ageMax: $ageMax, childId: $childId)
  }
`;

export const queryAllAgeGroup = graphql`
  query APIsChildAllAgeGroupQuery($id: ID!) {
    reactAgeMilestoneDashboard(childId: $id)
  }
`;

/**
 * Needs the child and the behaviour together; queryTimeframeBehavioursList takes the child alone.
 */
export const queryTimeframeWindow = graphql`
  query APIsChildBehaviourTimeframeQuery($childId: ID!, $behaviourId: ID!) {
    reactBehaviourTimeframeDetails(childId: $childId, behaviourId: $behaviourId)
  }
`;

export const queryTimeframeBehavioursList = graphql`
  query APIsTimeframeBehavioursListQuery($id: ID!) {
    reactTimeframeBehavioursList(childId: $id)
  }
`;

/**
 * The answer carries the stored response and the upload data, but nothing about a rating popup.
 */
export const saveBehaviourResponseMutation = graphql`
  mutation APIsUploadBehaviourResponseMutation($input: AddBehaviourResponseInput!) {
    addBehaviourResponse(input: $input) {
      behaviourResponse {
        id
        uploadBehaviourFileUrls
      }
      fileUploadData
    }
  }
`;

/**
 * Sent as a mutation although its field begins with "get", so it has to go through the mutation
 * path. The answer has one value for the response and one for each of three thumbnail sizes.
 */
export const getBehaviourMediaUploadUrlMutation = graphql`
  mutation APIsUploadBehaviourMediaUploadUrlMutation($input: GetChildBehaviourMediaInput!) {
    getChildBehaviourMedia(input: $input) {
      behaviourResponse
      behaviourResponseThumbnailLarge
      behaviourResponseThumbnailMed
      behaviourResponseThumbnailSmall
    }
  }
`;

/**
 * The answer names the behaviour and the child by id next to the reason, so the record can be
 * matched to both without another query.
 */
export const mutationUncheckBehaviour = graphql`
  mutation APIsUncheckReasonBehaviourModalMutation($input: UncheckingMilestonesInput!) {
    uncheckingMilestones(input: $input) {
      milestoneDetails {
        id
        behaviour {
          id
        }
        uncheckingText
        checkedOffByMistake
        child {
          id
        }
      }
    }
  }
`;

/**
 * Only the behaviour's id comes back. The saved timeframe has to be taken from the input or read
 * again.
 */
export const mutationUpdateTimeframe = graphql`
  mutation APIsUpdateTimeframeMutation($input: ReactAddMilestonesTimeframeInput!) {
    reactAddMilestoneTimeframe(input: $input) {
      behaviour {
        id
      }
    }
  }
`;
