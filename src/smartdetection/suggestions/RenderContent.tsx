/*
 * Lays out one activity in a sheet: a heading with category and age bracket, then title and
 * description. It keeps no state; the caller opens and closes it and has to have an activity at
 * hand, as the type rules out null.
 */
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { DefaultText } from '@/components/DefaultText';
import { QMActionSheet } from '@/components/QMActionSheet';
import type { Suggestion } from '@/smartdetection/types';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  item: NonNullable<Suggestion['relatedActivity']>;
  /** The label of the milestone's age bracket. */
  ageGroup?: string | null;
  open: boolean;
  onClose: () => void;
};

/** The activity that goes with a milestone. */
export function RenderContent({ item, ageGroup, open, onClose }: Props) {
  // An unknown or missing category, like a missing bracket, leaves its place in the heading blank;
  // 'Activity:' and the bar stay.
  return (
    <QMActionSheet open={open} onClose={onClose} setHeight>
      <View style={styles.page}>
        <DefaultText type={FONT_TYPE.BOLD} accessibilityRole="header">
          {`Activity: ${Enums.ActivitiesCategory.CHOICES[item.category ?? ''] ?? ''} | ${ageGroup ?? ''}`}
        </DefaultText>
        <DefaultText size={FONT_SIZE.LARGE} color={Colors.themeGreen}>
          {item.title}
        </DefaultText>
        <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
          {item.description}
        </DefaultText>
      </View>
    </QMActionSheet>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, paddingBottom: 48 }, text: { lineHeight: 21 } });
