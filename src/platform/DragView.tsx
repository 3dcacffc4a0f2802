import type { ComponentProps } from 'react';
import { Animated } from 'react-native';
import { Gesture, GestureDetector, type PanGesture } from 'react-native-gesture-handler';

/** The way of the finger, and its speed in points a millisecond. */
export type Drag = { dx: number; dy: number; vx: number; vy: number };

export type DragViewProps = ComponentProps<typeof Animated.View> & {
  /** The other ways are left to the lists around the view and within it. */
  way: 'sideways' | 'upAndDown' | 'up' | 'down';
  enabled?: boolean;
  onStart?: () => void;
  onMove?: (drag: Drag) => void;
  /** A drag that the system takes over ends where it began. */
  onEnd?: (drag: Drag) => void;
};

/** For what lies under a row: a phone's screen reader would press the row instead, which has actions for it. */
export const belowRow = { 'aria-hidden': true };

/** Just before the system's own lists begin to scroll: after 8 points on Android, after 10 on iOS. */
const near = 7;
/** A quick finger has gone far by the time it is first seen, and never quite straight. */
const aside = 14;

const ways: Record<DragViewProps['way'], (pan: PanGesture) => PanGesture> = {
  sideways: pan => pan.activeOffsetX([-near, near]).failOffsetY([-aside, aside]),
  upAndDown: pan => pan.activeOffsetY([-near, near]).failOffsetX([-aside, aside]),
  up: pan => pan.activeOffsetY(-near).failOffsetY(near).failOffsetX([-aside, aside]),
  down: pan => pan.activeOffsetY(near).failOffsetY(-near).failOffsetX([-aside, aside]),
};

/** A view that can be dragged. */
export function DragView({ way, enabled = true, onStart, onMove, onEnd, ...view }: DragViewProps) {
  const gesture = ways[way](Gesture.Pan())
    .enabled(enabled)
    .maxPointers(1)
    .onStart(() => onStart?.())
    .onUpdate(event => onMove?.(readDrag(event)))
    .onEnd((event, isDone) => onEnd?.(isDone ? readDrag(event) : { dx: 0, dy: 0, vx: 0, vy: 0 }));

  return (
    <GestureDetector gesture={gesture}>
      <Animated.View {...view} />
    </GestureDetector>
  );
}

type PanEvent = Record<'translationX' | 'translationY' | 'velocityX' | 'velocityY', number>;

const readDrag = ({ translationX, translationY, velocityX, velocityY }: PanEvent): Drag => ({
  dx: translationX,
  dy: translationY,
  vx: velocityX / 1000,
  vy: velocityY / 1000,
});
