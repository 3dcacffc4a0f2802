import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextLayoutEvent,
  type TextStyle,
} from 'react-native';

import { keyboardPress } from '@/components/text/keyboardPress';
import { FittingText } from '@/platform/FittingText';
import { hideFromRecording } from '@/platform/hideFromRecording';
import { isIos } from '@/platform/system';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE, type FontFamily } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  children?: ReactNode;
  type?: FontFamily;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  /** The greatest number of lines; longer text ends with an ellipsis. */
  lines?: number;
  /** Gets smaller rather than longer than its lines: on a small screen, or where the phone's text is large. */
  fits?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  onTextLayout?: (event: TextLayoutEvent) => void;
  /** Hides the text in session recordings: names, ages, results. */
  isSensitive?: boolean;
  accessibilityRole?: 'header' | 'link' | 'button' | 'text';
  accessibilityLabel?: string;
};

export function DefaultText({
  children,
  type = FONT_TYPE.SEMI_BOLD,
  size = FONT_SIZE.REGULAR,
  color = Colors.textPrimary,
  style,
  lines,
  fits,
  onPress,
  onTextLayout,
  isSensitive = false,
  accessibilityRole = onPress ? 'link' : undefined,
  accessibilityLabel,
}: Props) {
  const Words = fits ? FittingText : Text;

  return (
    <Words
      ref={isSensitive ? hideFromRecording : undefined}
      style={[{ fontFamily: type, fontSize: size, color }, isIos && type === FONT_TYPE.ITALIC && styles.italic, style]}
      numberOfLines={lines}
      adjustsFontSizeToFit={fits}
      onTextLayout={onTextLayout}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel}
      {...(onPress && { onPress, ...keyboardPress(onPress) })}
    >
      {children}
    </Words>
  );
}

// iOS would take an upright face of the same family. Android looks for an italic file of its own when it is asked for one.
const styles = StyleSheet.create({ italic: { fontStyle: 'italic' } });
