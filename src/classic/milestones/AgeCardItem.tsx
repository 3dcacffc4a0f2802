/*
 * Draws a card for one age bracket, with a status line and a ring that sets the checked milestones
 * against the total. Everything is worked out from the item passed in, and no state is kept. Given
 * `navigate`, the card is a button that opens the bracket's categories; without it, the card only
 * informs.
 */
import { StyleSheet, View } from 'react-native';

import type { MilestoneAgeGroup, Navigation } from '@/common/routes';
import { AnimatableView } from '@/components/animation/AnimatableView';
import { Touchable } from '@/components/button/Touchable';
import { Ring } from '@/components/progress/Ring';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  item: MilestoneAgeGroup;
  /** Its place in a list, where one card comes in after the other */
  index: number;
  navigate?: Navigation['navigate'];
};

/** How far a child is with the milestones of an age bracket. */
export function AgeCardItem({ item, index, navigate }: Props) {
  // The defaults replace undefined but not null, and the optional calls on `age_bracket` cover
  // that case.
  const { age_group, age_bracket = '', checked_milestones: checked = 0, total_milestones: total = 0 } = item;
  // Without the first condition, a bracket with no milestones would count as complete, as 0 equals
  // 0.
  const isComplete = total > 0 && checked === total;
  // With 7 of 10 checked this reads "3 Overdue" for a past bracket and "3 Pending" for others; a
  // future bracket shows no status.
  const remaining = `${total - checked} ${age_bracket?.includes('Past') ? 'Overdue' : 'Pending'}`;

  // The ring's share is a percentage: 7 of 10 gives 70, and a total of 0 gives 0 where the
  // division would give NaN.
  return (
    <AnimatableView index={index}>
      <Touchable
        disabled={!navigate}
        onPress={() => navigate?.('MileStoneCategories', { item })}
        accessibilityRole={navigate ? 'button' : 'text'}
        style={styles.card}
      >
        <View style={styles.words}>
          <DefaultText size={FONT_SIZE.LARGE}>{`${age_group} Milestones`}</DefaultText>
          {!age_bracket?.includes('Future') && (
            <DefaultText color={isComplete ? Colors.themeGreen : Colors.themeRed}>
              {isComplete ? 'All Complete' : remaining}
            </DefaultText>
          )}
        </View>
        <Ring
          share={total > 0 ? (checked * 100) / total : 0}
          radius={35}
          color={Colors.loaderBg}
          width={5}
          track={Colors.white}
        >
          <DefaultText size={FONT_SIZE.REGULAR}>{`${checked}/${total}`}</DefaultText>
        </Ring>
      </Touchable>
    </AnimatableView>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.themeGreenLight,
  },
  words: { flexShrink: 1, gap: 6 },
});
