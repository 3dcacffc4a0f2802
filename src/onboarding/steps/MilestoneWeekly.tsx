import { StyleSheet, Text } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { DefaultText } from '@/components/DefaultText';
import { AnswerButtons } from '@/onboarding/AnswerButtons';
import type { OnBoardOption } from '@/onboarding/onBoardData';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { OnBoardStyles } from '@/onboarding/OnBoardStyles';
import { StepPage } from '@/onboarding/StepPage';
import { StepPicture } from '@/onboarding/StepPicture';
import { choose, useStep } from '@/onboarding/useStep';

const texts = onBoardingTextConst.mileStoneWeekly;

export function MilestoneWeekly() {
  const { options, moveOn } = useStep(9);

  const mileStoneWeeklyHandler = (option: OnBoardOption) => moveOn({ options: choose(options, option) });

  return (
    <StepPage
      number={9}
      look="white"
      footer={<AnswerButtons options={options} onChoose={mileStoneWeeklyHandler} />}
    >
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldPrimaryTc} accessibilityRole="header">
        {texts.trackMilestones}
        <Text style={styles.weekly}>{texts.weekly}</Text>
        {texts.questionEnd}
      </DefaultText>
      <StepPicture source={ImagesFile.General.FATHER_CHILD_ART} height={260} />
    </StepPage>
  );
}

const styles = StyleSheet.create({ weekly: { textDecorationLine: 'underline' } });
