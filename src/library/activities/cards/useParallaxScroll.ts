import { useState } from 'react';
import { Animated } from 'react-native';

import { movesNatively } from '@/platform/motion';
import { useReducedMotion } from '@/platform/useReducedMotion';

/** For a list whose cards shift their pictures while it is scrolled, unless the parent wants less motion. */
export function useParallaxScroll() {
  const isReduced = useReducedMotion();
  const [scrollY] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: movesNatively }),
  );
  return { scrollY, scrollProps: isReduced === false ? { onScroll, scrollEventThrottle: 16 } : {} };
}
