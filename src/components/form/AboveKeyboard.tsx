import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, type ViewStyle } from 'react-native';

import { isIos } from '@/platform/system';

type Props = { style: StyleProp<ViewStyle>; children: ReactNode };

/** A page below a header that ends above the keyboard. Its scroll view needs `automaticallyAdjustKeyboardInsets`. */
export function AboveKeyboard(props: Props) {
  const headerHeight = useHeaderHeight();
  // iOS moves the scroll view's content by itself, and brings the focused field into view with it.
  return <KeyboardAvoidingView {...props} behavior="padding" enabled={!isIos} keyboardVerticalOffset={headerHeight} />;
}
