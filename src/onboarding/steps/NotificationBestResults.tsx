/*
 * Asks for notifications at step 17, with a footer built from the step's options.
 * useNotificationStep supplies the options and both handlers, so the page only decides which
 * control each option gets and hands the tapped option back.
 */
import { OnBoardingImages } from '@/assets/Images';
import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { StepPage } from '@/onboarding/page/StepPage';
import { StepPicture } from '@/onboarding/page/StepPicture';
import { TextLink } from '@/onboarding/page/TextLink';
import { useNotificationStep } from '@/onboarding/useNotificationStep';

const texts = onBoardingTextConst.notificationBestResult;

export function NotificationBestResults() {
  const { options, turnOn, leaveOff } = useNotificationStep();

  // The exact value picks both look and handler: 'Turn On Notifications' becomes the button that
  // calls turnOn, and every other value, even one differing by a capital, a link that calls
  // leaveOff. Whoever rewords the option has to change it here too.
  const controls = options.map(option =>
    option.value === 'Turn On Notifications' ? (
      <PillButtonPrimary key={option.id} text={option.value} onPress={() => turnOn(option)} />
    ) : (
      <TextLink key={option.id} text={option.value} onPress={() => leaveOff(option)} />
    ),
  );

  return (
    <StepPage number={17} look="green" footer={controls}>
      <DefaultText style={OnBoardStyles.onBoard26SemiBoldTc} accessibilityRole="header">
        {texts.title}
      </DefaultText>
      <DefaultText style={OnBoardStyles.onBoardLargeReg}>{texts.subText}</DefaultText>
      <StepPicture source={OnBoardingImages.NOTIFICATION_ONBOARD} height={322} />
    </StepPage>
  );
}
