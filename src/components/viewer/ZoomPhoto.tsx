import { useRef, useState } from 'react';
import { Animated, type NativeTouchEvent, StyleSheet, View, type ViewStyle } from 'react-native';

import { useDrag } from '@/components/useDrag';
import type { SwipeAway } from '@/components/viewer/useSwipeAway';
import { Picture } from '@/platform/Picture';
import { isWeb } from '@/platform/system';

type Props = {
  url: string;
  height: number;
  swipe: SwipeAway;
  /** How far up a swipe closes the viewer. */
  upLimit: number;
  onZoom: (isZoomed: boolean) => void;
  onReady: () => void;
};

const smallest = 0.8;
const largest = 10;
const doubleTap = { within: 250, scale: 2.5 };
const downLimit = 80;

/** A photo that two fingers, or a double tap, make larger. */
export function ZoomPhoto({ url, height, swipe, upLimit, onZoom, onReady }: Props) {
  const [isZoomed, setZoomed] = useState(false);
  const [view] = useState(() => ({
    x: new Animated.Value(0),
    y: new Animated.Value(0),
    scale: new Animated.Value(1),
  }));
  const at = useRef({ x: 0, y: 0, scale: 1 });
  const start = useRef({ x: 0, y: 0, scale: 1, spread: 0 });
  const lastTap = useRef(0);

  const place = (goal: { x: number; y: number; scale: number }, glides = false) => {
    at.current = goal;
    for (const key of ['x', 'y', 'scale'] as const) {
      if (glides) Animated.spring(view[key], { toValue: goal[key], bounciness: 0, useNativeDriver: !isWeb }).start();
      else view[key].setValue(goal[key]);
    }
  };
  const settle = (scale: number) => {
    place(scale > 1 ? { ...at.current, scale } : { x: 0, y: 0, scale: 1 }, true);
    setZoomed(scale > 1);
    onZoom(scale > 1);
  };

  const gestures = useDrag({
    startsAtOnce: true,
    starts: () => true,
    holdsScrolling: isZoomed,
    onStart: () => {
      start.current = { ...at.current, spread: 0 };
    },
    onMove: ({ dx, dy, touches }) => {
      const isUpOrDown = Math.abs(dy) > Math.abs(dx);
      if (touches.length > 1) {
        const spread = distance(touches);
        start.current.spread ||= spread;
        const scale = (start.current.scale * spread) / start.current.spread;
        place({ ...at.current, scale: Math.min(largest, Math.max(smallest, scale)) });
      } else if (isZoomed) {
        place({ ...at.current, x: start.current.x + dx, y: start.current.y + dy });
      } else if (isUpOrDown && !start.current.spread) {
        swipe.follow(dy);
      }
    },
    onEnd: ({ dx, dy }) => {
      const isTap = Math.abs(dx) < 8 && Math.abs(dy) < 8;
      if (start.current.spread) {
        settle(at.current.scale);
      } else if (isTap) {
        const isSecond = Date.now() - lastTap.current < doubleTap.within;
        lastTap.current = isSecond ? 0 : Date.now();
        if (isSecond) settle(isZoomed ? 1 : doubleTap.scale);
      } else if (!isZoomed) {
        swipe.release(Math.abs(dy) > Math.abs(dx) ? dy : 0, { down: downLimit, up: upLimit });
      }
    },
    onCancel: swipe.stay,
  });

  const transform = [{ translateX: view.x }, { translateY: view.y }, { scale: view.scale }];
  return (
    <View style={[{ height }, styles.area, isZoomed ? noBrowserGestures : sidewaysOnly]} {...gestures}>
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
    </View>
  );
}

function distance([first, second]: readonly NativeTouchEvent[]) {
  return Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY);
}

const noBrowserGestures = { touchAction: 'none' } as unknown as ViewStyle;
const sidewaysOnly = { touchAction: 'pan-x' } as unknown as ViewStyle;

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
});
