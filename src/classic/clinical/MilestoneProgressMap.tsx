import { ScrollView, StyleSheet, View } from 'react-native';

import type { Column } from '@/classic/clinical/progressColumns';
import { AreaNames, ProgressColumn, ProgressLegend } from '@/classic/clinical/ProgressGrid';
import type { ClinicalRoutes, ScreenProps } from '@/common/routes';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const SIZE = 46;

/** The whole map that the card shows the beginning of. */
export function MilestoneProgressMap({ route }: Pick<ScreenProps<ClinicalRoutes, 'MilestoneProgressMap'>, 'route'>) {
  const columns = (route.params?.milestoneProgressMapData ?? []) as readonly Column[];

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} style={styles.centred} accessibilityRole="header">
        Trend By Age group
      </DefaultText>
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
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} style={styles.centred}>
        Scroll right to left to see full trend
      </DefaultText>
      <View style={styles.foot}>
        <Disclaimer />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.themeGreenLight },
  content: { flexGrow: 1, gap: 16, paddingTop: 20 },
  centred: { textAlign: 'center' },
  grid: { flexDirection: 'row', paddingLeft: 16 },
  column: { marginHorizontal: 10 },
  empty: { width: SIZE },
  rule: { alignSelf: 'center', width: '60%', height: 1, backgroundColor: 'rgba(155,155,155,0.3)' },
  foot: { marginTop: 'auto', backgroundColor: Colors.white },
});
