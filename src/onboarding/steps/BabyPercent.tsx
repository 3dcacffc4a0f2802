/*
 * Shows step 5, a text around a drawing, with a button that leads on and no question. The shared
 * step component supplies the frame and the button, so only the content stands here.
 */
import { ImageIconFiles } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { Bold } from '@/onboarding/page/Bold';
import { InformationStep } from '@/onboarding/page/InformationStep';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { StepPicture } from '@/onboarding/page/StepPicture';

const texts = onBoardingTextConst.babyPercent;

/**
 * The paragraph is cut in three to make its middle bold. JSX drops the line breaks between the
 * pieces, so any space between them has to be in the texts themselves.
 */
export function BabyPercent() {
  return (
    <InformationStep number={5} look="white">
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldPrimaryTc} accessibilityRole="header">
        {texts.title}
      </DefaultText>
      <DefaultText style={OnBoardStyles.onBoardLargeRegPrimary}>
        {texts.subText1}
        <Bold>{texts.subText2}</Bold>
        {texts.subText3}
      </DefaultText>
      <StepPicture drawing={ImageIconFiles.SYNAPSE_DENSITY} height={270} />
      <DefaultText style={OnBoardStyles.onBoardLargeRegPrimary}>{texts.subText4}</DefaultText>
    </InformationStep>
  );
}
