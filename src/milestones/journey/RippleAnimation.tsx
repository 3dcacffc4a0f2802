import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

const HALF = 700;

/** A view that grows and shrinks for as long as it is shown. */
export function RippleAnimation({ animationViewStyles }: { animationViewStyles: StyleProp<ViewStyle> }) {
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Otherwise no list would draw more of its rows meanwhile.
    const step = { duration: HALF, isInteraction: false, useNativeDriver: true };
    const to = (toValue: number) => Animated.timing(scale, { toValue, ...step });
    const pulse = Animated.loop(Animated.sequence([to(1), to(0.2)]));
    pulse.start();
    return () => pulse.stop();
  }, [scale]);

  return <Animated.View style={[{ transform: [{ scale }] }, animationViewStyles]} />;
}
