/*
 * Holds the GraphQL queries behind the clinical dashboard's reports, each asked for one child by
 * id. The operation names matter: `useClinicalReports` imports the generated module called after
 * `APIsGetTrendReportQuery`, so renaming the operation breaks that import.
 */
import { graphql } from '@/services/graphql';

export const getTrendReport = graphql`
  query APIsGetTrendReportQuery($id: ID!) {
    clinicalDashboardAssessmentReport(childId: $id)
  }
`;

export const getMoodReport = graphql`
  query APIsGetMoodReportQuery($childId: ID!, $ageMin: Int!, $ageMax: Int!) {
    clinicalDashboardMoodReport(childId: $childId, ageMin: $ageMin, ageMax: $ageMax)
  }
`;

/**
 * Both ends of the age range are required, as in the mood report; the progress report below takes
 * none.
 */
export const getMilestoneOverviewReport = graphql`
  query APIsGetMilestoneOverviewReportQuery($childId: ID!, $ageMin: Int!, $ageMax: Int!) {
    clinicalDashboardMilestoneOverview(childId: $childId, ageMin: $ageMin, ageMax: $ageMax)
  }
`;

export const getMilestoneProgressReport = graphql`
  query APIsGetMilestoneProgressReportQuery($childId: ID!) {
    clinicalDashboardMilestoneProgress(childId: $childId)
  }
`;
