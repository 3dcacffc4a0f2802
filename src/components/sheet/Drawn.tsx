import type { ReactNode } from 'react';

/**
 * Draws what a render function gives. Used as a component, a function written inline would be a new component at every
 * render of its owner: a button in it would lose its press.
 */
export function Drawn({ draw }: { draw: () => ReactNode }) {
  'use no memo';
  return draw();
}
