import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { cards } from '@/classic/clinical/cards';
import { GrowthChart } from '@/classic/clinical/growth/GrowthChart';
import { cardSamples, type Measure } from '@/classic/clinical/growth/samples';
import type { ClinicalRoutes, Navigation } from '@/common/routes';
import { DefaultText } from '@/components/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { navigation: Navigation };

/*
 * These stand ready for the row of growth cards, which shows that they are coming: there is nothing to draw but
 * invented values so far.
 */
export const HeightGrowthChart = ({ navigation }: Props) => (
  <GrowthCard measure="height" screen="HeightGrowthChartFullView" height={240} navigation={navigation} />
);

export const WeightGrowthChart = ({ navigation }: Props) => (
  <GrowthCard measure="weight" screen="WeightGrowthChartFullView" height={260} navigation={navigation} />
);

type CardProps = Props & {
  measure: Measure;
  screen: Exclude<keyof ClinicalRoutes, 'MilestoneProgressMap'>;
  height: number;
};

function GrowthCard({ measure, screen, height, navigation }: CardProps) {
  const { width } = useWindowDimensions();
  const sample = cardSamples[measure];
  const openFullView = () => navigation.navigate('ClinicalDashBoardInternalNavigation', { screen });

  return (
    <View style={cards.card}>
      <View style={styles.header}>
        <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} accessibilityRole="header">
          Growth Chart
        </DefaultText>
        <DefaultText color={Colors.themeRed} onPress={openFullView}>
          Full View
        </DefaultText>
      </View>
      <GrowthChart
        measure={measure}
        sample={sample}
        width={0.75 * width}
        height={height}
        initial={measure === 'height' ? sample.ages.length - 1 : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({ header: { flexDirection: 'row', justifyContent: 'space-between' } });
