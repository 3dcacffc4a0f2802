/*
 * Plays one short animation of hearts and tells the owner when it has run to its end. A single
 * animated value going from 0 to 1 drives them all: the opacity is shared, while each heart works
 * out its own rise. The layer lets touches through, so what lies under it can still be pressed.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Picture } from '@/platform/Picture';
import { isWeb } from '@/platform/system';

const DURATION = 900;

/** Where each heart starts across the width, how far it rises, and its size. */
const hearts = [
  { left: '12%', rise: 34, size: 12 },
  { left: '30%', rise: 52, size: 16 },
  { left: '48%', rise: 40, size: 20 },
  { left: '66%', rise: 56, size: 14 },
  { left: '82%', rise: 36, size: 12 },
] as const;

/** Hearts that rise once from the lower edge of what they lie on. */
export function Hearts({ onFinishPlaying }: { onFinishPlaying: () => void }) {
  const [progress] = useState(() => new Animated.Value(0));
  // Calls the latest callback without being a dependency of the effect, so a new function from the
  // owner doesn't restart the hearts.
  const finish = useEffectEvent(onFinishPlaying);

  useEffect(() => {
    const rising = Animated.timing(progress, { toValue: 1, duration: DURATION, useNativeDriver: !isWeb });
    // Stopping on unmount ends up here too, with `finished` false, so an animation that was cut
    // short isn't reported.
    rising.start(({ finished }) => finished && finish());
    return () => rising.stop();
  }, []);

  // Fully visible between 0.15 and 0.6 of the progress, and gone at 1. These are parts of the
  // progress, not of the 900 ms, since `Animated.timing` eases by default.
  const opacity = progress.interpolate({ inputRange: [0, 0.15, 0.6, 1], outputRange: [0, 1, 1, 0] });
  return (
    <View style={styles.area}>
      {hearts.map(({ left, rise, size }) => {
        // Up is negative: a heart with a rise of 34 stands at -17 when the progress is 0.5.
        const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [0, -rise] });
        return (
          <Animated.View key={left} style={[styles.heart, { left, opacity, transform: [{ translateY }] }]}>
            <Picture source={ImageIconFiles.FAVOURITE} resizeMode="contain" style={{ width: size, height: size }} />
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  heart: { position: 'absolute', bottom: 0 },
});
