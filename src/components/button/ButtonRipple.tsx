/*
 * Pulses a translucent layer over the area of its parent until it is unmounted. Each round starts
 * from 0, as `Animated.loop` resets the value, swells to 1.2 and settles at 1, 700 ms each way.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { movesNatively } from '@/platform/motion';
import { Colors } from '@/theme/Colors';

export function ButtonRipple() {
  const [scale] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // An endless animation that counted as an interaction would hold up work waiting for
    // interactions to end.
    const step = { duration: 700, isInteraction: false, useNativeDriver: movesNatively };
    const cycle = Animated.loop(
      Animated.sequence([
        Animated.timing(scale, { toValue: 1.2, ...step }),
        Animated.timing(scale, { toValue: 1, ...step }),
      ]),
    );
    cycle.start();
    return () => cycle.stop();
  }, [scale]);

  return <Animated.View style={[StyleSheet.absoluteFill, styles.ripple, { transform: [{ scale }] }]} />;
}

const styles = StyleSheet.create({
  ripple: { backgroundColor: Colors.themeRed, borderRadius: 8, opacity: 0.4, pointerEvents: 'none' },
});
