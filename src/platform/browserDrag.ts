import { useRef } from 'react';
import type { GestureResponderEvent, NativeTouchEvent, ViewProps } from 'react-native';

import type { Drag } from '@/platform/DragView';

/** Counted from where the finger touched down. */
type BrowserDrag = Drag & { touches: readonly NativeTouchEvent[] };

type Options = {
  /** Asked at every move until it says yes. */
  starts: (drag: Drag) => boolean;
  /** Takes the drag even from controls within the view. */
  captures?: boolean;
  /** Takes it at the first touch, for taps. */
  startsAtOnce?: boolean;
  onStart?: () => void;
  onMove?: (drag: BrowserDrag) => void;
  onEnd?: (drag: Drag) => void;
};

/** Props for a view that follows a drag of the finger or the mouse in a browser. */
export function useBrowserDrag(options: Options): ViewProps {
  const first = useRef({ x: 0, y: 0 });
  const last = useRef({ x: 0, y: 0, time: 0 });
  const speed = useRef({ vx: 0, vy: 0 });

  const read = ({ nativeEvent }: GestureResponderEvent): BrowserDrag => {
    const { pageX: x, pageY: y, timestamp: time, touches } = nativeEvent;
    const passed = time - last.current.time;
    if (passed > 0) {
      speed.current = { vx: (x - last.current.x) / passed, vy: (y - last.current.y) / passed };
      last.current = { x, y, time };
    }
    return { dx: x - first.current.x, dy: y - first.current.y, ...speed.current, touches };
  };
  const touchDown = ({ nativeEvent }: GestureResponderEvent) => {
    if (nativeEvent.touches.length > 1) return false;
    const { pageX: x, pageY: y, timestamp: time } = nativeEvent;
    first.current = { x, y };
    last.current = { x, y, time };
    speed.current = { vx: 0, vy: 0 };
    return false;
  };
  const isStart = (event: GestureResponderEvent) => options.starts(read(event));

  return {
    onStartShouldSetResponderCapture: touchDown,
    onStartShouldSetResponder: () => options.startsAtOnce === true,
    onMoveShouldSetResponderCapture: options.captures ? isStart : undefined,
    onMoveShouldSetResponder: options.captures ? undefined : isStart,
    onResponderGrant: options.onStart,
    onResponderTerminationRequest: () => false,
    onResponderMove: event => options.onMove?.(read(event)),
    onResponderRelease: event => options.onEnd?.(read(event)),
    onResponderTerminate: () => options.onEnd?.({ dx: 0, dy: 0, vx: 0, vy: 0 }),
  };
}
