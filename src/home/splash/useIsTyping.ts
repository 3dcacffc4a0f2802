/*
 * Tells whether the keyboard is open on Android, by its show and hide events; elsewhere it stays
 * false, as no listener is added.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { isAndroid } from '@/platform/system';

/** On Android the keyboard leaves room for the answer alone. */
export function useIsTyping(): boolean {
  const [isTyping, setTyping] = useState(false);
  useEffect(() => {
    if (!isAndroid) return undefined;
    const shown = Keyboard.addListener('keyboardDidShow', () => setTyping(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setTyping(false));
    // Without this the listeners would outlive the component.
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isTyping;
}
