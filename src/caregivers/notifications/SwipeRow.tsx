import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Pressable, type PressableProps, StyleSheet, View } from 'react-native';

import { belowRow, type Drag, DragView } from '@/platform/DragView';
import { pageMovesUpAndDown } from '@/platform/gestureStyles';
import { movesNatively } from '@/platform/motion';

/** How far a row slides to uncover what lies under its edge. */
const WAY = 68;

/** 1: slid to the right. */
export type Slide = -1 | 0 | 1;

type Props = Omit<PressableProps, 'onPress'> & {
  slide: Slide;
  onSlide: (slide: Slide) => void;
  /** What lies under the row, over its whole size. */
  behind: ReactNode;
  onPress: () => void;
};

/** A row to press, which a finger or the mouse also slides to either side. */
export function SwipeRow({ slide, onSlide, behind, onPress, ...row }: Props) {
  const [position] = useState(() => new Animated.Value(0));
  const isDragged = useRef(false);

  const settle = () =>
    Animated.spring(position, { toValue: slide * WAY, bounciness: 0, useNativeDriver: movesNatively }).start();
  const follow = useEffectEvent(settle);
  useEffect(() => follow(), [slide]);

  const letGo = () => {
    // In a browser a click follows the mouse button's release.
    setTimeout(() => {
      isDragged.current = false;
    });
  };
  const drop = ({ dx, vx }: Drag) => {
    letGo();
    const place = slide + dx / WAY + vx;
    const next = place > 0.5 ? 1 : place < -0.5 ? -1 : 0;
    if (next === slide) settle();
    else onSlide(next);
  };

  return (
    <View>
      <DragView
        way="sideways"
        onStart={() => {
          isDragged.current = true;
        }}
        onMove={({ dx }) => position.setValue(Math.min(Math.max(slide * WAY + dx, -WAY), WAY))}
        onEnd={drop}
        style={[styles.above, pageMovesUpAndDown, { transform: [{ translateX: position }] }]}
      >
        <Pressable accessibilityRole="button" {...row} onPress={() => !isDragged.current && onPress()} />
      </DragView>
      <View {...(slide === 0 && belowRow)} style={StyleSheet.absoluteFill}>
        {behind}
      </View>
    </View>
  );
}

// Keyboards and screen readers come to the row first, and then to what lies under it.
const styles = StyleSheet.create({ above: { zIndex: 1 } });
