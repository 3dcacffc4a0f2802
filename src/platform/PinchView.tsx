import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

/** What the fingers have changed since the last time. */
export type Change = {
  dx?: number;
  dy?: number;
  scale?: number;
  /** Between the fingers; when it is missing, the middle of the view. */
  focus?: { x: number; y: number };
};

export type PinchViewProps = ComponentProps<typeof View> & {
  /** One finger then moves what is shown; otherwise it swipes it up or down. */
  isZoomed: boolean;
  onChange: (change: Change) => void;
  /** A finger has let go. */
  onChanged: () => void;
  onDoubleTap: () => void;
  onSwipe: (dy: number) => void;
  /** Gets 0 for a swipe that the system has taken over. */
  onSwiped: (dy: number) => void;
};

/** A view for something that two fingers make larger and smaller. */
export function PinchView({ isZoomed, onChange, onChanged, onDoubleTap, onSwipe, onSwiped, ...view }: PinchViewProps) {
  // Two fingers are taken at their first move: a pinch is only known as one when the carousel around has begun to scroll.
  const move = Gesture.Pan()
    .minPointers(isZoomed ? 1 : 2)
    .minDistance(isZoomed ? 6 : 0)
    .averageTouches(true)
    .onChange(({ changeX: dx, changeY: dy }) => onChange({ dx, dy }))
    .onEnd(() => onChanged());
  const pinch = Gesture.Pinch()
    .onChange(({ scaleChange: scale, focalX: x, focalY: y }) => {
      // Goes on without a change while the last finger still lies there.
      if (scale !== 1) onChange({ scale, focus: { x, y } });
    })
    .onEnd(() => onChanged());
  const swipe = Gesture.Pan()
    .enabled(!isZoomed)
    .maxPointers(1)
    .activeOffsetY([-6, 6])
    .failOffsetX([-14, 14])
    .onUpdate(({ translationY }) => onSwipe(translationY))
    .onEnd(({ translationY }, isDone) => onSwiped(isDone ? translationY : 0));
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDelay(250)
    .onEnd(() => onDoubleTap());

  return (
    <GestureDetector gesture={Gesture.Race(Gesture.Simultaneous(move, pinch), swipe, doubleTap)}>
      <View {...view} />
    </GestureDetector>
  );
}
