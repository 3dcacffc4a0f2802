/*
 * Reads the app's state from React Native and passes on its changes, but only those to one of the
 * three states of AppStatus.
 */
import { AppState } from 'react-native';

export type AppStatus = 'active' | 'inactive' | 'background';

export function currentAppState(): string {
  return AppState.currentState;
}

export function listenToAppState(onChange: (state: AppStatus) => void): () => void {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active' || state === 'inactive' || state === 'background') onChange(state);
  });
  return () => subscription.remove();
}
