/*
 * Explains typical development at step 12 with a drawing set between two paragraphs. The content
 * is fixed and keeps no state; the drawing asks for a height of 250 whatever the window, and the
 * way on is left to InformationStep.
 */
import { OnBoardingImages } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { InformationStep } from '@/onboarding/page/InformationStep';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { StepPicture } from '@/onboarding/page/StepPicture';

const texts = onBoardingTextConst.typicalDevelopment;

export function TypicalDevelopment() {
  return (
    <InformationStep number={12} look="white">
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldPrimaryTc} accessibilityRole="header">
        {texts.TypicalDevelopment}
      </DefaultText>
      <DefaultText style={OnBoardStyles.onBoardLargeRegPrimary}>{texts.subText1}</DefaultText>
      <StepPicture drawing={OnBoardingImages.TYPICAL_DEVELOPMENT_AGE_RANGE} height={250} />
      <DefaultText style={OnBoardStyles.onBoardLargeRegPrimary}>{texts.subText2}</DefaultText>
    </InformationStep>
  );
}
