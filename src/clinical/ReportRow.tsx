import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { ClinicalStyles } from '@/components/screening/ClinicalStyles';
import type { ReportItem } from '@/components/screening/screeningWindow';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

const verdicts = { true: 'Discuss with pediatrician', false: 'Appears to meet expectation' };

/** One age. Where there is a result, it opens the report. */
export function ReportRow({ item, onPress }: { item: ReportItem; onPress: () => void }) {
  const needsReview = item.needs_review;
  const hasResult = typeof needsReview === 'boolean';
  const age = `${item.age_bracket} Months`;

  return (
    <Touchable
      disabled={!hasResult}
      onPress={onPress}
      accessibilityRole={hasResult ? 'button' : 'text'}
      accessibilityLabel={hasResult ? `${age}: ${verdicts[`${needsReview}`]}` : age}
      style={[ClinicalStyles.flexRow, styles.row, hasResult && styles.result]}
    >
      <DefaultText color={hasResult ? Colors.themeGreen : Colors.textCol}>{age}</DefaultText>
      {hasResult && <ResultMark needsReview={needsReview} />}
    </Touchable>
  );
}

function ResultMark({ needsReview }: { needsReview: boolean }) {
  return (
    <IconComponent
      type={IconType.MaterialIcons}
      name={needsReview ? 'error' : 'check-circle'}
      size={22}
      color={needsReview ? Colors.themeRed : Colors.themeGreen}
    />
  );
}

export function ResultLegend() {
  return [true, false].map(needsReview => (
    <View key={verdicts[`${needsReview}`]} style={styles.legend}>
      <ResultMark needsReview={needsReview} />
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
        {verdicts[`${needsReview}`]}
      </DefaultText>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { minHeight: 44, paddingHorizontal: 12, borderRadius: 6, backgroundColor: Colors.themeLightGray },
  result: { backgroundColor: Colors.themeSkyBlue },
  legend: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
