/*
 * Presents step 13 as text above a picture whose height is fitted to the window.
 * useWindowDimensions renders the page again when the window changes, so the height follows.
 */
import { useWindowDimensions } from 'react-native';

import { OnBoardingImages } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { InformationStep } from '@/onboarding/page/InformationStep';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { StepPicture } from '@/onboarding/page/StepPicture';
import { isIos } from '@/platform/system';

const texts = onBoardingTextConst.onBoardingSmartDetection;

export function OnBoardingSmartDetection() {
  const { height } = useWindowDimensions();
  // On iOS a short window gives the picture the larger share: 667 points make 667 * 0.63, about
  // 420, and 844 make 844 * 0.52, about 439. Other platforms get 465 whatever the window.
  const pictureHeight = isIos ? height * (height <= 700 ? 0.63 : 0.52) : 465;

  return (
    <InformationStep number={13} look="green" gradient={{ startY: -0.1, endY: 0.5 }}>
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldTc} accessibilityRole="header">
        {texts.SmartDetection}
      </DefaultText>
      <DefaultText style={OnBoardStyles.onBoardLargeReg}>{texts.subText1}</DefaultText>
      <DefaultText style={OnBoardStyles.onBoardLargeMed}>{texts.JustUploadAVideo}</DefaultText>
      <StepPicture source={OnBoardingImages.ONBOARDING_SMART_DETECTION} height={pictureHeight} />
    </InformationStep>
  );
}
