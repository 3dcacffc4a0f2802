import type { ReactNode } from 'react';

import { readBrowserPhone } from '@/platform/browserPhone';

const TOUCH_PAUSE_MS = 350;

let shield: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

function makeShield() {
  const element = document.createElement('div');
  element.id = 'touch-pause';
  element.style.cssText = 'position: fixed; inset: 0; z-index: 2147483647';
  // The field in which the parent writes keeps its keyboard.
  element.onmousedown = event => event.preventDefault();
  // Otherwise the click that follows a touch may come when the shield has gone.
  element.addEventListener('touchstart', event => event.preventDefault(), { passive: false });
  return element;
}

export function pauseTouches(): void {
  if (readBrowserPhone().thumb === 'calm') return;
  shield ??= makeShield();
  // An open dialog keeps all else out of reach, a shield beside it included.
  (document.querySelector('dialog[open]') ?? document.body).append(shield);
  clearTimeout(timer);
  // Counted from what the parent sees: on a busy phone that comes later than what the script has drawn.
  requestAnimationFrame(() => {
    clearTimeout(timer);
    timer = setTimeout(() => shield?.remove(), TOUCH_PAUSE_MS);
  });
}

export const areTouchesPaused = (): boolean => shield?.isConnected === true;

export function TouchShield({ children }: { children: ReactNode }) {
  return children;
}
