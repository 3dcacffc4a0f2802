import { Animated } from 'react-native';

import { useBrowserDrag } from '@/platform/browserDrag';
import type { Drag, DragViewProps } from '@/platform/DragView';

/** Keyboards come to the row first, and then to what lies under it. */
export const belowRow = {};

const ways: Record<DragViewProps['way'], (drag: Drag) => boolean> = {
  sideways: ({ dx, dy }) => Math.abs(dx) > 6 && Math.abs(dx) > Math.abs(dy),
  upAndDown: ({ dx, dy }) => Math.abs(dy) > 6 && Math.abs(dy) > 2 * Math.abs(dx),
  up: ({ dx, dy }) => -dy > 6 && -dy > 2 * Math.abs(dx),
  down: ({ dx, dy }) => dy > 6 && dy > 2 * Math.abs(dx),
};

export function DragView({ way, enabled = true, onStart, onMove, onEnd, ...view }: DragViewProps) {
  // Its handlers are new whenever it is drawn.
  'use no memo';
  const drag = useBrowserDrag({
    starts: drag => enabled && ways[way](drag),
    captures: way === 'up' || way === 'down',
    onStart,
    onMove,
    onEnd,
  });
  return <Animated.View {...view} {...drag} />;
}
