import { graphql } from '@/services/graphql';

export const childQuery = graphql`
  query APIsChildQuery($id: ID!) {
    child(id: $id) {
      id
      firstName
      lastName
      firstAssessmentDate
      endDateFirstAssessment
      dob
      createdAt
      gender
      relation
      address
      weight
      isBirthPremature
      hasFile
      isArchived
      birthPrematureWeek
      activeAssessment
      isLowBirthWeight
      zipcode
      listChildThumbnailSmallUrl
      uploadChildPicUrl
      listChildPicUrl
      listChildThumbnailLargeUrl
      listChildThumbnailMedUrl
      multimediaUrls
      isParentsAsd
      parentAsdRelation
      races
      isSiblingAsd
      villagers {
        edges {
          node {
            id
            kind
            isActive
            user {
              id
              firstName
              lastName
              email
            }
          }
        }
      }
      assessments {
        edges {
          node {
            id
            status
            updatedAt
            createdAt
            kind
            riskLevel
            riskScore
            needRescreening
            nextScreeningDate
            nextScreeningEndDate
            screeningAtStart
            screeningAtEnd
            hasFailed
            failedAreas
            isInAapGuidelines
            isDaycareRequested
            assessmentForm
            assessmentAgeGroup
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
                id
                firstName
                lastName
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
      }
    }
  }
`;
