import { useState } from 'react';
import { Animated } from 'react-native';

import { movesNatively } from '@/platform/motion';

/** Lets what is shown follow a swipe up or down, and closes it when the swipe was long enough. */
export function useSwipeAway(close: () => void) {
  const [offset] = useState(() => new Animated.Value(0));

  const follow = (dy: number) => offset.setValue(dy);
  const stay = () => Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver: movesNatively }).start();
  const release = (dy: number, limits: { up: number; down: number }) =>
    dy > limits.down || -dy > limits.up ? close() : stay();

  return { offset, follow, release, stay };
}

export type SwipeAway = ReturnType<typeof useSwipeAway>;
