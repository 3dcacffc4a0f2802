/*
 * Explains the missing access in a heading, a message and a picture, and ends with a link to the
 * app's settings. It keeps no state and takes no props, so the caller decides when it is shown.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { PICKER_TEXTS } from '@/components/picker/pickerTexts';
import { DefaultText } from '@/components/text/DefaultText';
import { openAppSettings } from '@/platform/permissions';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Read once when the module loads, not on each render.
 */
const { title, message, link } = PICKER_TEXTS.libraryAccess;

/** What the sheet says while the system keeps the photo library from the app. */
export function GalleryPermissionPopup() {
  // `void` drops what `openAppSettings` returns: nothing here waits for the settings to open.
  return (
    <View style={styles.column}>
      <DefaultText size={FONT_SIZE.LARGE} accessibilityRole="header">
        {title}
      </DefaultText>
      <DefaultText>{message}</DefaultText>
      <Picture source={ImageIconFiles.GALLERY_ACCESS} resizeMode="contain" style={styles.picture} />
      <DefaultText color={Colors.themeGreen} style={styles.link} onPress={() => void openAppSettings()}>
        {link}
      </DefaultText>
    </View>
  );
}

/**
 * The column needs a parent with a height of its own to spread its four parts, and the gap keeps
 * them 16 apart when room is short.
 */
const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'space-evenly', gap: 16, paddingVertical: 24 },
  picture: { width: '90%', height: 300, alignSelf: 'center' },
  link: { alignSelf: 'center', paddingVertical: 14, textAlign: 'center' },
});
