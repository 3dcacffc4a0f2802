/*
 * Draws the welcome slides above a panel with two buttons, and leaves the navigation to its caller
 * through onOpen. The carousel reports the colour of its slide, which becomes the background of
 * the whole page.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LogoImg } from '@/assets/Images';
import type { EntryProps } from '@/auth/entry/EntryProps';
import { LandingSlide } from '@/auth/entry/LandingSlide';
import { landingSlides } from '@/auth/entry/landingSlides';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { CardCarousel } from '@/components/carousel/CardCarousel';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

/**
 * Needs no navigator around it, as it only names the route that was chosen.
 */
export function LandingScreen({ onOpen }: EntryProps) {
  const { top, bottom } = useSafeAreaInsets();
  // The first slide's colour serves until the carousel calls setBackground.
  const [background, setBackground] = useState(landingSlides[0].bgColor);

  return (
    <ScrollView style={{ backgroundColor: background }} contentContainerStyle={[styles.page, { paddingTop: top }]}>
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
        <ButtonPrimary text="Create Account" onPress={() => onOpen('Register')} />
        <ButtonPrimary text="Log In" hasOutline onPress={() => onOpen('Login')} />
      </View>
    </ScrollView>
  );
}

/**
 * The white panel's rounded corners let the slide's colour show through behind them. The slides
 * take up spare height but never fall below 420, so a low window scrolls.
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
