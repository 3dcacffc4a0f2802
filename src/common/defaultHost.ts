import Constants from 'expo-constants';

/** While developing, the backend runs on the computer that serves the app's code. */
export function defaultHost(): string {
  const host = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';
  return `http://${host}:4000`;
}
