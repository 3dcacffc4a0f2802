/*
 * Derives the app's state from the page's visibility and from isAway, which makes even a visible
 * page count as in the background. All listeners share one document listener, added with the first
 * and removed with the last.
 */
import type { AppStatus } from '@/platform/appState';

const listeners = new Set<(state: AppStatus) => void>();
let isAway = false;

export function currentAppState(): AppStatus {
  return isAway || document.hidden ? 'background' : 'active';
}

function tellListeners() {
  // Goes through a copy, so a listener that adds or removes one meanwhile doesn't change this
  // round.
  [...listeners].forEach(listener => listener(currentAppState()));
}

export function listenToAppState(onChange: (state: AppStatus) => void): () => void {
  if (!listeners.size) document.addEventListener('visibilitychange', tellListeners);
  listeners.add(onChange);
  return () => {
    listeners.delete(onChange);
    if (!listeners.size) document.removeEventListener('visibilitychange', tellListeners);
  };
}

/** For what on a phone would be another app in front of this one. */
export function setAway(away: boolean): void {
  if (isAway === away) return;
  isAway = away;
  tellListeners();
}
