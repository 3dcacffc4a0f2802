import { listenToAppState } from '@/platform/appState';

/** Tells when the connection may be back: here, whenever the parent returns to the app. */
export const listenToConnection = (onBack: () => void): (() => void) =>
  listenToAppState(state => {
    if (state === 'active') onBack();
  });
