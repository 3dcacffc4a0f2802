/*
 * Declares the GraphQL operations for a child's screenings: reading an assessment with its scores
 * and follow-ups, reading the trend report and the buttons to show, and creating an assessment or
 * a follow-up. The mutations return little beyond an id, so the full picture comes from
 * getAssessmentData.
 */
import { graphql } from '@/services/graphql';

/**
 * Chosen by child and kind, not by an assessment's id. Scores, responses and follow-ups are
 * connections, so each is read through edges and then node, while swycSubScore hangs directly on
 * its score. The two follow-up lists differ: followupAssessments has riskScore,
 * followupAssessments2 does not.
 */
export const getAssessmentData = graphql`
  query ScreeningMainAPIsGetAssessmentDataQuery($childId: ID!, $kind: Int!) {
    getChildAssessment(childId: $childId, kind: $kind) {
      assessmentAgeGroup
      assessmentForm
      failedAreas
      createdAt
      id
      kind
      riskLevel
      riskScore
      status
      nextScreeningDate
      nextScreeningEndDate
      updatedAt
      followupStatus
      followupRiskScore
      followupRiskLevel
      question {
        ageMax
        id
      }
      swycScores {
        edges {
          node {
            score
            maxScore
            swycSection
            needsReview
            passValue
            label
            swycSubScore {
              score
              label
              maxScore
              swycSubSection
              passValue
              needsReview
              id
            }
            id
          }
        }
      }
      villager {
        relation
        user {
          firstName
          lastName
          id
        }
        id
      }
      responses {
        edges {
          node {
            score
            question {
              asqArea
              id
            }
            id
          }
        }
      }
      followupAssessments {
        edges {
          node {
            id
            status
            updatedAt
            riskScore
          }
        }
      }
      followupAssessments2 {
        edges {
          node {
            id
            status
            updatedAt
          }
        }
      }
    }
  }
`;

/**
 * The variable is named id but goes to the childId argument: pass the child's id, not an
 * assessment's.
 */
export const getTrendReport = graphql`
  query ScreeningMainAPIsGetTrendReportQuery($id: ID!, $isShowCurrent: Boolean) {
    clinicalDashboardAssessmentReport(childId: $id, isShowCurrent: $isShowCurrent)
  }
`;

export const screeningAvlQuery = graphql`
  query ScreeningMainAPIsScreeningAvlQuery($id: ID!) {
    showAssessmentButtons(childId: $id)
  }
`;

export const createScreeningMutation = graphql`
  mutation ScreeningMainAPIsCreateScreeningMutation($input: CreateAssessmentInput!) {
    createAssessment(input: $input) {
      assessment {
        id
      }
    }
  }
`;

/**
 * Creates the kind of follow-up listed under followupAssessments2 in getAssessmentData.
 */
export const mutationFollowup = graphql`
  mutation ScreeningMainAPIsFollowupAssessmentMutation($input: CreateFollowupAssessment2Input!) {
    createFollowupAssessment2(input: $input) {
      followupAssessment2 {
        id
        status
      }
    }
  }
`;
