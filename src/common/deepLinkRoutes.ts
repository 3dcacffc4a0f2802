/** The word at the end of a shared link, and the route that it leads to. */
export const deepLinkRoutes = {
  login: 'Login',
  clinical: 'ClinicalDashBoard',
  milestones: 'Milestones',
  resources: 'ResourcesEntry',
  activities: 'AllDevelopmentalActivities',
  tips: 'AllGuidanceTips',
  articles: 'ArticleNavigation',
  caregivers: 'CareGivers',
  journals: 'Timeline',
} as const;
