/**
 * Holds fixed texts of the home, grouped by the part that uses them; `as const` gives each its
 * literal type and makes the groups readonly to the compiler.
 */
export const header = {
  activityOfDay: 'Activity of the Day',
  letsdoit: 'Let’s do it!',
  trysomethingelse: 'Try something else',
} as const;

export const getStartedConst = {
  getstarted: 'Get started',
  dismiss: 'Dismiss',
  moreconfidentparenting: 'More confident parenting',
  complete: 'complete',
  Youare: "You're",
} as const;

export const HomeShortcutConst = {
  JOURNAL: 'Journal',
  DID_YOU_KONOW: 'Did You Know?',
  ARTICLES: 'Articles',
  CAREGIVERS: 'Caregivers',
  RESOURCES: 'Resources',
} as const;

export const ClinicalTeam = { sectionTitle: 'Our clinical team', bio: 'Bio' } as const;
