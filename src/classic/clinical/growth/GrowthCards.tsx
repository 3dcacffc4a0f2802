/*
 * Wraps the growth chart in a card, once for height and once for weight, each with a press that
 * leads to its own full view. Both go through one shared card, which looks up the sample for the
 * measure and sizes the chart from the window.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { cards } from '@/classic/clinical/cards';
import { GrowthChart } from '@/classic/clinical/growth/GrowthChart';
import { cardSamples, type Measure } from '@/classic/clinical/growth/samples';
import type { Navigation } from '@/common/routes';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/* Nothing shows these cards yet: the reports only announce them. */

export function HeightGrowthChart({ navigation }: { navigation: Navigation }) {
  const navigateToHeightChartFullView = () =>
    navigation.navigate('ClinicalDashBoardInternalNavigation', { screen: 'HeightGrowthChartFullView' });

  // Points are counted from 0, so the last of six ages is point 5, and the card opens with its
  // value showing.
  return (
    <Card
      measure="height"
      height={240}
      firstCalled={cardSamples.height.ages.length - 1}
      onFullView={navigateToHeightChartFullView}
    />
  );
}

export function WeightGrowthChart({ navigation }: { navigation: Navigation }) {
  const navigateToWeightChartFullView = () =>
    navigation.navigate('ClinicalDashBoardInternalNavigation', { screen: 'WeightGrowthChartFullView' });

  // No first point is given, so no value shows until one is tapped.
  return <Card measure="weight" height={260} onFullView={navigateToWeightChartFullView} />;
}

type Props = { measure: Measure; height: number; firstCalled?: number; onFullView: () => void };

function Card({ measure, height, firstCalled, onFullView }: Props) {
  const { width } = useWindowDimensions();
  // The chart takes three quarters of the window, 300 of 400. Being narrower than the window, it
  // does not scroll sideways here.
  return (
    <View style={[cards.card, styles.card]}>
      <View style={styles.header}>
        <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} accessibilityRole="header">
          Growth Chart
        </DefaultText>
        <DefaultText color={Colors.themeRed} onPress={onFullView}>
          Full View
        </DefaultText>
      </View>
      <GrowthChart
        measure={measure}
        sample={cardSamples[measure]}
        width={0.75 * width}
        height={height}
        firstCalled={firstCalled}
      />
    </View>
  );
}

/**
 * `card` takes away the side padding that the common card style brings, and `header` puts the same
 * 16 back for itself, so only the chart reaches the edges.
 */
const styles = StyleSheet.create({
  /** The chart needs the whole width. */
  card: { paddingHorizontal: 0 },
  header: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
});
