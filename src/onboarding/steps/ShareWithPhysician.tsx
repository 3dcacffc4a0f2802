/*
 * Suggests sharing with a physician at step 16 and picks the route that follows. Each focus reads
 * the notification permission into status, and the render after it gives InformationStep
 * 'PersonalPlan' as next only if that is 'granted'.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { inviteImage } from '@/assets/Images';
import { useOnFocus } from '@/common/useOnFocus';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { InformationStep } from '@/onboarding/page/InformationStep';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { StepPicture } from '@/onboarding/page/StepPicture';
import { readPermissions, type PermissionStatus } from '@/platform/permissions';

const texts = onBoardingTextConst.shareWithPhysician;

/** Who has allowed notifications already isn't asked to. */
export function ShareWithPhysician() {
  const { height } = useWindowDimensions();
  const [status, setStatus] = useState<PermissionStatus>();
  // Read at each focus, since the permission can change in the phone's settings while the page
  // stays mounted. A failed read also clears an earlier 'granted', so next falls back to
  // undefined.
  useOnFocus(() => {
    readPermissions(['notifications']).then(
      ({ notifications }) => setStatus(notifications),
      () => setStatus(undefined),
    );
  });

  // Up to 844 points the drawing takes 0.4 of the window, 844 making about 338; above that it
  // takes half, 932 making 466.
  return (
    <InformationStep number={16} look="white" next={status === 'granted' ? 'PersonalPlan' : undefined}>
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldPrimaryTc} accessibilityRole="header">
        {texts.title}
      </DefaultText>
      <DefaultText style={OnBoardStyles.onBoardLargeRegPrimary}>{texts.subText}</DefaultText>
      <StepPicture drawing={inviteImage.INVITE_PHYSICIAN} height={height * (height <= 844 ? 0.4 : 0.5)} />
    </InformationStep>
  );
}
