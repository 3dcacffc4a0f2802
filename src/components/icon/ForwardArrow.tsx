import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** The back arrow turned round, at the right end of a button that leads on. */
export function ForwardArrow() {
  return (
    <Picture
      source={ImageIconFiles.BACK_BUTTON_ROUND}
      tintColor={Colors.white}
      resizeMode="contain"
      style={styles.arrow}
    />
  );
}

const size = (FONT_SIZE.REGULAR / 14) * 20;

const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    right: 16,
    width: size,
    height: size,
    transform: [{ scaleX: -1 }, { scaleY: -1 }],
  },
});
