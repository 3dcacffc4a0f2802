/*
 * Asks at step 3 which description fits the parent, with one card for each option. A tap goes from
 * Card to selectOptionsHandler, where choose makes the new list and mark takes it; the hook's
 * options then draw the cards and feed NextOrSkip, which gets moveOn.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import type { OnBoardOption } from '@/onboarding/onBoardData';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { NextOrSkip } from '@/onboarding/page/NextOrSkip';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { StepPage } from '@/onboarding/page/StepPage';
import { choose, useStep } from '@/onboarding/useStep';
import { Colors } from '@/theme/Colors';

const { OPEN_FLOWER, FLOWER } = ImageIconFiles;

export function WhichBestDescribeYou() {
  const { options, mark, moveOn } = useStep(3);

  // A card that is already selected is replaced by undefined, so tapping it again names no choice.
  const selectOptionsHandler = (option: OnBoardOption) => mark(choose(options, option.selected ? undefined : option));

  // The flower goes by place and not by id or value: index 0 gets OPEN_FLOWER, the others FLOWER.
  // In another order the open flower would move to another answer.
  return (
    <StepPage number={3} look="green" footer={<NextOrSkip options={options} moveOn={moveOn} />}>
      <View style={styles.question}>
        <DefaultText style={OnBoardStyles.onBoard26SemiBoldTc} accessibilityRole="header">
          {onBoardingTextConst.whatBestDesYou.whichBestDescribesYou}
        </DefaultText>
        <View style={styles.cards}>
          {options.map((option, index) => (
            <Card
              key={option.id}
              option={option}
              Flower={index === 0 ? OPEN_FLOWER : FLOWER}
              onPress={() => selectOptionsHandler(option)}
            />
          ))}
        </View>
      </View>
    </StepPage>
  );
}

/**
 * Flower is a component and not an element, so Card can set its size and fill itself.
 */
type CardProps = { option: OnBoardOption; Flower: typeof FLOWER; onPress: () => void };

/**
 * Flower, text and background have to change together: the flower of an unselected card is white
 * and would vanish on the white of a marked one.
 */
function Card({ option, Flower, onPress }: CardProps) {
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={option.selected}
      accessibilityLabel={option.value}
      style={[styles.card, option.selected && styles.marked]}
      onPress={onPress}
    >
      <Flower width={56} height={56} fill={option.selected ? Colors.themeGreen1 : Colors.white} />
      <DefaultText style={[OnBoardStyles.onBoardLargeReg, option.selected && styles.markedText]}>
        {option.value}
      </DefaultText>
    </Touchable>
  );
}

/**
 * Two cards of 130 and their gap need 276 points, three need 422, so a row 327 wide holds two,
 * which share the rest through flexGrow. A card left alone in the last row grows to its full
 * width.
 */
const styles = StyleSheet.create({
  question: { flexGrow: 1, justifyContent: 'center', gap: 32 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  card: {
    flexGrow: 1,
    flexBasis: 130,
    minHeight: 190,
    alignItems: 'center',
    gap: 16,
    paddingVertical: 28,
    paddingHorizontal: 12,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: Colors.outlineborder,
  },
  marked: { backgroundColor: Colors.white, borderColor: Colors.white },
  markedText: { color: Colors.themeGreen1 },
});
