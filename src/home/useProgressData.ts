/*
 * Loads what the home shows of a child's development and screenings. The age brackets come first;
 * the selected one supplies the age range for the trend and the milestone overview, so a new pick
 * reloads both. Screening availability and history load separately and need no bracket. All
 * requests go through `useHomeLoad`, and missing data is turned into empty values before it is
 * returned.
 */
import { useState } from 'react';

import getMilestoneOverviewReport, {
  type APIsGetMilestoneOverviewReportQuery,
} from '@/clinical/operations/__generated__/APIsGetMilestoneOverviewReportQuery.graphql';
import { Enums } from '@/common/Enums';
import { useOnFocus } from '@/common/useOnFocus';
import type { ScreeningReport } from '@/components/screening/screeningWindow';
import { bracketWithData } from '@/home/bracketWithData';
import getHomeDevTrend, {
  type HomeMainAPIsGetHomeDevTrendQuery,
} from '@/home/operations/__generated__/HomeMainAPIsGetHomeDevTrendQuery.graphql';
import showMilestonButton, {
  type HomeMainAPIsShowMilestonButtonQuery,
} from '@/home/operations/__generated__/HomeMainAPIsShowMilestonButtonQuery.graphql';
import getTrendReport, {
  type ScreeningMainAPIsGetTrendReportQuery,
} from '@/home/operations/__generated__/ScreeningMainAPIsGetTrendReportQuery.graphql';
import screeningAvlQuery, {
  type ScreeningMainAPIsScreeningAvlQuery,
} from '@/home/operations/__generated__/ScreeningMainAPIsScreeningAvlQuery.graphql';
import type { MilestoneOverview, TrendEntry } from '@/home/sections/progress/progressTypes';
import { fetchQuery } from '@/services/GraphqlClient';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useHomeLoad } from '@/store/useHomeLoad';

const { PRESENT } = Enums.AgeBracketChronology;
/**
 * One shared array, so the fallback keeps its identity from render to render.
 */
const noBrackets: readonly MilestoneAgeGroup[] = [];

type Availability = { data?: { is_swyc_available?: boolean; is_mchat_available?: boolean } | null } | null;
type Range = { childId: string; ageMin: number; ageMax: number };

/** How the selected child is developing, in the present age bracket or the one that the parent has picked. */
export function useProgressData() {
  const getMilestoneAgeGroup = useStoreActions(actions => actions.getMilestoneAgeGroup);
  const ageGroupsOf = useStoreState(state => state.ageGroupsOf);
  // A null answer becomes an empty list, which counts as loaded; `undefined` is left to mean that
  // nothing has come yet. The empty state below relies on this difference.
  const brackets = useHomeLoad(async childId => (await getMilestoneAgeGroup({ childId })) ?? noBrackets, {
    keys: [ageGroupsOf],
    onRefusal: 'silence',
  });
  const ageGroupsList = brackets.data ?? noBrackets;

  const childId = useStoreState(state => state.child.id);
  // The pick carries its child's id, so it lapses without a reset when another child is selected.
  const [picked, setPicked] = useState<{ childId?: string; ageGroup: string }>();
  // Each focus returns the page to the present bracket.
  useOnFocus(() => setPicked(undefined));
  const present = ageGroupsList.find(({ chronology }) => chronology === String(PRESENT));
  // The pick wins only for the child it was made for. If bracket B was picked for child 1 and
  // child 2 is now selected, child 2's present bracket is used, or an empty string if there is
  // none.
  const selectedAge = (picked?.childId === childId && picked?.ageGroup) || (present?.ageGroup ?? '');
  const bracket = bracketWithData(ageGroupsList, selectedAge);

  // The trend arrives as JSON text. `||` also catches an empty string, on which `JSON.parse` would
  // throw.
  const trend = useBracketLoad(selectedAge, bracket, async range => {
    const { homeDevelopmentTrend } = await fetchQuery<HomeMainAPIsGetHomeDevTrendQuery>(getHomeDevTrend, range);
    return JSON.parse(homeDevelopmentTrend || '[]') as TrendEntry[];
  });
  const overview = useBracketLoad(selectedAge, bracket, async range => {
    const answer = await fetchQuery<APIsGetMilestoneOverviewReportQuery>(getMilestoneOverviewReport, range);
    return (answer.clinicalDashboardMilestoneOverview ?? {}) as MilestoneOverview;
  });

  // Only the first entry is looked at; with no entry the child counts as active.
  const inactive = useHomeLoad(async childId => {
    const answer = await fetchQuery<HomeMainAPIsShowMilestonButtonQuery>(showMilestonButton, { childId });
    return Boolean(answer.showMilestoneButton?.[0]?.isChildInactive);
  });

  // The empty state needs a loaded list of length zero or a child reported inactive, so it doesn't
  // appear while the brackets are still loading.
  return {
    ageGroupsList,
    selectedAge,
    selectedAgeGroup: (ageGroup: string) => setPicked({ childId, ageGroup }),
    trendPillData: trend.data ?? [],
    milestoneOverviewData: overview.data ?? {},
    isOverviewAwaited: brackets.isAwaited || overview.isAwaited,
    showEmptyState: brackets.data?.length === 0 || inactive.data === true,
  };
}

/** What one bracket's answer says is never shown under the name of another. */
function useBracketLoad<Data>(
  selectedAge: string,
  bracket: MilestoneAgeGroup | undefined,
  load: (range: Range) => Promise<Data>,
) {
  // Without a bracket both bounds are undefined, and the load below settles with an undefined
  // value and sends no request. The comparison with null lets an `ageMin` of 0 through.
  const { ageMin, ageMax } = bracket ?? {};
  // The answer is stored together with the bracket it was asked for, which makes a leftover
  // recognisable.
  const loaded = useHomeLoad(
    async childId => ({
      of: selectedAge,
      value: ageMin == null || ageMax == null ? undefined : await load({ childId, ageMin, ageMax }),
    }),
    { keys: [selectedAge, ageMin, ageMax] },
  );
  // After a switch from bracket A to B, data still marked A is withheld and reported as awaited
  // until B's answer replaces it.
  const isOfOther = loaded.data !== undefined && loaded.data.of !== selectedAge;
  return { data: isOfOther ? undefined : loaded.data?.value, isAwaited: loaded.isAwaited || isOfOther };
}

/** Which screenings the child can have now, and what the former ones have found. */
export function useScreeningData() {
  // A refusal here is silent, and both flags then stay false unless an earlier answer is there; a
  // refusal of the history below is told in the service's words.
  const available = useHomeLoad(
    async id => {
      const answer = await fetchQuery<ScreeningMainAPIsScreeningAvlQuery>(screeningAvlQuery, { id });
      // An answer without `data` becomes an empty object, so neither screening is offered.
      return (answer.showAssessmentButtons as Availability)?.data ?? {};
    },
    { onRefusal: 'silence' },
  );
  const history = useHomeLoad(async id => {
    const answer = await fetchQuery<ScreeningMainAPIsGetTrendReportQuery>(getTrendReport, { id });
    return (answer.clinicalDashboardAssessmentReport ?? []) as ScreeningReport[];
  });

  return {
    isSwycAvl: Boolean(available.data?.is_swyc_available),
    isMchatAvl: Boolean(available.data?.is_mchat_available),
    trendReport: history.data ?? [],
  };
}
