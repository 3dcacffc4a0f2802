import { View } from 'react-native';

import { cards } from '@/classic/clinical/cards';
import { MilestoneEmptyState } from '@/classic/clinical/MilestoneEmptyState';
import { MilestonesOverView, type Overview } from '@/classic/clinical/MilestonesOverView';
import { MilestonesProgress } from '@/classic/clinical/MilestonesProgress';
import type { Column } from '@/classic/clinical/progressColumns';
import { type Range, useBracket } from '@/classic/clinical/useBracket';
import getMilestoneOverviewReport, {
  type APIsGetMilestoneOverviewReportQuery,
} from '@/clinical/operations/__generated__/APIsGetMilestoneOverviewReportQuery.graphql';
import getMilestoneProgressReport, {
  type APIsGetMilestoneProgressReportQuery,
} from '@/clinical/operations/__generated__/APIsGetMilestoneProgressReportQuery.graphql';
import { FeatureFlags } from '@/common/FeatureFlags';
import type { Navigation } from '@/common/routes';
import { isEmpty } from '@/common/utils/text';
import { CardCarousel } from '@/components/CardCarousel';
import { LoadFailed } from '@/components/LoadFailed';
import { fetchQuery } from '@/services/GraphqlClient';
import type { Failure } from '@/services/outcome';
import { useChildData } from '@/store/useChildData';

async function loadOverview(range: Range) {
  const answer = await fetchQuery<APIsGetMilestoneOverviewReportQuery>(getMilestoneOverviewReport, range);
  return (answer.clinicalDashboardMilestoneOverview ?? {}) as Overview;
}

async function loadProgress(childId: string) {
  const answer = await fetchQuery<APIsGetMilestoneProgressReportQuery>(getMilestoneProgressReport, { childId });
  return (answer.clinicalDashboardMilestoneProgress ?? []) as Column[];
}

const { shouldShowNewUI } = FeatureFlags;
const looks = shouldShowNewUI ? { deductWindowWidth: 50, visibleNext: false } : {};

/** How many milestones of an age are reached, and when they were. */
export function MilestoneCarousel({ navigation }: { navigation: Navigation }) {
  const overview = useBracket(loadOverview);
  const progress = useChildData(loadProgress);
  const ownAge = overview.brackets?.find(({ current }) => current)?.age_group ?? '';
  const empty = { isEmptyAge: overview.brackets?.length === 0, choose: overview.choose };

  const overviewCard = () => {
    const { label, data, isAwaited, failure, reload, choose } = overview;
    if (failure) return <Failed failure={failure} onRetry={reload} />;
    if (isAwaited) return <Waiting />;
    if (isEmpty(data)) return <MilestoneEmptyState isOverviewSec yearAge={label} {...empty} />;
    return (
      <MilestonesOverView
        mileOverviewCardAge={label}
        milestoneOverviewData={data}
        choose={choose}
        navigation={navigation}
      />
    );
  };

  const progressCard = () => {
    const { data } = progress;
    // It also needs to know which bracket is the child's own.
    const awaited = [...(data ? [] : [progress]), ...(overview.brackets ? [] : [overview])];
    const missing = awaited.filter(({ failure }) => failure);
    if (missing.length > 0) {
      return <Failed failure={missing[0].failure} onRetry={() => missing.forEach(({ reload }) => reload())} />;
    }
    if (!data || !overview.brackets) return <Waiting />;
    if (isEmpty(data) || !ownAge) return <MilestoneEmptyState isOverviewSec={false} yearAge={ownAge} {...empty} />;
    return <MilestonesProgress milestoneProgressMapData={data} mileProgressCardAge={ownAge} navigation={navigation} />;
  };

  return (
    <>
      <CardCarousel
        noSpacing
        entries={[overviewCard, progressCard]}
        renderItem={({ item: draw }) => draw()}
        {...looks}
      />
      {overview.sheet}
    </>
  );
}

const Waiting = () => <View style={[cards.card, cards.milestones, shouldShowNewUI && cards.current]} />;

const Failed = (props: { failure?: Failure; onRetry: () => void }) => <LoadFailed what="the milestones" {...props} />;
