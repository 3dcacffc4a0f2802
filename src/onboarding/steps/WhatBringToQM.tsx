/*
 * Lets the parent mark any number of goals at step 2. The marks are kept by useStep and not here:
 * a tap runs from Goal through selectOptionsHandler to mark, and the hook's options draw the list
 * and feed NextOrSkip. A tap on a goal doesn't move on, unlike one in step 1; the footer gets
 * moveOn for that.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import type { OnBoardOption } from '@/onboarding/onBoardData';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { NextOrSkip } from '@/onboarding/page/NextOrSkip';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { StepPage } from '@/onboarding/page/StepPage';
import { useStep } from '@/onboarding/useStep';
import { Colors } from '@/theme/Colors';

const texts = onBoardingTextConst.whatBringsToQm;

export function WhatBringToQM() {
  const { options, mark, moveOn } = useStep(2);

  // Turns over only the option with the tapped id: with A marked, a tap on B leaves both marked,
  // and a second one leaves A. The list and the tapped option are copied, so the options held so
  // far aren't changed in place.
  const selectOptionsHandler = ({ id }: OnBoardOption) =>
    mark(options.map(option => (option.id === id ? { ...option, selected: !option.selected } : option)));

  return (
    <StepPage number={2} look="green" footer={<NextOrSkip options={options} moveOn={moveOn} />}>
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldTc} accessibilityRole="header">
        {texts.question}
      </DefaultText>
      <DefaultText style={OnBoardStyles.onBoardLargeReg}>{texts.subQuestion}</DefaultText>
      <View style={styles.goals}>
        {options.map(option => (
          <Goal key={option.id} option={option} onPress={() => selectOptionsHandler(option)} />
        ))}
      </View>
    </StepPage>
  );
}

/**
 * Keeps no state of its own: selected drives the spoken check state, the fill and the text colour,
 * so they can't disagree.
 */
function Goal({ option, onPress }: { option: OnBoardOption; onPress: () => void }) {
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={option.selected}
      accessibilityLabel={option.value}
      style={[styles.goal, option.selected && styles.marked]}
      onPress={onPress}
    >
      <DefaultText style={[OnBoardStyles.onBoardLargeMed, option.selected && styles.markedText]}>
        {option.value}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  goals: { gap: 10 },
  goal: {
    minHeight: 48,
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: Colors.outlineborder,
  },
  marked: { backgroundColor: Colors.white, borderColor: Colors.white },
  markedText: { color: Colors.textPrimary },
});
