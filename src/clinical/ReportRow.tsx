/*
 * Draws the rows of a report, one per age, and the legend that explains their marks. Row and
 * legend take their wording from `verdictText` and their sign from `ResultMark`, so a mark means
 * the same in both. The row leaves the opening of the report to its caller.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { ClinicalStyles } from '@/components/screening/ClinicalStyles';
import { ResultMark } from '@/components/screening/ResultMark';
import type { ReportItem } from '@/components/screening/screeningWindow';
import { verdictText } from '@/components/screening/verdictText';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** One age. Where there is a result, it opens the report. */
export function ReportRow({ item, onPress }: { item: ReportItem; onPress: () => void }) {
  const needsReview = item.needs_review;
  // There are three cases: true and false are both results, anything else means none yet. Testing
  // the type and not the truth keeps a good result, where `needs_review` is false, from looking
  // like a missing one.
  const hasResult = typeof needsReview === 'boolean';
  const age = `${item.age_bracket} Months`;

  // Without a result the row is disabled, is announced as text and reads out just the age, such as
  // "18 Months".
  return (
    <Touchable
      disabled={!hasResult}
      onPress={onPress}
      accessibilityRole={hasResult ? 'button' : 'text'}
      accessibilityLabel={hasResult ? `${age}: ${verdictText(!needsReview)}` : age}
      style={[ClinicalStyles.flexRow, styles.row, hasResult && styles.result]}
    >
      <DefaultText color={hasResult ? Colors.themeGreen : Colors.textCol}>{age}</DefaultText>
      {hasResult && <ResultMark isFlagged={needsReview} size={22} />}
    </Touchable>
  );
}

/**
 * Returns two entries without a wrapper, the flagged one first, so their arrangement is up to the
 * parent.
 */
export function ResultLegend() {
  return [true, false].map(needsReview => (
    <View key={`${needsReview}`} style={styles.legend}>
      <ResultMark isFlagged={needsReview} size={22} />
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
        {verdictText(!needsReview)}
      </DefaultText>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { minHeight: 44, paddingHorizontal: 12, borderRadius: 6, backgroundColor: Colors.themeLightGray },
  result: { backgroundColor: Colors.themeSkyBlue },
  legend: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
