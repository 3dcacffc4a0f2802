/*
 * Draws a wheel picture chosen by the number of videos in processing, with that number on top.
 */
import { StyleSheet, View } from 'react-native';

import { SmartDetectionImages } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { heightPixel, widthPixel } from '@/theme/normalize';

const {
  ZERO_PROCESSING,
  ONE_VIDEO_PROCESSING,
  TWO_VIDEO_PROCESSING,
  THREE_VIDEO_PROCESSING,
  FOUR_VIDEO_PROCESSING,
  MORE_VIDEO_PROCESSING,
} = SmartDetectionImages;

/**
 * The position is the count, so the order must stay: 0 to 4 find their own picture, while 5 finds
 * nothing and falls back to MORE_VIDEO_PROCESSING.
 */
const wheels = [
  ZERO_PROCESSING,
  ONE_VIDEO_PROCESSING,
  TWO_VIDEO_PROCESSING,
  THREE_VIDEO_PROCESSING,
  FOUR_VIDEO_PROCESSING,
];

/** How many videos are in processing; the count is left out while there are none. */
export function SmartProcessingWheel({ count }: { count?: number }) {
  return (
    <View style={styles.wheel}>
      <Picture source={wheels[count ?? 0] ?? MORE_VIDEO_PROCESSING} resizeMode="contain" style={styles.picture} />
      <DefaultText>{count}</DefaultText>
    </View>
  );
}

/**
 * Stands above the styles because they spread it as the module loads. Sharing it makes the picture
 * cover the wheel exactly.
 */
const size = { width: widthPixel(60), height: heightPixel(60) };

const styles = StyleSheet.create({
  wheel: { ...size, marginRight: 8, alignItems: 'center', justifyContent: 'center' },
  picture: { ...StyleSheet.absoluteFill, ...size },
});
