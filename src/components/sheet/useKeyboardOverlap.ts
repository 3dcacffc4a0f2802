import { type RefObject, useEffect, useState } from 'react';
import { Keyboard, LayoutAnimation, type ScrollView, TextInput } from 'react-native';

import { isIos } from '@/platform/system';

type Scroller = { view: ScrollView | null; offset: number };

/**
 * How much of a scroll view the on-screen keyboard covers. The focused field is scrolled to where it can be seen once
 * room has been made.
 */
export function useKeyboardOverlap(scroller: RefObject<Scroller>): number {
  const [overlap, setOverlap] = useState(0);

  useEffect(() => {
    const shown = Keyboard.addListener(isIos ? 'keyboardWillShow' : 'keyboardDidShow', event => {
      // Measured, since on some phones the system has made room already.
      scroller.current.view?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) => {
        if (isIos) LayoutAnimation.configureNext({ duration: event.duration || 1, update: { type: 'keyboard' } });
        setOverlap(former => Math.max(0, top + height + former - event.endCoordinates.screenY));
        requestAnimationFrame(() => revealFocusedField(scroller.current));
      });
    });
    const hidden = Keyboard.addListener(isIos ? 'keyboardWillHide' : 'keyboardDidHide', () => setOverlap(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  return overlap;
}

function revealFocusedField({ view, offset }: Scroller) {
  TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, fieldTop, _width, fieldHeight) => {
    view?.getNativeScrollRef()?.measureInWindow((_left, top, _across, height) => {
      const hidden = fieldTop + fieldHeight + 16 - (top + height);
      if (hidden > 0) view.scrollTo({ y: offset + hidden, animated: true });
    });
  });
}
