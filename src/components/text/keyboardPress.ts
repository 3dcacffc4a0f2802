import type { GestureResponderEvent, TextProps } from 'react-native';

/** What makes a pressable text reachable by keyboard; phones do it by themselves. */
export function keyboardPress(_onPress: (event: GestureResponderEvent) => void): Partial<TextProps> {
  return {};
}
