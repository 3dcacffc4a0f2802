import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { useWayBack } from '@/components/navigation/useWayBack';
import { keepResumePoint } from '@/onboarding/progress';
import type { RouteBack, StepNavigation } from '@/onboarding/stepRoutes';

type Props = {
  navigation: StepNavigation;
  /** The route to go back to. */
  navigationScreen: RouteBack;
  /** Of the arrow: "Black" on white pages. */
  type?: 'White' | 'Black';
  backStyles?: StyleProp<ViewStyle>;
};

/** The way back to the step before; the phone's back button takes it too. */
export function BackArrowComponent({ navigation, navigationScreen, type = 'White', backStyles }: Props) {
  const Arrow = type === 'Black' ? ImageIconFiles.ARROW_BACK_BLACK : ImageIconFiles.ARROW_BACK_WHITE;

  const backHandler = () => {
    keepResumePoint(navigationScreen);
    navigation.popTo(navigationScreen);
  };
  useWayBack(backHandler);

  return (
    <Touchable style={[styles.area, backStyles]} onPress={backHandler} accessibilityLabel="Back">
      <Arrow width={24} height={24} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
