/*
 * Shows a fixed notice with a picture in the middle of the page; it takes no props and keeps no
 * state, so it can be rendered anywhere as it is.
 */
import { StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { DefaultText } from '@/components/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** Stands where a feature will be, so that no door of the app leads to an empty page. */
export function ComingLater() {
  return (
    <View style={styles.page}>
      <Picture source={ImagesFile.General.LONELY_BEAR} style={styles.picture} resizeMode="contain" />
      <DefaultText size={FONT_SIZE.X_LARGE}>Not here yet</DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.text}>
        This part of the app is still being built. Everything you have recorded stays safe.
      </DefaultText>
    </View>
  );
}

/**
 * `flex: 1` takes the height that the parent gives, which is what the content is centred in and
 * the white covers. In a parent without a height of its own there is nothing to centre in.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
    backgroundColor: Colors.white,
  },
  picture: { width: 180, height: 180 },
  text: { textAlign: 'center', lineHeight: 20 },
});
