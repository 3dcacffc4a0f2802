import { useWindowDimensions } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { DefaultText } from '@/components/DefaultText';
import { AnswerButtons } from '@/onboarding/AnswerButtons';
import type { OnBoardOption } from '@/onboarding/onBoardData';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { OnBoardStyles } from '@/onboarding/OnBoardStyles';
import { StepPage } from '@/onboarding/StepPage';
import { StepPicture } from '@/onboarding/StepPicture';
import { choose, useStep } from '@/onboarding/useStep';

const texts = onBoardingTextConst.didYouKnow;

export function DidYouKnow() {
  const { options, moveOn } = useStep(4);
  const { width } = useWindowDimensions();

  const didYouKnowHandler = (option: OnBoardOption) => moveOn({ options: choose(options, option) });

  return (
    <StepPage
      number={4}
      look="white"
      footer={<AnswerButtons options={options} onChoose={didYouKnowHandler} />}
    >
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldPrimaryTc} accessibilityRole="header">
        {texts.title}
      </DefaultText>
      <DefaultText style={OnBoardStyles.onBoardLargeRegPrimary}>{texts.subText}</DefaultText>
      <StepPicture drawing={ImageIconFiles.SYNAPSE} height={width} />
    </StepPage>
  );
}
