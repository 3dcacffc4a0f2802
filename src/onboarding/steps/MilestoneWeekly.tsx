/*
 * Draws step 9, a question whose heading is put together from three strings with the middle one
 * underlined. The page holds no state and handles no answer; that is left to QuestionStep.
 */
import { StyleSheet, Text } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { QuestionStep } from '@/onboarding/page/QuestionStep';
import { StepPicture } from '@/onboarding/page/StepPicture';

const texts = onBoardingTextConst.mileStoneWeekly;

export function MilestoneWeekly() {
  // JSX drops the line breaks between the pieces, so any space around the underlined word has to
  // be in the strings themselves.
  return (
    <QuestionStep number={9}>
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldPrimaryTc} accessibilityRole="header">
        {texts.trackMilestones}
        <Text style={styles.weekly}>{texts.weekly}</Text>
        {texts.questionEnd}
      </DefaultText>
      <StepPicture source={ImagesFile.General.FATHER_CHILD_ART} height={260} />
    </QuestionStep>
  );
}

const styles = StyleSheet.create({ weekly: { textDecorationLine: 'underline' } });
