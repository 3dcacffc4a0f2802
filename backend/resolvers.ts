/*
 * Merges the resolver maps of the subjects into the one map that is exported. It happens once,
 * when the module loads, and the subjects themselves stay unchanged.
 */
import { accounts } from './accounts';
import { activities } from './activities';
import { ageGroups } from './ageGroups';
import { articles } from './articles';
import { caregivers } from './caregivers';
import { children } from './children';
import { codes } from './codes';
import { favourites } from './favourites';
import { home } from './home';
import { invitations } from './invitations';
import { media } from './media';
import { milestoneLists } from './milestoneLists';
import { milestoneMutations } from './milestoneMutations';
import { milestones } from './milestones';
import { notifications } from './notifications';
import { onboarding } from './onboarding';
import { profile } from './profile';
import { smartDetection } from './smartDetection';
import { tips } from './tips';
import type { Resolvers } from './types';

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
    // Merges field by field, because several subjects may add to one type: if one brings `Query: {
    // a }` and a later one `Query: { b }`, the result has both. A plain assignment would keep only
    // `b`. For a type's first subject the left spread is of undefined, which adds nothing.
    resolvers[type] = { ...resolvers[type], ...fields };
  }
}
