/*
 * Lays out the classic reports page as a vertical scroll of carousels and fetches the screening
 * trends itself. The milestone carousel loads its own data, so a failure of the trends leaves it
 * in place. The growth, mood and journal cards get their entries from constants here. The page
 * also holds the open state of the growth sheet, which it passes down to the cards as a setter.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ClinicalEmptyStateImages } from '@/assets/Images';
import { cards } from '@/classic/clinical/cards';
import { growthChartList } from '@/classic/clinical/ClinicalCardData';
import { ClinicalEmptyState } from '@/classic/clinical/ClinicalEmptyState';
import { GrowthChartSelection } from '@/classic/clinical/growth/GrowthChartSelection';
import { MilestoneCarousel } from '@/classic/clinical/MilestoneCarousel';
import { MoodMeter } from '@/classic/clinical/MoodMeter';
import { type Trend, TrendItems } from '@/classic/clinical/TrendItems';
import trendReportQuery, {
  type APIsGetTrendReportQuery,
} from '@/clinical/operations/__generated__/APIsGetTrendReportQuery.graphql';
import type { DashboardRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { CardCarousel } from '@/components/carousel/CardCarousel';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { Disclaimer } from '@/components/text/Disclaimer';
import { nameScreen } from '@/platform/sessionRecording';
import { analyticsClient } from '@/services/analyticsClient';
import { fetchQuery } from '@/services/GraphqlClient';
import { useChildData } from '@/store/useChildData';

const { HEIGHT_WITH_DATA, WEIGHT_WITH_DATA, CLOUD_WITH_DATA } = ClinicalEmptyStateImages;

async function load(id: string) {
  const answer = await fetchQuery<APIsGetTrendReportQuery>(trendReportQuery, { id });
  // A null report becomes an empty list, which the page treats as loaded. Were it passed on as
  // null, the placeholder would stay on show as if the answer were still to come. The cast checks
  // nothing at run time, so a change to the query's fields has to be matched in Trend by hand.
  return (answer.clinicalDashboardAssessmentReport ?? []) as Trend[];
}

/** The classic reports: rows of cards on screenings, milestones, growth and the journal. */
export function ClinicalDashBoard({ navigation }: ScreenProps<DashboardRoutes, 'ClinicalDashBoard'>) {
  // As long as there is no data, failure and reload go to the placeholder, which thus serves both
  // the wait and the retry.
  const { data: reportData, failure, reload } = useChildData(load, { loader: 'progress' });
  // Lives here because the sheet is mounted once, outside the carousels, while the setter goes to
  // each growth card. Closing the sheet sets it back to false.
  const [growthChartClicked, setGrowthChartClicked] = useState(false);

  useOnFocus(() => {
    analyticsClient.track('Clinical Dashboard', { type: 'View' });
    nameScreen('Reports');
  });

  // The trends have three states: undefined draws the placeholder, an empty list draws nothing,
  // and a filled one draws the carousel. The check on length is needed because an empty array is
  // truthy. In the last carousel the entries are plain strings that choose the card, so renaming
  // 'Mood Meter' in one place only would turn that card into the journal one.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {!reportData && (
        <LoadWaiting what="the screenings" failure={failure} onRetry={reload}>
          <View style={cards.trend} />
        </LoadWaiting>
      )}
      {reportData && reportData.length > 0 && (
        <CardCarousel
          noSpacing
          entries={reportData}
          renderItem={({ item }) => <TrendItems trendData={item} navigation={navigation} />}
        />
      )}
      <MilestoneCarousel navigation={navigation} />
      <CardCarousel
        noSpacing
        entries={[HEIGHT_WITH_DATA, WEIGHT_WITH_DATA]}
        renderItem={({ item }) => (
          <ClinicalEmptyState
            bgImg={item}
            comingSoonText="Growth Chart Coming Soon!"
            noDataText="No data available at this time"
            logBtnText="Log Growth Data"
            setGrowthChartClicked={setGrowthChartClicked}
          />
        )}
      />
      <CardCarousel
        noSpacing
        entries={['Mood Meter', 'Journal Word Cloud']}
        renderItem={({ item }) =>
          item === 'Mood Meter' ? (
            <MoodMeter navigation={navigation} />
          ) : (
            <ClinicalEmptyState bgImg={CLOUD_WITH_DATA} comingSoonText="Journal Cloud Coming Soon!" />
          )
        }
      />
      <Disclaimer />
      <QMActionSheet
        open={growthChartClicked}
        onClose={() => setGrowthChartClicked(false)}
        accessibilityLabel="Growth charts"
      >
        <GrowthChartSelection growthChartList={growthChartList} />
      </QMActionSheet>
    </ScrollView>
  );
}

/**
 * Only vertical padding, so that the carousels can use the full width of the scroll view.
 */
const styles = StyleSheet.create({ page: { paddingVertical: 30 } });
