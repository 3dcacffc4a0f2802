/*
 * Shows step 1, whose answer decides which step follows. The options from useStep become the
 * footer buttons, and a tap gives moveOn the new choice and the next route in one call, so no
 * separate button confirms it.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import type { OnBoardOption } from '@/onboarding/onBoardData';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { StepPage } from '@/onboarding/page/StepPage';
import { choose, useStep } from '@/onboarding/useStep';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

const texts = onBoardingTextConst.personalization;

export function OnBoardingPersonalization() {
  const { options, moveOn } = useStep(1);

  // Only the exact value 'Yes' leads to 'ClinicsCode'; every other option goes to 'WhatBringToQM'.
  // The list made by choose travels with moveOn, so the choice needn't be marked beforehand.
  const selectOptionHandler = (option: OnBoardOption) =>
    moveOn({
      options: choose(options, option),
      next: option.value === 'Yes' ? 'ClinicsCode' : 'WhatBringToQM',
    });

  // hasOutline is the reverse of selected, which sets the chosen answer apart; with none selected,
  // all buttons are outlined.
  return (
    <StepPage
      number={1}
      look="green"
      gradient={{ startY: 0.2, endY: 0.9 }}
      footer={options.map(option => (
        <PillButtonPrimary
          key={option.id}
          text={option.value}
          hasOutline={!option.selected}
          outlineBorderColor={Colors.outlineborder}
          outlineTextClr={Colors.white}
          onPress={() => selectOptionHandler(option)}
        />
      ))}
    >
      <View style={styles.question}>
        <Picture source={ImageIconFiles.DOCTOR} style={styles.picture} />
        <DefaultText style={OnBoardStyles.onBoard26SemiBoldTc} accessibilityRole="header">
          {texts.LetsContinue}
        </DefaultText>
        <DefaultText style={OnBoardStyles.onBoardLargeReg}>{texts.invitedText}</DefaultText>
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  question: { flexGrow: 1, justifyContent: 'center', gap: 12 },
  picture: { width: 160, height: 160, alignSelf: 'center', marginBottom: 12 },
});
