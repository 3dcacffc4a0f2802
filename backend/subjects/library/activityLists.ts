/*
 * Answers the lists of activities for the library and for older screens. The category list, its
 * count and showAllActivities share chosen, which checks the child and then applies the filters
 * one by one; the new releases and the day's few look at age themselves. Nothing is sorted here,
 * so results keep the mixed order of allActivities. Ages come in as days, and an activity's months
 * are converted before they are compared.
 */
import { durations, frequencies, locations, proes } from '../../content/activities/types';
import { daysOf } from '../../content/ageBrackets';
import { areas } from '../../content/areas';
import { ageInDays } from '../ages';
import { ownChild, type Context, type Resolvers } from '../context';
import { storedMedia } from '../uploads';
import { allActivities, familiesRating, fullId, isNew, type Found } from './activities';
import { tryOf } from './activityTries';
import { isBookmarked } from './bookmarks';

/** The quick filter of the library: by day, by week, or what is new */
const QuickFilter = { daily: 2, weekly: 3, recent: 4 } as const;

/** From here on a duration has no upper limit */
const LONGEST = 60;
const A_DAYS_ACTIVITIES = 6;

interface OfAge {
  childId: string;
  ageMin: number;
  ageMax: number;
}

/**
 * Both null and a missing value switch a filter off, but 0 is a value like others, since several
 * of these numbers are places in a list that starts at 0.
 */
interface Filters extends OfAge {
  category?: number | null;
  difficulty?: number | null;
  frequency?: number | null;
  /** minutes */
  durationMin?: number | null;
  durationMax?: number | null;
  location?: number | null;
  proeChoice?: number | null;
  /**
   * One of the QuickFilter numbers, and separate from frequency, which is a place in the list of
   * frequencies.
   */
  frequencyType?: number | null;
  onlyFav?: boolean | null;
}

interface OlderFilters extends OfAge {
  category?: number | null;
  favOnly?: boolean | null;
  /**
   * Places in the content's lists; a null or empty list lets everything through.
   */
  frequencyFilter?: number[] | null;
  durationFilter?: number[] | null;
  proeFilter?: number[] | null;
}

export const activityLists: Resolvers = {
  Query: {
    categoryActivity: (_, filters: Filters, context) => chosen(filters, context),
    // Runs the same selection as the list, so the two can't drift apart.
    categoryActivityCount: (_, filters: Filters, context) => ({ count: chosen(filters, context).length }),

    newReleaseActivity(_, { childId, ...age }: OfAge, context) {
      ownChild(childId, context);
      return allActivities.filter(activity => isNew(activity) && isForAge(activity, age));
    },

    /** The day's few that the older home offers, as long as they are untried */
    developmentalActivities(_, { childId }: { childId: string }, context) {
      // Today's age serves as both ends of the range. The list is cut to six before the finished
      // ones are taken out, so finishing two leaves four, and no seventh moves up to fill the gap.
      const age = ageInDays(ownChild(childId, context), context.now());
      return allActivities
        .filter(activity => isForAge(activity, { ageMin: age, ageMax: age }))
        .slice(0, A_DAYS_ACTIVITIES)
        .filter(activity => !tryOf(fullId(activity), childId, context)?.isDone);
    },

    /** The same library for the older screens */
    showAllActivities(_, filters: OlderFilters, context) {
      const { childId, category, favOnly, frequencyFilter, durationFilter, proeFilter } = filters;
      const isAmong = (wanted: number[] | null | undefined, number: number) =>
        !wanted?.length || wanted.includes(number);
      // Older screens say favOnly where chosen expects onlyFav. The three list filters are unknown
      // to chosen and are applied to its result.
      return chosen({ ...filters, category, onlyFav: favOnly }, context)
        .filter(
          activity =>
            isAmong(frequencyFilter, frequencies.indexOf(activity.frequency)) &&
            isAmong(durationFilter, durations.indexOf(activity.duration)) &&
            isAmong(proeFilter, proes.indexOf(activity.proe)),
        )
        .map(activity => plainRecord(activity, childId, context));
    },
  },
};

