/*
 * Measures how many pixels at the bottom of the page are covered, and brings the focused element
 * into view when that number changes to anything but zero.
 */
import { useEffect, useState } from 'react';

/** In a browser the keyboard shrinks the visible part of the page, not the page itself. */
export function useKeyboardOverlap(_scroller: unknown): number {
  const [overlap, setOverlap] = useState(0);

  useEffect(() => {
    const visible = window.visualViewport;
    if (!visible) return undefined;
    const measure = () => {
      // Zooming in shrinks the visible part as well, and must not count as a keyboard.
      const isZoomed = visible.scale > 1.01;
      // A page 800 tall with 500 visible and an offset of 0 has 300 covered.
      const covered = window.innerHeight - visible.height - visible.offsetTop;
      setOverlap(isZoomed ? 0 : Math.max(0, Math.round(covered)));
    };
    measure();
    visible.addEventListener('resize', measure);
    visible.addEventListener('scroll', measure);
    return () => {
      visible.removeEventListener('resize', measure);
      visible.removeEventListener('scroll', measure);
    };
  }, []);

  useEffect(() => {
    if (overlap) document.activeElement?.scrollIntoView({ block: 'center' });
  }, [overlap]);

  return overlap;
}
