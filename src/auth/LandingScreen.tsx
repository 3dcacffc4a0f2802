/*
 * Shows the sliding welcome pictures above a panel with the buttons for signing up and logging in,
 * and navigates by itself. The carousel hands the colour of its slide to the screen, which paints
 * it behind the whole page. On arrival the screen also sets the status bar, names itself for the
 * session recording and, after a deleted account, shows the farewell.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LogoImg } from '@/assets/Images';
import { authConst } from '@/auth/authConst';
import { LandingSlide } from '@/auth/LandingSlide';
import { landingSlides } from '@/auth/landingSlides';
import type { SignedOutNavigation } from '@/auth/SignedOutRoutes';
import { useOnFocus } from '@/common/useOnFocus';
import { config } from '@/common/config';
import { ButtonPrimary } from '@/components/ButtonPrimary';
import { CardCarousel } from '@/components/CardCarousel';
import { Picture } from '@/components/Picture';
import { showAlert } from '@/platform/alert';
import { nameScreen } from '@/platform/sessionRecording';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

export function LandingScreen() {
  const navigation = useNavigation<SignedOutNavigation>();
  const { top, bottom } = useSafeAreaInsets();
  // Starts with the first slide's colour, so that the page has one before the carousel reports
  // any.
  const [background, setBackground] = useState(landingSlides[0].bgColor);
  // Separate from the drawing below: it returns nothing and works through the store and an alert.
  useArrival();

  return (
    <ScrollView
      style={{ backgroundColor: background }}
      contentContainerStyle={[styles.page, { paddingTop: top }]}
    >
      <View style={styles.slides}>
        <CardCarousel
          entries={landingSlides}
          renderItem={({ item }) => <LandingSlide slide={item} />}
          deductWindowWidth={0}
          visibleNext={false}
          isWelcome
          noSpacing
          autoSwipe
          setState={setBackground}
        />
      </View>
      <View style={[styles.panel, { paddingBottom: 24 + bottom }]}>
        <Picture source={LogoImg.LOGO} style={styles.logo} resizeMode="contain" accessibilityLabel="Rarerodud Vadezo" />
        <ButtonPrimary text="Create Account" onPress={() => navigation.navigate('Register')} />
        <ButtonPrimary text="Log In" hasOutline onPress={() => navigation.navigate('Login')} />
      </View>
    </ScrollView>
  );
}

/** Also tells a user who has just deleted the account that it is gone. */
function useArrival() {
  // Read during the render, so the callback below works with the value of that render and not with
  // a later one.
  const isAccountDeleted = useStoreState(state => state.isAccountDeleted);
  const { setIsAccountDeleted, setStatusBarStyle } = useStoreActions(actions => actions);

  useOnFocus(() => {
    setStatusBarStyle(false);
    nameScreen('Welcome');
    if (!isAccountDeleted) return;
    // The sign-out under way clears the flag before the time is up; the user is told all the same.
    const { title, message } = authConst.accountDeleted;
    // OK is the only way out, as the alert cannot be cancelled, and pressing it clears the flag.
    // The farewell is therefore not repeated on the next visit.
    const button = { text: 'OK', onPress: () => setIsAccountDeleted(false) };
    setTimeout(() => showAlert(title, message(config.supportEmail), [button], { cancelable: false }), 1000);
  });
}

/**
 * The page fills the window but may grow beyond it. Without insets, a panel of 240 in a window of
 * 800 leaves 560 to the slides; in a window of 600 they keep their 420, and the page of 660
 * scrolls instead of squeezing them.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  slides: { flexGrow: 1, flexShrink: 0, flexBasis: 420 },
  panel: {
    gap: 12,
    paddingTop: 20,
    paddingHorizontal: 24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.white,
  },
  logo: { alignSelf: 'center', height: 44, width: 200, marginBottom: 4 },
});
