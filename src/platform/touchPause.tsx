import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { forgetSystemDialogs } from '@/platform/layerTurns';

/** Until a finger could have seen what it is about to hit. */
const TOUCH_PAUSE_MS = 350;

let pausedUntil = 0;

/**
 * A tired thumb taps twice. What is leaving the screen and what has just appeared take no touch: everything that
 * opens, closes or covers the page by itself says so here.
 */
export function pauseTouches(): void {
  pausedUntil = Date.now() + TOUCH_PAUSE_MS;
}

export const areTouchesPaused = (): boolean => Date.now() < pausedUntil;

/** Around the whole app: takes the touches that come too early, also those in the layers above the screens. */
export function TouchShield({ children }: { children: ReactNode }) {
  const onTouch = () => {
    forgetSystemDialogs();
    return areTouchesPaused();
  };
  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={onTouch}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
