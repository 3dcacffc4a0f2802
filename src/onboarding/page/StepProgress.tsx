/*
 * Animates a bar from the share of the previous step to that of the current one. The animated
 * value counts in steps, and an interpolation turns it into a width.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { STEP_COUNT } from '@/onboarding/stepRoutes';
import { Colors } from '@/theme/Colors';

type Props = { number: number; isOnGreen: boolean };

/** How far the parent has come, as a thin bar that grows with each step. */
export function StepProgress({ number, isOnGreen }: Props) {
  // Created once and kept over renders. Step 5 of 18 starts at 4, so the bar grows from about 22%
  // to 28%.
  const [done] = useState(() => new Animated.Value(number - 1));
  const width = done.interpolate({ inputRange: [0, STEP_COUNT], outputRange: ['0%', '100%'] });

  useEffect(() => {
    // The native driver can't animate `width`, a layout property, so this has to run in
    // JavaScript.
    const growth = Animated.timing(done, {
      toValue: number,
      duration: 400,
      delay: 200,
      useNativeDriver: false,
    });
    growth.start();
    return () => growth.stop();
  }, [done, number]);

  return (
    <View
      style={[styles.track, isOnGreen && styles.trackOnGreen]}
      accessible
      accessibilityLabel={`Step ${number} of ${STEP_COUNT}`}
    >
      <Animated.View style={[styles.done, isOnGreen && styles.doneOnGreen, { width }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flex: 1, height: 6, borderRadius: 3, backgroundColor: Colors.cyanPrimary, overflow: 'hidden' },
  trackOnGreen: { backgroundColor: Colors.outlineborder },
  done: { height: '100%', borderRadius: 3, backgroundColor: Colors.themeGreen },
  doneOnGreen: { backgroundColor: Colors.white },
});
