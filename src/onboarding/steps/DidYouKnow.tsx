/*
 * Shows step 4, a question with a heading, a text and a drawing; the answer buttons come from the
 * options stored under that number.
 */
import { useWindowDimensions } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { QuestionStep } from '@/onboarding/page/QuestionStep';
import { StepPicture } from '@/onboarding/page/StepPicture';

const texts = onBoardingTextConst.didYouKnow;

export function DidYouKnow() {
  // The drawing may be as high as the window is wide, so at most a square, and shrinks where the
  // texts need room.
  const { width } = useWindowDimensions();

  return (
    <QuestionStep number={4}>
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldPrimaryTc} accessibilityRole="header">
        {texts.title}
      </DefaultText>
      <DefaultText style={OnBoardStyles.onBoardLargeRegPrimary}>{texts.subText}</DefaultText>
      <StepPicture drawing={ImageIconFiles.SYNAPSE} height={width} />
    </QuestionStep>
  );
}
