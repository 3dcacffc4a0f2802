/*
 * Shows step 14, a heading and two texts around a picture whose greatest height follows the width
 * of the window. The frame and the button come from the shared step component.
 */
import { useWindowDimensions } from 'react-native';

import { HomeTrendImages } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { InformationStep } from '@/onboarding/page/InformationStep';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { StepPicture } from '@/onboarding/page/StepPicture';

const texts = onBoardingTextConst.devTrendOnBoard;

export function DevTrendOnboard() {
  // Read through the hook so that a rotation or resize renders anew. A window 400 wide allows a
  // picture 300 high.
  const { width } = useWindowDimensions();

  return (
    <InformationStep number={14} look="white">
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldPrimaryTc} accessibilityRole="header">
        {texts.title}
      </DefaultText>
      <DefaultText style={OnBoardStyles.onBoardLargeRegPrimary}>{texts.subTitle}</DefaultText>
      <StepPicture source={HomeTrendImages.DEV_TREND_INFO_IMG} height={width * 0.75} />
      <DefaultText style={OnBoardStyles.onBoardLargeRegPrimary}>{texts.subText1}</DefaultText>
    </InformationStep>
  );
}
