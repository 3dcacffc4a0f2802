/*
 * Shows step 6 as a picture with a text below it and, where the window is high enough, a second
 * drawing between them.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';

import { OnBoardingImages } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { InformationStep } from '@/onboarding/page/InformationStep';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { StepPicture } from '@/onboarding/page/StepPicture';
import { isIos } from '@/platform/system';

export function ThousandActivity() {
  const { height } = useWindowDimensions();
  // Up to 700 points the picture has a fixed 450; above that, 800 makes 448 on iOS and 480
  // elsewhere. The second drawing appears from 700 on, so at exactly 700 it goes with the fixed
  // height.
  const pictureHeight = height <= 700 ? 450 : height * (isIos ? 0.56 : 0.6);

  return (
    <InformationStep number={6} look="green">
      <StepPicture source={OnBoardingImages.THOUSAND_ACTIVITY} height={pictureHeight} />
      {height >= 700 && <OnBoardingImages.ONE_THOUSAND_PLUS style={styles.number} />}
      <DefaultText style={OnBoardStyles.onBoardLargeMed}>
        {onBoardingTextConst.thousandActivity.thousandActivityText}
      </DefaultText>
    </InformationStep>
  );
}

const styles = StyleSheet.create({ number: { alignSelf: 'center' } });
