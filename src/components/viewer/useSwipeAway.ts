import { useState } from 'react';
import { Animated } from 'react-native';

import { isWeb } from '@/platform/system';

/** Lets what is shown follow a swipe up or down, and closes it when the swipe was long enough. */
export function useSwipeAway(close: () => void) {
  const [offset] = useState(() => new Animated.Value(0));

  const follow = (dy: number) => offset.setValue(dy);
  const release = (dy: number, limits: { up: number; down: number }) => {
    if (dy > limits.down || -dy > limits.up) close();
    else Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver: !isWeb }).start();
  };

  return { offset, follow, release };
}

export type SwipeAway = ReturnType<typeof useSwipeAway>;