/**
 * The child is checked up front, so a wrong one is refused even when no activity gets as far as
 * the lookups below. For difficulty, the family's own rating replaces the general one: rated 2 by
 * the family and 0 in general, an activity is found under 2 and not under 0. With neither, it
 * drops out as soon as a difficulty is asked for.
 */
function chosen(filters: Filters, context: Context): Found[] {
  ownChild(filters.childId, context);
  return allActivities.filter(
    activity =>
      isForAge(activity, filters) &&
      suits(activity, filters) &&
      passesQuickFilter(activity, filters.frequencyType) &&
      isOneOf(
        filters.difficulty,
        tryOf(fullId(activity), filters.childId, context)?.rating ?? familiesRating(activity),
      ) &&
      (!filters.onlyFav || isBookmarked(fullId(activity), filters.childId, context)),
  );
}

/**
 * The ranges have to overlap, with the activity's last day left out. One for days 100 to 200 suits
 * a child of 100 or 199 days, but not one of 200, so neighbouring age groups don't both claim that
 * day.
 */
const isForAge = ({ months: [from, to] }: Found, { ageMin, ageMax }: Pick<OfAge, 'ageMin' | 'ageMax'>) =>
  daysOf(from) <= ageMax && daysOf(to) > ageMin;

/** null means "not given" */
const isOneOf = (wanted: number | null | undefined, number: number | null) => (wanted ?? number) === number;

function suits(activity: Found, { category, frequency, location, proeChoice, durationMin, durationMax }: Filters) {
  // Reads the number that the duration's text begins with, so a range is judged by its lower end
  // alone. A text without a leading number would give NaN and fail the comparison below.
  const minutes = parseInt(activity.duration, 10);
  // With 55, an activity starting at 60 minutes is left out; with 60 or no limit, the second
  // comparison lets longer ones in too.
  const longest = durationMax ?? LONGEST;
  return (
    minutes >= (durationMin ?? 0) &&
    (minutes <= longest || longest >= LONGEST) &&
    isOneOf(category, areas[activity.area].activity) &&
    isOneOf(frequency, frequencies.indexOf(activity.frequency)) &&
    isOneOf(location, locations.indexOf(activity.location)) &&
    isOneOf(proeChoice, proes.indexOf(activity.proe))
  );
}

/**
 * The number 3 keeps what is done once or several times a week. null, or a number outside
 * QuickFilter, filters nothing.
 */
function passesQuickFilter(activity: Found, filter: number | null | undefined): boolean {
  const { frequency } = activity;
  switch (filter) {
    case QuickFilter.daily:
      return frequency === 'Once a day' || frequency === 'Multiple times/day';
    case QuickFilter.weekly:
      return frequency === 'Once a week' || frequency === 'Multiple times/week';
    case QuickFilter.recent:
      return isNew(activity);
    default:
      return true;
  }
}

/**
 * Writes out by hand, under the older names, what the field resolvers of DevelopmentalActivityType
 * work out. They differ in proe, which stays a text here, whereas proeChoice is a number. One
 * lookup of the try serves both is_done and the files.
 */
function plainRecord(activity: Found, childId: string, context: Context) {
  const id = fullId(activity);
  const known = tryOf(id, childId, context);
  return {
    id,
    title: activity.title,
    activity: activity.context,
    context: activity.context,
    category: areas[activity.area].activity,
    proe: activity.proe,
    frequency: frequencies.indexOf(activity.frequency),
    duration: durations.indexOf(activity.duration),
    materials: activity.materials,
    description: activity.steps.map((step, i) => `${i + 1}. ${step}`).join('\n'),
    is_done: known?.isDone ?? false,
    is_fav: isBookmarked(id, childId, context),
    multimedia_urls: known ? storedMedia(known.id, context) : [],
  };
}
