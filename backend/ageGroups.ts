import { ownChild } from './access';
import { ageInDays } from './ages';
import { ageBrackets } from './content/ageBrackets';
import type { Context, Resolvers } from './types';

/** The age groups of the library; the id all_ages stands for all of them */
export const ageGroups: Resolvers = {
  Query: {
    devActivitiesAgeGroups: (_, { childId }, context) =>
      groupsFor(childId, 'ActivitiesAgeBracketType', context),
    tipsAgeGroups: (_, { childId }, context) => [
      ...groupsFor(childId, 'ParentingTipAgeBracketType', context),
      allAges,
    ],
    getAgeBracketsForArticles: (_, { childId }, context) => [
      ...groupsFor(childId, 'ArticlesAgeGroupType', context),
      allAges,
    ],
  },
};

const oldest = ageBrackets[ageBrackets.length - 1];
const allAges = { id: 'all_ages', age_group: 'All ages', age_min: 0, age_max: oldest.ageMax, current: false };

/** A newborn has the first group, a child past the last group that one */
function groupsFor(childId: string, type: string, context: Context) {
  const age = ageInDays(ownChild(childId, context), context.now());
  const current = ageBrackets.find(({ ageMax }) => age <= ageMax) ?? oldest;
  return ageBrackets.map((bracket, index) => ({
    id: `${type}-${index + 1}`,
    age_group: bracket.label,
    age_min: bracket.ageMin,
    age_max: bracket.ageMax,
    current: bracket === current,
  }));
}
