import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';

import { useDrag } from '@/components/useDrag';
import { isWeb } from '@/platform/system';

/** How far a row slides to uncover what lies under its edge. */
const WAY = 68;

/** 1: slid to the right. */
export type Slide = -1 | 0 | 1;

type Props = {
  slide: Slide;
  onSlide: (slide: Slide) => void;
  /** What lies under the row, over its whole size. */
  behind: ReactNode;
  children: ReactNode;
};

/** A row that a finger or the mouse slides to either side. */
export function SwipeRow({ slide, onSlide, behind, children }: Props) {
  const [position] = useState(() => new Animated.Value(0));

  const settle = () =>
    Animated.spring(position, { toValue: slide * WAY, bounciness: 0, useNativeDriver: !isWeb }).start();
  const follow = useEffectEvent(settle);
  useEffect(() => follow(), [slide]);

  const drag = useDrag({
    starts: ({ dx, dy }) => Math.abs(dx) > 6 && Math.abs(dx) > Math.abs(dy),
    onMove: ({ dx }) => position.setValue(Math.min(Math.max(slide * WAY + dx, -WAY), WAY)),
    onEnd: ({ dx, vx }) => {
      const place = slide + dx / WAY + vx;
      const next = place > 0.5 ? 1 : place < -0.5 ? -1 : 0;
      if (next === slide) settle();
      else onSlide(next);
    },
    onCancel: settle,
  });

  return (
    <View>
      <View style={StyleSheet.absoluteFill}>{behind}</View>
      <Animated.View {...drag} style={[upAndDown, { transform: [{ translateX: position }] }]}>
        {children}
      </Animated.View>
    </View>
  );
}

// In a browser a touch that begins here still scrolls the page up and down.
const upAndDown = { touchAction: 'pan-y' } as unknown as ViewStyle;
