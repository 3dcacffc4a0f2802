/*
 * Covers the screen with a PIN pad that works in two modes: choosing a PIN when createPin is set,
 * entering the existing one otherwise. PinModal provides the layer and handles going back, PinPad
 * connects usePinPad to the digits and keys, and LogoutPanel can take the pad's place. A key press
 * goes from PinKeys into usePinPad and returns as the entry and failure count that PinEntry shows.
 */
import { useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { pin_logout_page } from '@/assets/pinLogoutPage';
import { lockTexts } from '@/auth/lock/lockTexts';
import { PinEntry } from '@/auth/lock/PinEntry';
import { PinKeys } from '@/auth/lock/PinKeys';
import { type PinPadProps, usePinPad } from '@/auth/lock/usePinPad';
import { config } from '@/common/config';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { IconComponent } from '@/components/icon/IconComponent';
import { Layer } from '@/components/layer/Layer';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { openLink } from '@/services/LinkHelper';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

/** Full-screen pad on which a four-digit PIN is chosen, or entered to get in. */
export function PinModal({ open, ...props }: PinPadProps & { open: boolean }) {
  /** There is no way round a PIN that is asked for. */
  const leave = () => {
    // Going back calls close only while a PIN is being chosen; in the other mode nothing happens
    // here.
    if (props.createPin) props.close();
  };

  // Closing unmounts PinPad, so its logout switch is off again at the next opening.
  if (!open) return null;
  return (
    <Layer onBack={leave} accessibilityLabel={(props.createPin ? lockTexts.create : lockTexts.validate).heading} isPage>
      <StatusBar hidden />
      <PinPad {...props} />
    </Layer>
  );
}

/**
 * Separate from PinModal so that its hooks run only while the pad is open; PinModal calls none
 * itself and may therefore return early.
 */
function PinPad(props: PinPadProps) {
  const { createPin } = props;
  // Stays above the early return below, because hooks must run in the same order on each render.
  // It also lets the hook's state outlast a visit to the logout panel.
  const pad = usePinPad(props);
  const insets = useSafeAreaInsets();
  const [isLogoutShown, setLogoutShown] = useState(false);
  // The same test picks the layer's spoken label in PinModal; change both together, or the label
  // and the visible heading will differ.
  const texts = createPin ? lockTexts.create : lockTexts.validate;

  // This unmounts PinEntry. On the way back its digits are masked again, and a failure count above
  // 0 shakes them once more.
  if (isLogoutShown) return <LogoutPanel onLogout={pad.onLogoutPress} onBack={() => setLogoutShown(false)} />;

  // The forgotten-PIN key and the chevron to the logout panel appear only when an existing PIN is
  // asked for. Passing undefined for onForgot makes PinKeys draw its blank key instead.
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.page, { paddingTop: 24 + insets.top, paddingBottom: 16 + insets.bottom }]}
    >
      <DefaultText size={FONT_SIZE.X_LARGE} style={styles.name}>
        Hi, {pad.firstName}
      </DefaultText>
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.XX_LARGE} style={styles.centred} accessibilityRole="header">
        {texts.heading}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.info}>
        {texts.info}
      </DefaultText>
      <PinEntry entry={pad.entry} failures={pad.failures} />
      <View accessibilityLiveRegion="assertive">
        {pad.failures > 0 && (
          <DefaultText color={Colors.dangerBg} style={styles.failure}>
            {lockTexts.failedAttempts(pad.failures)}
          </DefaultText>
        )}
      </View>
      <PinKeys onKey={pad.onKey} onDelete={pad.onDelete} onForgot={createPin ? undefined : openForgottenPin} />
      {!createPin && (
        <IconComponent
          type={IconType.FontAwesome}
          name="chevron-down"
          size={24}
          color={Colors.labelGray}
          onPress={() => setLogoutShown(true)}
          accessibilityLabel="Other options"
        />
      )}
    </ScrollView>
  );
}

function openForgottenPin() {
  const { beta, production } = config.webApp;
  // The web page must belong to the same environment as the service: an address containing 'beta'
  // leads to the beta site, any other to production. The result is not waited for.
  void openLink(`${config.graphqlAddress.includes('beta') ? beta : production}/forgot_Pin`);
}

function LogoutPanel({ onLogout, onBack }: { onLogout: () => void; onBack: () => void }) {
  // Read through a hook, so the picture follows a rotation: in a window 800 high it is 800 × 0.65
  // = 520 high.
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();

  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.logout, { paddingBottom: 24 + bottom }]}>
      <Picture source={pin_logout_page} style={{ width, height: height * 0.65 }} resizeMode="contain" />
      <DefaultText size={FONT_SIZE.LARGE} style={styles.centred}>
        {lockTexts.logout.text}
      </DefaultText>
      <View style={styles.button}>
        <ButtonPrimary text={lockTexts.logout.button} onPress={onLogout} />
      </View>
      <DefaultText size={FONT_SIZE.LARGE} color={Colors.themeGreen} style={styles.back} onPress={onBack}>
        {lockTexts.logout.back}
      </DefaultText>
    </ScrollView>
  );
}

/**
 * Both page and logout grow to the visible height when their content is short, and scroll when
 * large text or a small phone makes it taller.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.white },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  name: { textAlign: 'center', textTransform: 'capitalize', marginBottom: 8 },
  centred: { textAlign: 'center' },
  info: { textAlign: 'center', lineHeight: 20, marginTop: 8 },
  failure: { textAlign: 'center', marginBottom: 12 },
  logout: { flexGrow: 1, alignItems: 'center', gap: 16 },
  button: { alignSelf: 'stretch', paddingHorizontal: 24 },
  back: { padding: 12 },
});
