/*
 * Makes a view focusable and turns its left and right arrow keys into steps.
 */
import type { KeyboardEvent } from 'react';

export function useArrowKeys(isEnabled: boolean, step: (by: 1 | -1) => void): object {
  if (!isEnabled) return {};
  return {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      // Keys pressed inside a focused child bubble up to here and stay the child's.
      if (event.target !== event.currentTarget) return;
      if (event.key === 'ArrowRight') step(1);
      else if (event.key === 'ArrowLeft') step(-1);
      else return;
      event.preventDefault();
    },
  };
}
