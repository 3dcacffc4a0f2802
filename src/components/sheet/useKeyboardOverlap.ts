import { type RefObject, useEffect, useState } from 'react';
import { Dimensions, Keyboard, LayoutAnimation, type ScrollView, TextInput } from 'react-native';

import { isIos } from '@/platform/system';

type Scroller = { view: ScrollView | null; offset: number };

/**
 * How much of the window's lower end the on-screen keyboard covers. The focused field is scrolled to where it can
 * be seen once its scroll view has made room.
 */
export function useKeyboardOverlap(scroller: RefObject<Scroller>): number {
  const [overlap, setOverlap] = useState(0);

  useEffect(() => {
    const moved = Keyboard.addListener(isIos ? 'keyboardWillShow' : 'keyboardDidShow', event => {
      if (isIos) LayoutAnimation.configureNext({ duration: event.duration || 1, update: { type: 'keyboard' } });
      setOverlap(Math.max(0, Dimensions.get('window').height - event.endCoordinates.screenY));
      requestAnimationFrame(() => revealFocusedField(scroller.current));
    });
    const hidden = Keyboard.addListener(isIos ? 'keyboardWillHide' : 'keyboardDidHide', () => setOverlap(0));
    return () => {
      moved.remove();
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
