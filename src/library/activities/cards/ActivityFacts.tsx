/*
 * Sets a pill in the color of the activity's category beside its duration. Both are worked out
 * from the activity on each render, and nothing is kept.
 */
import { StyleSheet, View } from 'react-native';

import { getActivityTabColor } from '@/common/activityColors';
import { getActivityCatLabel } from '@/common/utils/activityCategory';
import { CategoryPill } from '@/components/button/CategoryPill';
import { DefaultText } from '@/components/text/DefaultText';
import { getDurationLabel } from '@/library/activities/activityUtils';
import type { ActivityOnCard } from '@/library/activities/types';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** What an activity is good for, and how long it takes. */
export function ActivityFacts({ item: { category, duration } }: { item: ActivityOnCard }) {
  // A category without a label becomes an empty string, so the pill gets a string in that case
  // too.
  return (
    <View style={styles.facts}>
      <CategoryPill
        label={getActivityCatLabel({ category, isShortTxt: true }) ?? ''}
        color={getActivityTabColor(category)}
      />
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL}>
        {getDurationLabel(duration)}
      </DefaultText>
    </View>
  );
}

/**
 * May shrink, so that the row gives way in a narrow card.
 */
const styles = StyleSheet.create({
  facts: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
});
