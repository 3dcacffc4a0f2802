import { activities as library, type ActivityId } from '../../content/activities';
import { durations, frequencies, locations, proes, type Activity } from '../../content/activities/types';
import { daysOf } from '../../content/ageBrackets';
import { areas } from '../../content/areas';
import { scenePath } from '../../content/scenes';
import { ownChild, type Resolver, type Resolvers } from '../context';
import { milestonesOf } from '../milestones/standings';
import { ownGroup } from './ageGroups';
import { isBookmarked } from './bookmarks';

const ID_PREFIX = 'DevelopmentalActivityType-';

interface Found extends Activity {
  id: ActivityId;
}

const all = Object.entries(library).map(([id, activity]) => ({ ...activity, id }) as Found);

/** The quick filter of the library: by day, by week, or what is new */
const QuickFilter = { daily: 2, weekly: 3, recent: 4 } as const;
const newest: ActivityId[] = ['sound-for-sound', 'this-or-that', 'naming-walk', 'corner-shop', 'slow-train'];

interface Filters {
  childId: string;
  ageMin: number;
  ageMax: number;
  category?: number | null;
  frequency?: number | null;
  /** minutes */
  durationMin?: number | null;
  durationMax?: number | null;
  location?: number | null;
  proeChoice?: number | null;
  frequencyType?: number | null;
  onlyFav?: boolean | null;
}

const picture: Resolver = ({ area, picture: drawings }: Found, _, { address }) =>
  address + scenePath(area, ...drawings);
const instructions = ({ steps }: Found) => steps.map((step, i) => `${i + 1}. ${step}`).join('\n');

export const activities: Resolvers = {
  Query: {
    activityDetail(_, { childId, activityId }: { childId: string; activityId: string }, context) {
      ownChild(childId, context);
      const activity = findActivity(activityId);
      if (!activity) return null;
      return {
        activity: [activity],
        relatedMilestones: milestonesOf(context.state).filter(milestone => milestone.activities.includes(activity.id)),
      };
    },

    categoryActivity(_, filters: Filters, context) {
      ownChild(filters.childId, context);
      const isWanted = ({ id }: Found) => !filters.onlyFav || isBookmarked(ID_PREFIX + id, filters.childId, context);
      return all.filter(activity => suits(activity, filters) && isWanted(activity));
    },
  },

  DevelopmentalActivityType: {
    id: ({ id }: Found) => ID_PREFIX + id,
    uniqueId: ({ id }: Found) => id,
    description: instructions,
    body: instructions,
    activity: ({ context }: Found) => context,
    category: ({ area }: Found) => areas[area].activity,
    proeChoice: ({ proe }: Found) => proes.indexOf(proe),
    duration: ({ duration }: Found) => durations.indexOf(duration),
    frequency: ({ frequency }: Found) => frequencies.indexOf(frequency),
    location: ({ location }: Found) => locations.indexOf(location),
    ageMin: ({ months }: Found) => daysOf(months[0]),
    ageMax: ({ months }: Found) => daysOf(months[1]),
    ageBracket: ownGroup('ActivitiesAgeBracketType'),
    image: picture,
    imageUrl: picture,
    dailyActivityImage: picture,
    isNew: ({ id }: Found) => newest.includes(id),
    isFav: ({ id }: Found, { childId }: { childId: string }, context) => isBookmarked(ID_PREFIX + id, childId, context),
  },
};

export function findActivity(id: string): Found | undefined {
  return all.find(activity => ID_PREFIX + activity.id === id);
}

export function activityEdges(ids: readonly string[]) {
  return ids.flatMap(id => all.filter(activity => activity.id === id)).map(node => ({ node }));
}

function suits(activity: Found, filters: Filters): boolean {
  const { category, frequency, location, proeChoice, frequencyType } = filters;
  const minutes = parseInt(activity.duration, 10);
  const isOneOf = (chosen: number | null | undefined, number: number) => (chosen ?? number) === number;
  return (
    daysOf(activity.months[0]) <= filters.ageMax &&
    daysOf(activity.months[1]) >= filters.ageMin &&
    minutes >= (filters.durationMin ?? 0) &&
    minutes <= (filters.durationMax ?? Infinity) &&
    isOneOf(category, areas[activity.area].activity) &&
    isOneOf(frequency, frequencies.indexOf(activity.frequency)) &&
    isOneOf(location, locations.indexOf(activity.location)) &&
    isOneOf(proeChoice, proes.indexOf(activity.proe)) &&
    passesQuickFilter(activity, frequencyType)
  );
}

function passesQuickFilter({ id, frequency }: Found, filter: number | null | undefined): boolean {
  switch (filter) {
    case QuickFilter.daily:
      return frequency === 'Once a day' || frequency === 'Multiple times/day';
    case QuickFilter.weekly:
      return frequency === 'Once a week' || frequency === 'Multiple times/week';
    case QuickFilter.recent:
      return newest.includes(id);
    default:
      return true;
  }
}
