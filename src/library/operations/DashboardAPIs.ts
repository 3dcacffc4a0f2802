import { graphql } from '@/services/graphql';

export const unreadQuery = graphql`
  query APIsDashboardUnreadCountQuery {
    notificationsCount
  }
`;

export const childrenQuery = graphql`
  query APIsDashboardChildrenQuery {
    children {
      id
      firstName
      lastName
      dob
      gender
      relation
      address
      weight
      isBirthPremature
      hasFile
      birthPrematureWeek
      activeAssessment
      isLowBirthWeight
      listChildThumbnailSmallUrl
      uploadChildPicUrl
      listChildPicUrl
      listChildThumbnailLargeUrl
      listChildThumbnailMedUrl
      multimediaUrls
      isParentsAsd
      parentAsdRelation
      isSiblingAsd
      createdAt
      races
      zipcode
      firstAssessmentDate
      endDateFirstAssessment
      updatedAt
      isArchived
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
    }
  }
`;

export const getAgeGroupsForTipsQuery = graphql`
  query APIsDashboardGetAgeGroupsForTipsQuery($childId: ID!) {
    tipsAgeGroups(childId: $childId)
  }
`;

export const getAgeGroupsForActivitiesQuery = graphql`
  query APIsDashboardGetAgeGroupsForActivitiesQuery($childId: ID!) {
    devActivitiesAgeGroups(childId: $childId)
  }
`;

export const archiveChildMutation = graphql`
  mutation APIsDashboardArchiveChildMutation($input: ArchiveChildInput!) {
    archiveChild(input: $input) {
      villager {
        isChildArchived
        id
      }
    }
  }
`;
