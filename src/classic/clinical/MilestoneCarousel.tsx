/*
 * Shows two milestone cards side by side, an overview for a bracket that can be chosen and a
 * progress card for the child's own bracket. Each has its own request, but the progress card also
 * depends on the brackets that come with the overview. Each card passes through the same stages: a
 * placeholder while something is awaited, an empty state when there is nothing to show, then the
 * data.
 */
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
import { CardCarousel } from '@/components/carousel/CardCarousel';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { fetchQuery } from '@/services/GraphqlClient';
import type { Failure } from '@/services/outcome';
import { useChildData } from '@/store/useChildData';

async function loadOverview(range: Range) {
  const answer = await fetchQuery<APIsGetMilestoneOverviewReportQuery>(getMilestoneOverviewReport, range);
  // A null answer becomes an empty object, which isEmpty recognises, so the card ends in its empty
  // state.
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
  // Taken from the bracket marked as current, not from the chosen one, so choosing another age
  // changes the overview but not the progress card. It is an empty string both before the brackets
  // have come and when none is current; progressCard rules out the first case before it reads it.
  const ownAge = overview.brackets?.find(({ current }) => current)?.age_group ?? '';
  // isEmptyAge is true only for a loaded list without brackets; while the list is undefined the
  // comparison gives false.
  const empty = { isEmptyAge: overview.brackets?.length === 0, choose: overview.choose };

  const overviewCard = () => {
    const { label, data, isAwaited, failure, reload, choose } = overview;
    if (isAwaited) return <Waiting failure={failure} onRetry={reload} />;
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
    if (!data || !overview.brackets) {
      // Collects just the parts that have not arrived. With progress loaded and no brackets, the
      // list is [overview], so a retry reloads that alone. With both missing, both are reloaded,
      // and the failure shown is the first one found, with progress ahead of overview.
      const missing = [...(data ? [] : [progress]), ...(overview.brackets ? [] : [overview])];
      const failure = missing.find(part => part.failure)?.failure;
      return <Waiting failure={failure} onRetry={() => missing.forEach(({ reload }) => reload())} />;
    }
    if (isEmpty(data) || !ownAge) return <MilestoneEmptyState isOverviewSec={false} yearAge={ownAge} {...empty} />;
    return <MilestonesProgress milestoneProgressMapData={data} mileProgressCardAge={ownAge} navigation={navigation} />;
  };

  // The entries are functions that are called while rendering, not components, so they must not
  // use hooks themselves; their data is read above. The sheet for choosing a bracket stands beside
  // the carousel, not inside a card.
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

const Waiting = (props: { failure?: Failure; onRetry: () => void }) => (
  <LoadWaiting what="the milestones" {...props}>
    <View style={[cards.card, cards.milestones, shouldShowNewUI && cards.current]} />
  </LoadWaiting>
);
