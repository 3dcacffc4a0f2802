/*
 * Asks for three things for one child and one age bracket: the activity of the day, the new
 * releases and the filtered list, each through its own useChildData so that each loads and fails
 * apart from the others. The list's answer carries the filters it was asked with, which lets the
 * hook tell when the rows on screen are behind the choice. Marks and ratings held on the device
 * are then laid over the list's activities before libraryRows turns them into rows.
 */
import { isEmpty } from '@/common/utils/text';
import { ratings } from '@/library/activities/activityUtils';
import {
  ageAndDuration,
  type AppliedFilters,
  getAdvFiltersInputData,
} from '@/library/activities/filters/activityFilters';
import { type QuickFilter, quickVariables } from '@/library/activities/filters/quickFilters';
import { libraryRows } from '@/library/activities/full/libraryRows';
import type { ActivityOnCard } from '@/library/activities/types';
import dailyActivityMutation, {
  type ActivityAPIsDailyActivityMutation,
} from '@/library/operations/__generated__/ActivityAPIsDailyActivityMutation.graphql';
import getAllCatActivities, {
  type ActivityAPIsGetAllCatActivitiesQuery,
} from '@/library/operations/__generated__/ActivityAPIsGetAllCatActivitiesQuery.graphql';
import getNewReleaseActivities, {
  type ActivityAPIsGetNewReleaseActivitiesQuery,
} from '@/library/operations/__generated__/ActivityAPIsGetNewReleaseActivitiesQuery.graphql';
import { showAlert } from '@/platform/alert';
import { nextReading, stampAnswer } from '@/services/answerTimes';
import { fetchQuery, sendMutation2 } from '@/services/GraphqlClient';
import { isLost, ServiceError } from '@/services/outcome';
import type { LibraryAgeGroup } from '@/store/ageGroupModel';
import { useStoreState } from '@/store/hooks';
import { triedActivities } from '@/store/marks';
import { useChildData } from '@/store/useChildData';

type Wanted = { ageGroup?: LibraryAgeGroup; quick: QuickFilter; advanced: AppliedFilters };

async function getDailyActivity(childId: string): Promise<ActivityOnCard | undefined> {
  // The reading is taken before the mutation goes out and put on the answer afterwards, so the
  // stamp tells the order of asking, not of arrival. Moving it below the await would change that.
  const asked = nextReading();
  const { data, failure } = await sendMutation2<ActivityAPIsDailyActivityMutation>(dailyActivityMutation, { childId });
  // The failure comes back as a value here; throwing it is what brings it to onError and its
  // message to the alert.
  if (failure) throw new ServiceError(failure);
  const activity = data.dailyActivityRefresh?.activity ?? undefined;
  stampAnswer(activity, asked);
  return activity;
}

async function getNewReleasedActivities(childId: string, ageGroup: LibraryAgeGroup) {
  const { ageMin, ageMax } = ageAndDuration(ageGroup);
  const answer = await fetchQuery<ActivityAPIsGetNewReleaseActivitiesQuery>(getNewReleaseActivities, {
    childId,
    ageMin,
    ageMax,
  });
  // Null entries drop out and a missing list becomes an empty one: [a, null, b] gives [a, b].
  return answer.newReleaseActivity?.flatMap(activity => activity ?? []) ?? [];
}

async function getAllFilterActivities(childId: string, ageGroup: LibraryAgeGroup, { quick, advanced }: Wanted) {
  // Spread first, so a quick variable of the same name wins over it. As soon as there are advanced
  // filters, the quick pill isn't sent.
  const always = { childId, ...ageAndDuration(ageGroup, advanced) };
  const answer = await fetchQuery<ActivityAPIsGetAllCatActivitiesQuery>(
    getAllCatActivities,
    isEmpty(advanced) ? { ...always, ...quickVariables(quick) } : getAdvFiltersInputData(advanced, always),
  );
  return answer.categoryActivity?.flatMap(activity => activity ?? []) ?? [];
}

/** The library of one age bracket: what it offers today, what is new, and all that suits the filters. */
export function useFullLibrary(wanted: Wanted) {
  const { ageGroup, quick, advanced } = wanted;
  const childId = useStoreState(state => state.child.id) ?? '';
  // Serves as the list's key and as the mark on its answer. The text depends on the order of keys:
  // the same advanced filters, set in another order, count as a change.
  const filters = JSON.stringify([ageGroup?.id, quick, advanced]);

  const daily = useChildData(async id => ageGroup && { activity: await getDailyActivity(id) }, {
    keys: [ageGroup?.id],
    // Without a connection the list below says so.
    onError: failure => !isLost(failure) && showAlert('Error', failure.message),
  });
  const news = useChildData(async id => ageGroup && getNewReleasedActivities(id, ageGroup), { keys: [ageGroup?.id] });
  // The filters are those of the render that asked, so an answer to a former choice keeps its
  // former mark and isOutdated can see the difference.
  const list = useChildData(
    async id => ageGroup && { filters, activities: await getAllFilterActivities(id, ageGroup, wanted) },
    { keys: [filters], loader: ageGroup && 'progress' },
  );

  // Both sets of marks are read once up here, because hooks can't be called inside the map below.
  const tries = triedActivities.useAll();
  const rated = ratings.useAll();
  // A mark on the device beats the answer, even when it is false: with isActivityCompleted true
  // and a mark of false, isTried is false.
  const told = list.data?.activities.map(activity => {
    const place = { childId, id: activity.id };
    return {
      activity,
      isTried: triedActivities.valueOf(place, activity, tries) ?? activity.isActivityCompleted ?? false,
      rating: ratings.valueOf(place, activity, rated) ?? activity.userDifficulty ?? null,
    };
  });
  const difficulty = typeof advanced.Difficulty === 'number' ? advanced.Difficulty : null;
  // Stays undefined until the list has its first answer, which differs from a list that came back
  // empty.
  const rows = told && libraryRows(told, difficulty);

  // A failure of the news is reported once the list has data; before that, the list's own state
  // has the say.
  return {
    activityOfTheDay: daily.data?.activity,
    newReleases: news.data ?? [],
    rows,
    /** Still what the former filters have given. */
    isOutdated: list.data !== undefined && list.data.filters !== filters,
    failure: list.failure ?? (list.data && news.failure),
    reload: () => {
      daily.reload();
      news.reload();
      list.reload();
    },
  };
}
