/*
 * Moves one picture with two endless loops, a sideways drift and a zoom, on the native driver. An
 * effect starts both when `isMoving` turns true and stops them when it turns false or the
 * component goes.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { Picture } from '@/platform/Picture';

/**
 * The layer slides between -200 and 0, so it has to be at least 200 wider than the room it covers.
 */
const DRIFT = 200;
const ZOOM = 1.3;
const STEP_MS = 28_000;

export type DriftingPictureProps = { uri: string; width: number; isMoving: boolean; onLoad: () => void };

/** A picture that slowly wanders and swells; the phone moves it by itself, whatever the app is busy with. */
export function DriftingPicture({ uri, width, isMoving, onLoad }: DriftingPictureProps) {
  const [offset] = useState(() => new Animated.Value(-DRIFT));
  const [scale] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (!isMoving) return undefined;
    const step = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: STEP_MS, easing: Easing.linear, useNativeDriver: true });
    // A round of drift is two steps, 56 s, and a round of zoom three, 84 s, so the pair repeats
    // only after 168 s.
    const drift = Animated.loop(Animated.sequence([step(offset, 0), step(offset, -DRIFT)]));
    const zoom = Animated.loop(Animated.sequence([step(scale, ZOOM), step(scale, 1), step(scale, ZOOM)]));
    drift.start();
    zoom.start();
    return () => {
      drift.stop();
      zoom.stop();
    };
  }, [isMoving, offset, scale]);

  return (
    <Animated.View style={[styles.layer, { width, transform: [{ translateX: offset }, { scale }] }]}>
      <Picture source={{ uri }} style={styles.picture} onLoad={onLoad} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  picture: { width: '100%', height: '100%' },
});
