/*
 * Drives a sheet by one animated value, `offset`: at 0 the panel is fully up, at its own height it
 * is out of sight, and the overlay fades along with it. The first layout starts the slide in,
 * `leaving` starts the slide out, and `onGone` reports the end. Drags write to the same value.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Dimensions, Easing, type LayoutChangeEvent } from 'react-native';

import type { Drag } from '@/platform/DragView';
import { movesNatively } from '@/platform/motion';

type Options = {
  leaving: boolean;
  close: () => void;
  onGone: () => void;
};

const overlayOpacity = 0.3;

/** Slides a sheet in once it is laid out, follows the finger, and slides it out. */
export function useSheetMotion({ leaving, close, onGone }: Options) {
  const [height, setHeight] = useState(0);
  const [offset] = useState(() => new Animated.Value(Dimensions.get('window').height));

  const spring = (bounciness: number) =>
    Animated.spring(offset, { toValue: 0, bounciness, useNativeDriver: movesNatively }).start();

  // The effect depends on this rather than on `height`, so a later change of height doesn't slide
  // the sheet in again.
  const isLaidOut = height > 0;
  const slideIn = useEffectEvent(() => {
    offset.setValue(height);
    spring(4);
  });
  const slideOut = useEffectEvent(() => {
    // Taken back before it was laid out, it has nothing to slide.
    if (!isLaidOut) return onGone();
    const slide = { toValue: height, duration: 200, easing: Easing.in(Easing.quad), useNativeDriver: movesNatively };
    Animated.timing(offset, slide).start(onGone);
  });
  useEffect(() => {
    if (leaving) slideOut();
    else if (isLaidOut) slideIn();
  }, [leaving, isLaidOut]);

  return {
    onLayout: (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height),
    panelStyle: { transform: [{ translateY: offset }] },
    overlayStyle: {
      opacity: offset.interpolate({
        inputRange: [0, Math.max(1, height)],
        outputRange: [overlayOpacity, 0],
        extrapolate: 'clamp',
      }),
    },
    onMove: ({ dy }: Drag) => offset.setValue(Math.max(0, dy)),
    // A `dy` of 40 closes the sheet at a `vy` of 1, but springs back without a bounce at 0.2.
    onEnd: ({ dy, vy }: Drag) => (dy > 120 || vy > 0.8 ? close() : spring(0)),
  };
}
