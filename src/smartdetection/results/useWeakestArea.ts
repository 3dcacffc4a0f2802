/*
 * Fetches the child's development trend for the ages of one bracket and reduces it with
 * weakestAreaOf to the area with the lowest score; useChildData supplies the child and passes
 * failures to tellFailure.
 */
import getHomeDevTrend, {
  type HomeAPIsGetHomeDevTrendQuery,
} from '@/home/operations/__generated__/HomeAPIsGetHomeDevTrendQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { weakestAreaOf } from '@/smartdetection/results/weakestAreaOf';
import { tellFailure } from '@/smartdetection/tellFailure';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';
import { useChildData } from '@/store/useChildData';

export function useWeakestArea(bracket?: MilestoneAgeGroup) {
  const { data } = useChildData(
    async childId => {
      // Without a bracket there are no ages to ask for, so nothing is requested and the answer is
      // null.
      if (!bracket) return null;
      const { homeDevelopmentTrend } = await fetchQuery<HomeAPIsGetHomeDevTrendQuery>(getHomeDevTrend, {
        childId,
        ageMin: bracket.ageMin ?? 0,
        ageMax: bracket.ageMax ?? 0,
      });
      return weakestAreaOf(homeDevelopmentTrend);
    },
    { keys: [bracket?.id], onError: tellFailure },
  );
  return data;
}
