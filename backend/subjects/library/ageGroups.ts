import { ageBrackets, lastBracket } from '../../content/ageBrackets';
import { ownChild, type Context, type Resolvers } from '../context';
import { presentBracket } from '../milestones/standings';

/** The age groups of the library; the id all_ages stands for all of them */
export const ageGroups: Resolvers = {
  Query: {
    devActivitiesAgeGroups: (_, { childId }, context) => groupsFor(childId, 'ActivitiesAgeBracketType', context),
    tipsAgeGroups: (_, { childId }, context) => [...groupsFor(childId, 'ParentingTipAgeBracketType', context), allAges],
    getAgeBracketsForArticles: (_, { childId }, context) => [
      ...groupsFor(childId, 'ArticlesAgeGroupType', context),
      allAges,
    ],
  },
};

const allAges = { id: 'all_ages', age_group: 'All ages', age_min: 0, age_max: lastBracket.ageMax, current: false };

/** The ages that one piece of content is for, as a group of its own */
export function ownGroup(type: string) {
  return ({ months: [from, to] }: { months: [number, number] }) => ({
    id: `${type}-${from}-${to}`,
    ageGroup: `${from}-${to} Months`,
  });
}

function groupsFor(childId: string, type: string, context: Context) {
  const current = presentBracket(ownChild(childId, context), context.now());
  return ageBrackets.map((bracket, index) => ({
    id: `${type}-${index + 1}`,
    age_group: bracket.label,
    age_min: bracket.ageMin,
    age_max: bracket.ageMax,
    current: bracket === current,
  }));
}
