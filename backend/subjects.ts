/*
 * Merges the resolvers of the subjects into one map, ordered by GraphQL type and then by field.
 * The loop runs once, when the module is loaded, and goes through the list in its order.
 */
import type { Resolvers } from './records/types';
import { accounts } from './subjects/account/accounts';
import { codes } from './subjects/account/codes';
import { onboarding } from './subjects/account/onboarding';
import { profile } from './subjects/account/profile';
import { caregivers } from './subjects/caregivers/caregivers';
import { invitations } from './subjects/caregivers/invitations';
import { children } from './subjects/children';
import { home } from './subjects/home';
import { activities } from './subjects/library/activities';
import { ageGroups } from './subjects/library/ageGroups';
import { articles } from './subjects/library/articles';
import { favourites } from './subjects/library/favourites';
import { tips } from './subjects/library/tips';
import { media } from './subjects/media';
import { milestoneLists } from './subjects/milestones/lists';
import { milestones } from './subjects/milestones/milestones';
import { milestoneMutations } from './subjects/milestones/mutations';
import { notifications } from './subjects/notifications';
import { smartDetection } from './subjects/smartDetection';

/** One entry a subject file; no two subjects resolve the same field */
const subjects: Resolvers[] = [
  accounts,
  profile,
  codes,
  children,
  caregivers,
  invitations,
  onboarding,
  media,
  notifications,
  home,
  smartDetection,
  ageGroups,
  milestones,
  milestoneLists,
  milestoneMutations,
  activities,
  tips,
  articles,
  favourites,
];

export const resolvers: Resolvers = {};
for (const subject of subjects) {
  for (const [type, fields] of Object.entries(subject)) {
    // The former fields are spread first so that they stay: accounts and codes both bring a
    // Mutation, and a plain assignment would keep only the later one. A type met for the first
    // time is undefined here, which spreads to nothing.
    resolvers[type] = { ...resolvers[type], ...fields };
  }
}
