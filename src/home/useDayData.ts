import { useRef, useState } from 'react';

import { useBriefly } from '@/common/useLate';
import type { DailyActivity, ProfileBanner } from '@/home/dayTypes';
import dailyActivityMutation, {
  type HomeMainAPIsDailyActivityMutation,
} from '@/home/operations/__generated__/HomeMainAPIsDailyActivityMutation.graphql';
import getCMSBannerQuery, {
  type HomeMainAPIsGetCMSBannerQuery,
} from '@/home/operations/__generated__/HomeMainAPIsGetCMSBannerQuery.graphql';
import { useKeptDay } from '@/home/useKeptDay';
import { fetchQuery, sendMutation2 } from '@/services/GraphqlClient';
import { ServiceError } from '@/services/outcome';
import { useStoreActions } from '@/store/hooks';
import { useHomeLoad } from '@/store/useHomeLoad';

/** The first steps' answer decides what the page looks like; it goes ahead of the plan. */
const PLAN_DELAY = 200;

/** What the upper half of the home shows, as of `today`. */
export function useDayData(today: string) {
  const { getStartedApiData, getTodaysPlanData, setTodaysPlanData } = useStoreActions(actions => actions);

  const steps = useHomeLoad(
    async childId => {
      await getStartedApiData({ childId });
      return true;
    },
    { onRefusal: 'silence' },
  );

  const plannedDay = useRef(today);
  const plan = useHomeLoad(
    async childId => {
      if (plannedDay.current !== today) setTodaysPlanData([]);
      plannedDay.current = today;
      await new Promise(resolve => setTimeout(resolve, PLAN_DELAY));
      await getTodaysPlanData({ childId, date: today });
      return today;
    },
    { keys: [today], onRefusal: 'silence' },
  );

  // It is the parent's, and stays where it is when another child is chosen.
  const [banner, setBanner] = useState<ProfileBanner | null>();
  useHomeLoad(
    async () => {
      const { getUserprofileBanner } = await fetchQuery<HomeMainAPIsGetCMSBannerQuery>(getCMSBannerQuery);
      setBanner(getUserprofileBanner ?? null);
      return true;
    },
    { onRefusal: { title: 'ERROR' } },
  );

  const activity = useActivityOfTheDay(today);
  // They would take the activity's place.
  const areStepsExpected = useBriefly(steps.isAwaited);

  const arePlansAwaited = steps.isAwaited || (plan.data !== today && plan.failure === undefined);
  const isLoaded = !arePlansAwaited && activity.data !== undefined && banner !== undefined;
  const kept = useKeptDay(
    today,
    isLoaded ? { activity: activity.data!, hasBanner: banner?.toShow === true } : undefined,
  );

  return {
    /** Undefined until it is known whether there is one. */
    banner: banner === undefined && kept?.hasBanner === false ? null : banner,
    activity: activity.data === undefined ? kept?.activity : activity.data,
    arePlansAwaited: !kept && arePlansAwaited,
    isActivityAwaited: !kept && (areStepsExpected || activity.isAwaited),
  };
}

/** It is the same all day: a way back to the home asks for no other one. */
function useActivityOfTheDay(today: string) {
  const known = useRef<{ of: string; activity: DailyActivity | null }>(null);

  return useHomeLoad(
    async childId => {
      const of = `${childId} ${today}`;
      if (known.current?.of === of) return known.current.activity;
      const variables = { childId, refresh: false };
      const { data, failure } = await sendMutation2<HomeMainAPIsDailyActivityMutation>(
        dailyActivityMutation,
        variables,
      );
      if (failure) throw new ServiceError(failure);
      const activity = data.dailyActivityRefresh?.activity ?? null;
      known.current = { of, activity };
      return activity;
    },
    { keys: [today], onRefusal: { title: 'Error' } },
  );
}
