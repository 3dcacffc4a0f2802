import { OnBoardingImages } from '@/assets/Images';
import { DefaultText } from '@/components/DefaultText';
import { Bold } from '@/onboarding/Bold';
import { InformationStep } from '@/onboarding/InformationStep';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { OnBoardStyles } from '@/onboarding/OnBoardStyles';
import { StepPicture } from '@/onboarding/StepPicture';
import { useStep } from '@/onboarding/useStep';

const { right, yes, answerDescription: texts } = onBoardingTextConst.mileStoneWeekly;

export function MilesStoneWeeklyAnswer() {
  const [isImportant] = useStep(9).options;

  return (
    <InformationStep number={10} look="white">
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldPrimaryTc} accessibilityRole="header">
        {isImportant && (isImportant.selected ? right : yes)}
      </DefaultText>
      <DefaultText style={OnBoardStyles.onBoardLargeRegPrimary}>
        {texts.regularText1}
        <Bold>{texts.boldText1}</Bold>
        <Bold>{texts.by}</Bold>
        <Bold isUnderlined>{texts.boldText2}</Bold>
        <Bold>{texts.boldText3}</Bold>
        {texts.regularText2}
      </DefaultText>
      <StepPicture drawing={OnBoardingImages.DEVELOPMENT_WEEKLY_SVG} height={240} />
    </InformationStep>
  );
}
