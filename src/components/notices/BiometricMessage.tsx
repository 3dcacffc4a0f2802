/*
 * Draws a sentence that ends in a link. Tapping the link first closes the notice through the
 * caller, then navigates.
 */
import { StyleSheet } from 'react-native';

import type { Navigation } from '@/common/routes';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = { securityMsg: string; onClose: () => void; navigation: Navigation };

/** A word on the lock of the app, and the way to where it is chosen. */
export function BiometricMessage({ securityMsg, onClose, navigation }: Props) {
  const openProfile = () => {
    onClose();
    // `initial: false` keeps the first screen of the settings navigator beneath the profile, so
    // going back leads there.
    navigation.navigate('SettingsNavigation', { screen: 'Profile', initial: false });
  };

  // The space after the message is written out because JSX drops the line break before the link.
  return (
    <DefaultText type={FONT_TYPE.BOLD} style={styles.message}>
      {`${securityMsg} `}
      <DefaultText type={FONT_TYPE.BOLD} color={Colors.themeGreen} style={styles.link} onPress={openProfile}>
        Profile
      </DefaultText>
      .
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  message: { padding: 16, paddingBottom: 4, lineHeight: 22 },
  link: { textDecorationLine: 'underline' },
});
