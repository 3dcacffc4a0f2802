/*
 * Draws the progress columns handed over in the route's parameters as a grid that scrolls
 * sideways, with a legend above; it loads nothing itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Column } from '@/classic/clinical/progressColumns';
import { AreaNames, ProgressColumn, ProgressLegend } from '@/classic/clinical/ProgressGrid';
import { TrendPage } from '@/classic/clinical/TrendPage';
import type { ClinicalRoutes, ScreenProps } from '@/common/routes';
import { DefaultText } from '@/components/text/DefaultText';

/**
 * Shared by the area names, the columns and the gaps, so that names and cells keep the same scale.
 */
const SIZE = 46;

/** The whole map that the card shows the beginning of. */
export function MilestoneProgressMap({ route }: Pick<ScreenProps<ClinicalRoutes, 'MilestoneProgressMap'>, 'route'>) {
  // Opened without parameters, the page shows the names and the legend with no columns.
  const columns = (route.params?.milestoneProgressMapData ?? []) as readonly Column[];

  // The area names stand outside the horizontal scroll view and stay visible while the columns
  // move. A column without an age keeps its place as a blank 46 wide, or 66 with its margins of 10
  // on both sides.
  return (
    <TrendPage>
      <ProgressLegend size={12} />
      <View style={styles.grid}>
        <AreaNames size={SIZE} />
        <ScrollView horizontal>
          {columns.map((column, place) => (
            <View key={place} style={styles.column}>
              {column.age ? <ProgressColumn column={column} size={SIZE} /> : <View style={styles.empty} />}
            </View>
          ))}
        </ScrollView>
      </View>
      <DefaultText style={styles.centred}>Age (Months)</DefaultText>
      <View style={styles.rule} />
    </TrendPage>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  grid: { flexDirection: 'row', paddingLeft: 16 },
  column: { marginHorizontal: 10 },
  empty: { width: SIZE },
  rule: { alignSelf: 'center', width: '60%', height: 1, backgroundColor: 'rgba(155,155,155,0.3)' },
});
