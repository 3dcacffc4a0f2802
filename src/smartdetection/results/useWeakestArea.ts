import { Enums } from '@/common/Enums';
import { getActiveActivityData } from '@/common/utils/todaysPlan';
import getHomeDevTrend, {
  type HomeAPIsGetHomeDevTrendQuery,
} from '@/home/operations/__generated__/HomeAPIsGetHomeDevTrendQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { tellFailure } from '@/smartdetection/tellFailure';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';
import { useChildData } from '@/store/useChildData';

type Area = { area: number; comp_dq: number };

/** The area of development with the lowest score. Without a name where several share it; nothing without a trend. */
export function weakestAreaOf(trend: string | null | undefined) {
  const areas: Area[] | null = JSON.parse(trend || 'null');
  if (!areas?.length) return null;
  const { hasMultiple, activityArea } = getActiveActivityData(areas);
  const label = hasMultiple ? undefined : (Enums.MilestoneUITabs.CHOICES[activityArea[0].area] ?? undefined);
  const category = Enums.ActivitiesCategory.CHOICE_LIST.find(choice => choice.label === label);
  return { label, activityCategory: category?.value };
}

export function useWeakestArea(bracket?: MilestoneAgeGroup) {
  const { data } = useChildData(
    async childId => {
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
