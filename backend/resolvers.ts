import { accounts } from './accounts';
import { ageGroups } from './ageGroups';
import { caregivers } from './caregivers';
import { children } from './children';
import { codes } from './codes';
import { home } from './home';
import { invitations } from './invitations';
import { media } from './media';
import { notifications } from './notifications';
import { onboarding } from './onboarding';
import { profile } from './profile';
import { smartDetection } from './smartDetection';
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
];

export const resolvers: Resolvers = {};
for (const subject of subjects) {
  for (const [type, fields] of Object.entries(subject)) {
    resolvers[type] = { ...resolvers[type], ...fields };
  }
}
