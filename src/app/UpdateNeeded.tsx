/*
 * Draws a page that asks for an update, with the version and the store address both taken from
 * `updateDetails`. It keeps no state and offers no way past itself, so whoever renders it decides
 * when it goes.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { openSystemLink } from '@/platform/system';
import type { VersionAnswer } from '@/platform/versionCheck';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

export function UpdateNeeded({ updateDetails }: { updateDetails: VersionAnswer }) {
  // A rejection ends in an alert with the error's message and the page stays, so the button can be
  // pressed again.
  const openStore = () =>
    openSystemLink(updateDetails.storeUrl ?? '').catch((error: Error) => showAlert(error.message));

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <Picture source={ImageIconFiles.FORCE_UPDATE} style={styles.picture} resizeMode="contain" />
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.XX_LARGE} style={styles.centred}>
        A New Update Just Landed!
      </DefaultText>
      <DefaultText>Version {updateDetails.latestVersion}</DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE} style={styles.centred}>
        Blastoff! We&apos;re always improving to bring you the best our amazing clinical team has to offer. Please
        update to get the latest and greatest for your child!
      </DefaultText>
      <View style={styles.button}>
        <ButtonPrimary text="Update" onPress={openStore} />
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow: 1` makes the content at least as high as the screen, so that it is centred, yet lets
 * longer text scroll. `alignSelf` frees the button from the centring: on a screen 360 wide it gets
 * 360 - 2 × 24 = 312.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.white },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  picture: { width: 260, height: 260 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
