import { graphql } from '@/services/graphql';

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

export const getTodaysPlanAPI = graphql`
  query HomeMainAPIsGetTodaysPlanQuery($childId: ID!, $date: Date!) {
    getChildTodayPlan(childId: $childId, date: $date)
  }
`;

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
