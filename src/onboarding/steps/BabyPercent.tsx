import { ImageIconFiles } from '@/assets/Images';
import { DefaultText } from '@/components/DefaultText';
import { Bold } from '@/onboarding/Bold';
import { InformationStep } from '@/onboarding/InformationStep';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { OnBoardStyles } from '@/onboarding/OnBoardStyles';
import { StepPicture } from '@/onboarding/StepPicture';

const texts = onBoardingTextConst.babyPercent;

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
