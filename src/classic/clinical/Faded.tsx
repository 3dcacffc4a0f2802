import { StyleSheet, View } from 'react-native';

import type { PictureSource } from '@/assets/picture';
import { Picture } from '@/platform/Picture';

/** Hints behind a card's words at what it will show one day. */
export const Faded = ({ picture }: { picture: PictureSource }) => (
  <View aria-hidden style={styles.layer}>
    <Picture source={picture} resizeMode="contain" style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, padding: 12, opacity: 0.4, pointerEvents: 'none' },
  picture: { flex: 1, width: '100%' },
});
