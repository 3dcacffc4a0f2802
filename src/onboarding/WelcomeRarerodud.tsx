/*
 * Draws the welcome page and leads from it into the child stack by one of two ways. A press on the
 * button opens AddChild, while useInvitation is given a callback that opens AddAnotherChild. Both
 * go through open, which hands the child stack a state with that single route, so no other screen
 * of that stack lies beneath it. The picture and the paddings follow the window's height and the
 * safe area.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { OnBoardingImages } from '@/assets/Images';
import type { Navigation } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { LinearGradientCard } from '@/onboarding/page/LinearGradientCard';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { useInvitation } from '@/onboarding/useInvitation';
import { Picture } from '@/platform/Picture';
import { useStoreActions } from '@/store/hooks';

/**
 * The same picture in two cuts; isSmall picks the file and the share of the height together.
 */
const { WELCOME_RARERODUD_CLINICIAN, WELCOME_RARERODUD_CLINICIAN_SMALL } = OnBoardingImages;
const texts = onBoardingTextConst.welcomeRarerodud;

/** Where a parent without a child begins. */
export function WelcomeRarerodud() {
  const navigation = useNavigation<Navigation>();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  // Tied to focus rather than to mounting: a screen covered by others stays mounted, and the style
  // in the store is shared, so it has to be set again on return.
  useOnFocus(() => setStatusBarStyle(true));
  // A height of exactly 700 still counts as small and gives a picture 350 high; at 800 the larger
  // share gives 464.
  const isSmall = height <= 700;
  // The fixed distance is added to the inset, so a top inset of 47 gives 63 and a screen without
  // one still gets 16.
  const insets = { paddingTop: top + 16, paddingBottom: bottom + 24 };

  // It takes the place of the child stack's welcome, wherever this one stands.
  const open = (name: 'AddChild' | 'AddAnotherChild') =>
    navigation.navigate('Child', { state: { routes: [{ name }] } }, { pop: true });
  useInvitation(() => open('AddAnotherChild'));

  return (
    <LinearGradientCard startY={0.25} endY={0.9}>
      <ScrollView contentContainerStyle={[styles.content, insets]}>
        <Picture
          source={isSmall ? WELCOME_RARERODUD_CLINICIAN_SMALL : WELCOME_RARERODUD_CLINICIAN}
          style={{ width: '100%', height: height * (isSmall ? 0.5 : 0.58) }}
          resizeMode="contain"
        />
        <DefaultText style={OnBoardStyles.onBoard26SemiBoldTc} accessibilityRole="header">
          {texts.WelcomeToRarerodudVadezo}
        </DefaultText>
        <DefaultText style={OnBoardStyles.onBoardLargeReg}>{texts.subText}</DefaultText>
        <View style={styles.button}>
          <PillButtonPrimary text={texts.StartPersonalization} onPress={() => open('AddChild')} />
        </View>
      </ScrollView>
    </LinearGradientCard>
  );
}

/**
 * With flexGrow the content fills at least the screen, which gives the button's automatic margin
 * room to push it to the bottom; content that is taller simply scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 24, gap: 12 },
  button: { marginTop: 'auto', paddingTop: 4 },
});
