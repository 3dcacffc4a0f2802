/*
 * Fills the screen with a gradient that carries a picture, a heading, a description and two
 * buttons. Each button passes a route name, 'Register' or 'Login', to onOpen, and the caller does
 * the navigating. The window height, read when the module loads, decides both which picture is
 * used and how tall it is.
 */
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Welcome } from '@/assets/Images';
import type { EntryProps } from '@/auth/entry/EntryProps';
import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { Gradient } from '@/platform/Gradient';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Read once, outside the component, because the style sheet below needs it; a later rotation or
 * resize changes neither the picture nor its height.
 */
const { height } = Dimensions.get('window');
/**
 * The limit itself counts as small: a window 700 high gets WELCOME2 at 700 × 0.54 = 378, one 800
 * high gets WELCOME at 800 × 0.62 = 496.
 */
const isSmall = height <= 700;
const background = [
  [Colors.pillGreenDark, 0],
  [Colors.darkTealGreen, 0.6975],
  [Colors.pinegreen, 1],
] as const;
const texts = TextConstant.WelcomeText;

export function WelcomeScreen({ onOpen }: EntryProps) {
  // The insets pad the scrolled content and not the screen, so the gradient still reaches the
  // edges.
  const { top, bottom } = useSafeAreaInsets();

  return (
    <Gradient stops={background} style={styles.screen}>
      <ScrollView contentContainerStyle={[styles.page, { paddingTop: top, paddingBottom: 24 + bottom }]}>
        <Picture source={isSmall ? Welcome.WELCOME2 : Welcome.WELCOME} style={styles.picture} resizeMode="contain" />
        <DefaultText type={FONT_TYPE.BOLD} style={styles.heading} accessibilityRole="header">
          {texts.allInone}
        </DefaultText>
        <DefaultText type={FONT_TYPE.MEDIUM} style={styles.description}>
          {texts.description}
        </DefaultText>
        <View style={styles.buttons}>
          <PillButtonPrimary text={texts.getStarted} fontSize={16} onPress={() => onOpen('Register')} />
          <PillButtonPrimary
            text={texts.logIn}
            fontSize={16}
            hasOutline
            outlineTextClr={Colors.white}
            outlineBorderColor={Colors.white}
            onPress={() => onOpen('Login')}
          />
        </View>
      </ScrollView>
    </Gradient>
  );
}

/**
 * The page grows to at least the visible height, which gives the automatic margin room to push the
 * buttons to the bottom. Once the content is taller, that margin shrinks to nothing and the
 * description's 20 keeps the gap.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flexGrow: 1, paddingHorizontal: 24 },
  picture: { width: '100%', height: height * (isSmall ? 0.54 : 0.62) },
  heading: { fontSize: FONT_SIZE.XXX_LARGE, color: Colors.white, textAlign: 'center' },
  description: {
    fontSize: FONT_SIZE.LARGE,
    lineHeight: 22,
    color: Colors.white,
    textAlign: 'center',
    marginTop: 8,
    marginBottom: 20,
  },
  buttons: { gap: 12, marginTop: 'auto' },
});
