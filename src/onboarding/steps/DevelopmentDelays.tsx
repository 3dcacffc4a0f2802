import { mchatScientificImg } from '@/assets/Images';
import { DefaultText } from '@/components/DefaultText';
import { AnswerButtons } from '@/onboarding/AnswerButtons';
import type { OnBoardOption } from '@/onboarding/onBoardData';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { OnBoardStyles } from '@/onboarding/OnBoardStyles';
import { StepPage } from '@/onboarding/StepPage';
import { StepPicture } from '@/onboarding/StepPicture';
import { choose, useStep } from '@/onboarding/useStep';

export function DevelopmentDelays() {
  const { options, moveOn } = useStep(7);

  const developmentDelayHandler = (option: OnBoardOption) => moveOn({ options: choose(options, option) });

  return (
    <StepPage
      number={7}
      look="white"
      footer={<AnswerButtons options={options} onChoose={developmentDelayHandler} />}
    >
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldPrimaryTc} accessibilityRole="header">
        {onBoardingTextConst.developmentDelay.question}
      </DefaultText>
      <StepPicture source={mchatScientificImg.FAMILY_PIC} height={240} />
    </StepPage>
  );
}
