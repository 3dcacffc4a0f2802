/*
 * Asks the question of step 7 above a family picture. The answers aren't listed here: the shared
 * question component draws them from the options stored under the number, so a wrong number would
 * show another step's answers.
 */
import { mchatScientificImg } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { QuestionStep } from '@/onboarding/page/QuestionStep';
import { StepPicture } from '@/onboarding/page/StepPicture';

export function DevelopmentDelays() {
  return (
    <QuestionStep number={7}>
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldPrimaryTc} accessibilityRole="header">
        {onBoardingTextConst.developmentDelay.question}
      </DefaultText>
      <StepPicture source={mchatScientificImg.FAMILY_PIC} height={240} />
    </QuestionStep>
  );
}
