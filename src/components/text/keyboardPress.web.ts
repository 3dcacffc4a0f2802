import type { KeyboardEvent } from 'react';

/** What makes a pressable text reachable by keyboard: react-native-web gives it the mouse only. */
export function keyboardPress(onPress: (event: KeyboardEvent) => void) {
  return {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key === 'Enter') onPress(event);
    },
  };
}
