/*
 * Turns the library's content into the activities that the API shows, and adds what a child's
 * family has made of each. The list is put together once, when the module loads, and the lookups
 * here and the filtered lists elsewhere read from it. Content goes by a bare id, but tries and
 * bookmarks are kept under the prefixed one, so the fields that depend on a child pass through
 * fullId before they ask for either.
 */
import { activities as library, type ActivityId } from '../../content/activities';
import { difficulties, durations, frequencies, locations, proes, type Activity } from '../../content/activities/types';
import { daysOf } from '../../content/ageBrackets';
import { areas, type Area } from '../../content/areas';
import { clinicians } from '../../content/clinicians';
import { scenePath } from '../../content/scenes';
import { ownChild, type Resolver, type Resolvers } from '../context';
import { milestonesOf } from '../milestones/standings';
import { storedMedia } from '../uploads';
import { tryOf } from './activityTries';
import { ownGroup } from './ageGroups';
import { isBookmarked } from './bookmarks';

/**
 * Stored tries and favourites contain this prefix, so changing it would cut them off from their
 * activities.
 */
const ID_PREFIX = 'DevelopmentalActivityType-';

export interface Found extends Activity {
  id: ActivityId;
}

interface OfChild {
  childId: string;
}

/** By turns of each area, so that a list begins with something of everything */
export const allActivities = mixAreas(Object.entries(library).map(([id, activity]) => ({ ...activity, id }) as Found));

/**
 * Bare ids, without the prefix, because isNew compares them with the key in the content.
 */
const newest: ActivityId[] = [
  'airplane-knees',
  'coat-trick',
  'finger-follow',
  'flour-tray',
  'foam-hats',
  'grass-toes',
  'kitchen-band',
  'quiet-glass',
  'sound-for-sound',
  'story-stones',
  'tape-road',
  'this-or-that',
  'washing-the-car',
  'yes-no-detective',
];
export const isNew = ({ id }: Found) => newest.includes(id);

/**
 * Taken by position, so reordering the clinicians would change who is shown as the reviewer of an
 * area.
 */
const [pediatrician, speechTherapist, occupationalTherapist] = clinicians;
const reviewers: Record<Area, (typeof clinicians)[number]> = {
  social: pediatrician,
  language: speechTherapist,
  cognitive: pediatrician,
  movement: occupationalTherapist,
};

const picture: Resolver = ({ area, picture: drawings }: Found, _, { address }) =>
  address + scenePath(area, ...drawings);
const instructions = ({ steps }: Found) => steps.map((step, i) => `${i + 1}. ${step}`).join('\n');

/** One activity with all that a child's family has made of it */
export const activities: Resolvers = {
  Query: {
    // ownChild is called for its check alone. An unknown activity gives null rather than an error,
    // and milestones are matched by the bare id.
    activityDetail(_, { childId, activityId }: OfChild & { activityId: string }, context) {
      ownChild(childId, context);
      const activity = findActivity(activityId);
      if (!activity) return null;
      return {
        activity: [activity],
        relatedMilestones: milestonesOf(context.state).filter(milestone => milestone.activities.includes(activity.id)),
      };
    },
  },

  DevelopmentalActivityType: {
    id: fullId,
    uniqueId: ({ id }: Found) => id,
    description: instructions,
    body: instructions,
    activity: ({ context }: Found) => context,
    category: ({ area }: Found) => areas[area].activity,
    // Here and in the fields below, the number is the place in the content's list, counted from 0.
    // Reordering such a list changes what clients receive and what the filters match.
    proeChoice: ({ proe }: Found) => proes.indexOf(proe),
    duration: ({ duration }: Found) => durations.indexOf(duration),
    frequency: ({ frequency }: Found) => frequencies.indexOf(frequency),
    difficulty: familiesRating,
    location: ({ location }: Found) => locations.indexOf(location),
    // The content gives ages in months, while the API deals in days.
    ageMin: ({ months }: Found) => daysOf(months[0]),
    ageMax: ({ months }: Found) => daysOf(months[1]),
    ageBracket: ownGroup('ActivitiesAgeBracketType'),
    image: picture,
    imageUrl: picture,
    dailyActivityImage: picture,
    reviewingClinician: ({ area }: Found) => reviewers[area],
    isNew,
    isFav: (activity: Found, { childId }: OfChild, context) => isBookmarked(fullId(activity), childId, context),
    isActivityCompleted: (activity: Found, { childId }: OfChild, context) =>
      tryOf(fullId(activity), childId, context)?.isDone ?? false,
    // null means not rated yet; a rating of 0 passes through as it is.
    userDifficulty: (activity: Found, { childId }: OfChild, context) =>
      tryOf(fullId(activity), childId, context)?.rating ?? null,
    // Files belong to the try and not to the activity, so without a try there can be none.
    multimediaUrls(activity: Found, { childId }: OfChild, context) {
      const known = tryOf(fullId(activity), childId, context);
      return known ? storedMedia(known.id, context) : [];
    },
  },
};

/**
 * Sorts by an activity's place within its own area. Two of movement followed by one of social have
 * the turns 0, 1 and 0, so the social one moves up to second. The sort is stable, which keeps the
 * content's order among equal turns. As a function declaration it can be called further up, while
 * the module is still loading.
 */
function mixAreas(activities: Found[]): Found[] {
  const turn = (activity: Found) => activities.filter(({ area }) => area === activity.area).indexOf(activity);
  return activities.toSorted((one, other) => turn(one) - turn(other));
}

export function fullId({ id }: Found): string {
  return ID_PREFIX + id;
}

/** How hard most families have found it, or null */
export function familiesRating({ difficulty }: Found): number | null {
  // Places start at 0, so callers have to tell 0, the first difficulty, from null.
  return difficulty ? difficulties.indexOf(difficulty) : null;
}

/**
 * Expects the prefixed id; a bare one finds nothing.
 */
export function findActivity(id: string): Found | undefined {
  return allActivities.find(activity => fullId(activity) === id);
}

/**
 * Takes bare ids, unlike findActivity. The order given is kept, and unknown ids drop out silently.
 */
export function activityEdges(ids: readonly string[]) {
  return ids.flatMap(id => allActivities.filter(activity => activity.id === id)).map(node => ({ node }));
}
