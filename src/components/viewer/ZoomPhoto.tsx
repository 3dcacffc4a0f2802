/*
 * Shows a photo that can be pinched, moved and tapped larger, and hands swipes on to the viewer's
 * `swipe`. During a gesture `follow` places the photo straight under the fingers, even a little
 * beyond its limits. When the gesture ends, `settle` glides it back within them and tells the
 * viewer whether it is zoomed. Both go through `place`, which keeps the plain numbers and the
 * animated values in step.
 */
import { useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import type { SwipeAway } from '@/components/viewer/useSwipeAway';
import { forAppAlone, rowMovesSideways } from '@/platform/gestureStyles';
import { movesNatively } from '@/platform/motion';
import { Picture } from '@/platform/Picture';
import { type Change, PinchView } from '@/platform/PinchView';

type Props = {
  url: string;
  height: number;
  swipe: SwipeAway;
  /** How far up a swipe closes the viewer. */
  upLimit: number;
  onZoom: (isZoomed: boolean) => void;
  onReady: () => void;
};

/**
 * Less than 1, so a pinch can shrink the photo a little before `settle` brings it back to full
 * size.
 */
const smallest = 0.8;
const largest = 10;
const doubleTapScale = 2.5;
const downLimit = 80;

const between = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

/** A photo that two fingers, or a double tap, make larger. */
export function ZoomPhoto({ url, height, swipe, upLimit, onZoom, onReady }: Props) {
  const { width } = useWindowDimensions();
  const [isZoomed, setZoomed] = useState(false);
  // Made once and kept over all renders; new values would put the photo back to its start.
  const [view] = useState(() => ({
    x: new Animated.Value(0),
    y: new Animated.Value(0),
    scale: new Animated.Value(1),
  }));
  // The goal as plain numbers, since an animated value can't be read directly. During a glide this
  // is already where the photo will come to rest, and the next gesture counts from there.
  const at = useRef({ x: 0, y: 0, scale: 1 });

  const place = (goal: { x: number; y: number; scale: number }, glides = false) => {
    at.current = goal;
    for (const key of ['x', 'y', 'scale'] as const) {
      if (glides)
        Animated.spring(view[key], { toValue: goal[key], bounciness: 0, useNativeDriver: movesNatively }).start();
      else view[key].setValue(goal[key]);
    }
  };
  const follow = ({ dx = 0, dy = 0, scale: by = 1, focus }: Change) => {
    const { x, y, scale: former } = at.current;
    // The change is a factor on the former scale: 2 times 1.5 gives 3. The limited scale is used
    // below too, so a photo at its largest doesn't drift when the fingers spread further.
    const scale = between(former * by, smallest, largest);
    // What lies between the fingers stays there.
    const grow = (from: number, fingers: number) => fingers + ((from - fingers) * scale) / former;
    // Measured from the middle, because the photo is scaled around its middle. In a width of 400,
    // fingers at 300 are 100 to the right. Doubling an unmoved photo gives x = 100 + (0 - 100) * 2
    // = -100, and the point that was at 100 is again at -100 + 200 = 100.
    const fingersX = focus ? focus.x - width / 2 : 0;
    const fingersY = focus ? focus.y - height / 2 : 0;
    place({ x: grow(x, fingersX) + dx, y: grow(y, fingersY) + dy, scale });
  };
  const settle = (wanted: number) => {
    // A shrunken photo returns to 1. There the room is 0 both ways, so it also returns to the
    // middle.
    const scale = Math.max(1, wanted);
    // It can't be moved out of sight.
    const room = { x: (width * (scale - 1)) / 2, y: (height * (scale - 1)) / 2 };
    // At 2.5 times a width of 400 the photo is 600 wider than the view, so it may move 300 to
    // either side.
    const { x, y } = at.current;
    place({ x: between(x, -room.x, room.x), y: between(y, -room.y, room.y), scale }, true);
    // Needed here for the gestures and the next double tap, and in the viewer to hold the carousel
    // still.
    setZoomed(scale > 1);
    onZoom(scale > 1);
  };

  const transform = [{ translateX: view.x }, { translateY: view.y }, { scale: view.scale }];
  return (
    <PinchView
      isZoomed={isZoomed}
      onChange={follow}
      onChanged={() => settle(at.current.scale)}
      onDoubleTap={() => settle(isZoomed ? 1 : doubleTapScale)}
      onSwipe={swipe.follow}
      onSwiped={dy => swipe.release(dy, { down: downLimit, up: upLimit })}
      style={[{ height }, styles.area, isZoomed ? forAppAlone : rowMovesSideways]}
    >
      <Animated.View style={[styles.fill, { transform }]}>
        <Picture
          source={{ uri: url }}
          resizeMode="contain"
          style={styles.fill}
          accessibilityLabel="Photo"
          onLoad={onReady}
          onError={onReady}
        />
      </Animated.View>
    </PinchView>
  );
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
});
