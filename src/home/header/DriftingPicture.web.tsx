import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { DriftingPictureProps } from '@/home/header/DriftingPicture';
import { Picture } from '@/platform/Picture';

/** The browser moves the picture by itself; the app's own animations would take a part of every frame. */
export function DriftingPicture({ uri, width, isMoving, onLoad }: DriftingPictureProps) {
  return (
    <View style={[styles.layer, { width }, isMoving && styles.drifting]}>
      <View style={[styles.picture, isMoving && styles.swelling]}>
        <Picture source={{ uri }} style={styles.picture} onLoad={onLoad} />
      </View>
    </View>
  );
}

const endless = { animationTimingFunction: 'linear', animationIterationCount: 'infinite' };

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, bottom: 0, left: 0, transform: [{ translateX: -200 }] },
  picture: { width: '100%', height: '100%' },
  drifting: {
    ...endless,
    animationDuration: '56s',
    animationKeyframes: {
      '0%': { transform: 'translateX(-200px)' },
      '50%': { transform: 'translateX(0)' },
      '100%': { transform: 'translateX(-200px)' },
    },
  } as ViewStyle,
  swelling: {
    ...endless,
    animationDuration: '84s',
    animationKeyframes: {
      '0%': { transform: 'scale(1)' },
      '33.3%': { transform: 'scale(1.3)' },
      '66.7%': { transform: 'scale(1)' },
      '100%': { transform: 'scale(1.3)' },
    },
  } as ViewStyle,
});
