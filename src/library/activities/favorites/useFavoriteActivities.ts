/*
 * Fetches the bookmarked activities for the selected child and keeps them together with the key of
 * the question they answer. Callers get the list only while that key matches the current bracket
 * and filters. The drop it returns edits the loaded list in place of fetching it again.
 */
import type { AgeRange } from '@/common/routes';
import {
  ageAndDuration,
  type AppliedFilters,
  getAdvFiltersInputData,
} from '@/library/activities/filters/activityFilters';
import getAllCatActivities, {
  type ActivityAPIsGetAllCatActivitiesQuery,
} from '@/library/operations/__generated__/ActivityAPIsGetAllCatActivitiesQuery.graphql';
import { useShrinkingList } from '@/platform/useShrinkingList';
import { fetchQuery } from '@/services/GraphqlClient';
import { useStoreState } from '@/store/hooks';
import { bookmarks } from '@/store/marks';
import { useChildData } from '@/store/useChildData';

/** The bookmarked activities of an age bracket; with `filters`, also by duration and what else they say. */
export function useFavoriteActivities(ageGroup?: AgeRange, filters?: AppliedFilters) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const key = JSON.stringify([ageGroup?.id, filters]);

  const { data, setData, failure, reload } = useChildData(
    async id => {
      // Without a bracket nothing is asked, and the list stays undefined.
      if (!ageGroup) return undefined;
      // The duration is split off because it counts only when filters are given; an empty filter
      // object is given too.
      const { ageMin, ageMax, ...duration } = ageAndDuration(ageGroup, filters);
      const always = { childId: id, ageMin, ageMax, onlyFav: true };
      const { categoryActivity } = await fetchQuery<ActivityAPIsGetAllCatActivitiesQuery>(
        getAllCatActivities,
        filters ? getAdvFiltersInputData(filters, { ...always, ...duration }) : always,
      );
      // Null entries vanish, since flatMap adds nothing for an empty array, and a missing list
      // counts as empty.
      return { key, activities: categoryActivity?.flatMap(activity => activity ?? []) ?? [] };
    },
    { keys: [key], loader: ageGroup && 'progress' },
  );

  // Holds back an answer to an earlier bracket or filter choice.
  const activities = data?.key === key ? data.activities : undefined;
  useShrinkingList(activities?.length);

  return {
    activities,
    failure,
    reload,
    /** Takes an activity out of the list, unless it has been bookmarked again. */
    drop: (dropped: string) =>
      setData(
        list =>
          list && {
            ...list,
            activities: list.activities.filter(
              one => one.id !== dropped || bookmarks.valueOf({ childId, id: dropped }, one) !== false,
            ),
          },
      ),
  };
}
