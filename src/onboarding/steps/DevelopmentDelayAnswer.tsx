/*
 * Shows step 8, the answer to the question before it, as three paragraphs with some words in bold.
 * The same text appears whatever was chosen, since no stored option is read here.
 */
import { StyleSheet } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { Bold } from '@/onboarding/page/Bold';
import { InformationStep } from '@/onboarding/page/InformationStep';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';

const { Answer, answerDescription: texts } = onBoardingTextConst.developmentDelay;

/**
 * Each paragraph lists its alignment after the shared style, because the later entry wins and the
 * shared one centres. `styles` may stand below the component, as it is read only on rendering,
 * when the module has already run.
 */
export function DevelopmentDelayAnswer() {
  return (
    <InformationStep number={8} look="white">
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldPrimaryTc} accessibilityRole="header">
        {Answer}
      </DefaultText>
      <DefaultText style={[OnBoardStyles.onBoardLargeRegPrimary, styles.paragraph]}>
        {texts.regularText1}
        <Bold>{texts.boldText1}</Bold>
        {texts.regularText2}
      </DefaultText>
      <DefaultText style={[OnBoardStyles.onBoardLargeRegPrimary, styles.paragraph]}>
        {texts.regularText3}
        <Bold>{texts.boldText2}</Bold>
      </DefaultText>
      <DefaultText style={[OnBoardStyles.onBoardLargeRegPrimary, styles.paragraph]}>
        {texts.regularText4}
        {texts.regularText5}
        {texts.regularText6}
      </DefaultText>
    </InformationStep>
  );
}

// Centred lines tire the eye in a text this long.
const styles = StyleSheet.create({ paragraph: { textAlign: 'left' } });
