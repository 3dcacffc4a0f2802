/*
 * Tells pinches, moves, swipes and double taps apart within one browser drag. The drag reports
 * totals since its start, so the previous ones are kept in `last` to work out each step.
 */
import { useRef } from 'react';
import { type NativeTouchEvent, View } from 'react-native';

import { useBrowserDrag } from '@/platform/browserDrag';
import type { PinchViewProps } from '@/platform/PinchView';

const untouched = { dx: 0, dy: 0, spread: 0, isPinch: false };

export function PinchView({ isZoomed, onChange, onChanged, onDoubleTap, onSwipe, onSwiped, ...view }: PinchViewProps) {
  const last = useRef(untouched);
  const lastTap = useRef(0);

  const gestures = useBrowserDrag({
    startsAtOnce: true,
    starts: () => true,
    onStart: () => {
      last.current = untouched;
    },
    onMove: ({ dx, dy, touches }) => {
      const { spread: former, isPinch, ...from } = last.current;
      const spread = touches.length > 1 ? distance(touches) : 0;
      // Once a pinch, the drag stays one until the next start, so a finger left behind neither
      // moves nor swipes the view.
      last.current = { dx, dy, spread, isPinch: isPinch || spread > 0 };
      // A spread going from 100 to 120 gives a scale of 1.2; the first one has nothing to compare
      // with and gives 1.
      if (spread) onChange({ scale: former ? spread / former : 1 });
      else if (isPinch) return;
      else if (isZoomed) onChange({ dx: dx - from.dx, dy: dy - from.dy });
      else if (Math.abs(dy) > Math.abs(dx)) onSwipe(dy);
    },
    onEnd: ({ dx, dy }) => {
      const isTap = Math.abs(dx) < 8 && Math.abs(dy) < 8;
      if (last.current.isPinch) {
        onChanged();
      } else if (isTap) {
        const isSecond = Date.now() - lastTap.current < 250;
        // Set back to 0 after a double tap, so a quick third tap counts as a first one.
        lastTap.current = isSecond ? 0 : Date.now();
        if (isSecond) onDoubleTap();
      } else if (isZoomed) {
        onChanged();
      } else {
        onSwiped(Math.abs(dy) > Math.abs(dx) ? dy : 0);
      }
    },
  });
  return <View {...view} {...gestures} />;
}

function distance([first, second]: readonly NativeTouchEvent[]) {
  return Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY);
}
