/*
 * Draws the button that opens and closes the achieved milestones of one area. It keeps no state of
 * its own: `isOpen` comes from the owner, and `onPress` leaves the change to it.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { areaName, getMilestoneTabColor } from '@/components/milestone/areas';
import { DefaultText } from '@/components/text/DefaultText';
import { milestoneTexts } from '@/milestones/milestoneTexts';

type Props = { category: number; isOpen: boolean; onPress: () => void };

/** Folds the achieved milestones of an area away, and out again. */
export function CompletedMilestone({ category, isOpen, onPress }: Props) {
  // `onFill` goes with the filled colour and serves both words and chevron; a fixed white would be
  // unreadable on the yellow area.
  const { selectedBgCol, onFill } = getMilestoneTabColor(category);
  // The label adds the area's name, since the visible words are the same for each area.
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={`${milestoneTexts.achieved}: ${areaName(category)}`}
      aria-expanded={isOpen}
      style={[styles.button, { backgroundColor: selectedBgCol }]}
    >
      <DefaultText color={onFill}>{milestoneTexts.achieved}</DefaultText>
      <ChevronIcon collapsed={!isOpen} color={onFill} styles={styles.chevron} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: '35%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 8,
  },
  chevron: { marginRight: 0 },
});
