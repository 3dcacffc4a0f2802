/*
 * Draws the name of an area as a chip in that area's colours.
 */
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { areaName, getMilestoneTabColor } from '@/components/milestone/areas';
import { DefaultText } from '@/components/text/DefaultText';

/** The area of development that a milestone belongs to. */
export function AreaChip({ area }: { area?: number | null }) {
  // Text and background come from the same entry, so they fit together.
  const { labelColor, onFill } = getMilestoneTabColor(area);
  return (
    <View style={[styles.chip, { backgroundColor: labelColor }]}>
      <DefaultText color={onFill}>
        {area === Enums.MilestoneUITabs.SOCIAL ? 'Social / Emotional' : areaName(area)}
      </DefaultText>
    </View>
  );
}

/**
 * The radius of 14 is half the height of 28, which makes the ends round; change both together.
 */
const styles = StyleSheet.create({
  chip: { height: 28, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 14 },
});
