/*
 * Shows one age bracket of a screening report as a row, in one of three states taken from
 * needs_review. Without a boolean there, the row is plain and can't be pressed. With one, it is
 * coloured, gets an icon and hands its assessment id to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import type { ReportItem } from '@/components/screening/screeningWindow';
import { verdictText } from '@/components/screening/verdictText';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { IconType } from '@/theme/StyleMetrics';

type Props = { result: ReportItem; onOpen: (assessmentId: string) => void };

/** The result of one age opens its report; an age without one is only named. */
export function ResultRow({ result, onOpen }: Props) {
  const { needs_review: needsReview, assessment_id: assessmentId } = result;
  const age = `${result.age_bracket} months`;
  const name = <DefaultText type={FONT_TYPE.MEDIUM}>{age}</DefaultText>;
  // Undefined and null both end here. Below this line false means a result without concern, not a
  // missing result.
  if (typeof needsReview !== 'boolean') return <View style={styles.row}>{name}</View>;

  // verdictText expects true for a good result, hence the negation. Without an assessment id a
  // press does nothing, so onOpen never gets an empty one.
  return (
    <Touchable
      onPress={() => assessmentId && onOpen(assessmentId)}
      accessibilityLabel={`${age}: ${verdictText(!needsReview)}`}
      style={[styles.row, needsReview ? styles.concern : styles.fine]}
    >
      {name}
      {needsReview ? (
        <IconComponent type={IconType.MaterialIcons} name="error" color={Colors.mileOverdueLabelColor} />
      ) : (
        <IconComponent type={IconType.Octicons} name="check-circle-fill" color={Colors.themeGreen} />
      )}
    </Touchable>
  );
}

/**
 * concern and fine come after row in the style list, so their background replaces the grounding
 * one of row.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Colors.inputBackground,
  },
  concern: { backgroundColor: Colors.mileOverdueBgColor },
  fine: { backgroundColor: Colors.themeSkyBlue },
});
