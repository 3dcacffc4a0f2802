/*
 * Shows step 10, whose heading depends on the answer given in step 9, while the rest of the text
 * stays the same. The frame looks after step 10 itself; this component reads the earlier step only
 * for its options.
 */
import { OnBoardingImages } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { Bold } from '@/onboarding/page/Bold';
import { InformationStep } from '@/onboarding/page/InformationStep';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { StepPicture } from '@/onboarding/page/StepPicture';
import { useStep } from '@/onboarding/useStep';

const { right, yes, answerDescription: texts } = onBoardingTextConst.mileStoneWeekly;

export function MilesStoneWeeklyAnswer() {
  // Only the first option counts: if it is selected the heading is `right`, otherwise `yes`, even
  // when nothing was chosen. With no options at all, the heading stays empty.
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
