/*
 * Lets a pressed mouse move the scroll position, then hands the dragged distance to `letGo`, which
 * chooses where the row goes. `grip` lasts from press to release; `isDragging` outlives it until
 * the click that follows.
 */
import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { ScrollView } from 'react-native';

import type { LetGo } from '@/components/carousel/useMouseSwipe';

/** Browsers scroll sideways by touch only: here the mouse can drag the cards as well. */
export function useMouseSwipe(scroll: RefObject<ScrollView | null>, enabled: boolean, letGo: LetGo) {
  const release = useEffectEvent(letGo);

  useEffect(() => {
    const node = scroll.current?.getScrollableNode() as HTMLElement | undefined;
    if (!enabled || !node) return undefined;
    let grip: { x: number; scrolled: number } | null = null;
    let isDragging = false;
    const { scrollSnapType } = node.style;

    const press = (event: PointerEvent) => {
      if (event.pointerType !== 'mouse' || event.button !== 0) return;
      grip = { x: event.clientX, scrolled: node.scrollLeft };
      isDragging = false;
    };
    const move = (event: PointerEvent) => {
      if (!grip) return;
      const distance = event.clientX - grip.x;
      // Below 6 pixels it still counts as a click.
      if (!isDragging && Math.abs(distance) < 6) return;
      isDragging = true;
      // Snapping would pull against the position set on each move.
      node.style.scrollSnapType = 'none';
      node.scrollLeft = grip.scrolled - distance;
    };
    const lift = (event: PointerEvent) => {
      if (grip && isDragging) release(event.clientX - grip.x);
      grip = null;
    };
    // The end of a drag is no press on the card below the pointer.
    const click = (event: MouseEvent) => {
      // Caught in the capture phase, before the card below gets the click.
      if (isDragging) event.stopPropagation();
      isDragging = false;
    };
    // Snapping returns once the scrolling after the release has ended, unless the mouse holds the
    // row again.
    const snapAgain = () => {
      if (!grip) node.style.scrollSnapType = scrollSnapType;
    };

    node.addEventListener('pointerdown', press);
    // On the window, so that a drag goes on outside the row.
    window.addEventListener('pointermove', move);
    window.addEventListener('pointerup', lift);
    node.addEventListener('click', click, true);
    node.addEventListener('scrollend', snapAgain);
    return () => {
      node.removeEventListener('pointerdown', press);
      window.removeEventListener('pointermove', move);
      window.removeEventListener('pointerup', lift);
      node.removeEventListener('click', click, true);
      node.removeEventListener('scrollend', snapAgain);
    };
  }, [enabled]);
}
