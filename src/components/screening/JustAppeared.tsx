import { useTouchPause } from '@/platform/useTouchPause';

/** Stands with a question whose answers appear where the last one was given. */
export function JustAppeared() {
  useTouchPause();
  return null;
}
