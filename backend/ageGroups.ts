import { ownChild } from './access';
import { ageInDays } from './ages';
import type { Context, Resolvers } from './types';

/** Bounds in days: from the first one on, up to the day before the second */
const AGE_GROUPS = [
  { label: '0 - 3 months', min: 0, end: 91 },
  { label: '3 - 6 months', min: 91, end: 182 },
  { label: '6 - 9 months', min: 182, end: 274 },
  { label: '9 - 12 months', min: 274, end: 365 },
  { label: '12 - 18 months', min: 365, end: 548 },
  { label: '18 - 24 months', min: 548, end: 730 },
  { label: '2 - 3 years', min: 730, end: 1096 },
  { label: '3 - 4 years', min: 1096, end: 1461 },
  { label: '4 - 5 years', min: 1461, end: 1829 },
];

/** The age groups of the library; the id all_ages stands for all of them */
export const ageGroups: Resolvers = {
  Query: {
    devActivitiesAgeGroups: (_, args, context) => groupsFor(args.childId, 'ActivitiesAgeBracketType', context),
    tipsAgeGroups: (_, args, context) => [
      ...groupsFor(args.childId, 'ParentingTipAgeBracketType', context),
      allAges(),
    ],
    getAgeBracketsForArticles: (_, args, context) => [
      ...groupsFor(args.childId, 'ArticlesAgeGroupType', context),
      allAges(),
    ],
  },
};

function groupsFor(childId: string, type: string, context: Context) {
  const age = Math.max(0, ageInDays(ownChild(childId, context), context.now()));
  return AGE_GROUPS.map(({ label, min, end }, index) => ({
    id: `${type}-${index + 1}`,
    age_group: label,
    age_min: min,
    age_max: end - 1,
    current: age >= min && age < end,
  }));
}

function allAges() {
  const last = AGE_GROUPS[AGE_GROUPS.length - 1];
  return { id: 'all_ages', age_group: 'All ages', age_min: 0, age_max: last.end - 1, current: false };
}
