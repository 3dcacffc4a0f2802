import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { ForwardArrow } from '@/components/icon/ForwardArrow';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** What the two primary buttons have in common. */
export type ButtonProps = {
  text?: string;
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /** False where the faded button couldn't be read: its colours then say that it is disabled. */
  fades?: boolean;
  buttonRadius?: number;
  bgColor?: string;
  textColor?: string;
  fontSize?: number;
  /** A border in place of the fill; `bgColor` and `textColor` then don't count. */
  hasOutline?: boolean;
  outlineBorderColor?: string;
  outlineTextClr?: string;
  allowBtnShadow?: boolean;
  shadowColor?: string;
  hasRightIcon?: boolean;
  rightIcon?: () => ReactNode;
  /** For screen readers, where `text` alone doesn't say enough. */
  accessibilityLabel?: string;
};

type Props = ButtonProps & {
  width?: ViewStyle['width'];
  rowStyle: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** Drawn behind the row. */
  backdrop?: ReactNode;
  leftIcon?: ReactNode;
};

const drawForwardArrow = () => <ForwardArrow />;

export function ButtonFrame({
  text,
  onPress,
  disabled = false,
  fades = true,
  buttonRadius,
  bgColor,
  textColor = Colors.white,
  fontSize = FONT_SIZE.LARGE,
  hasOutline = false,
  outlineBorderColor = Colors.themeRed,
  outlineTextClr = Colors.themeRed,
  allowBtnShadow,
  shadowColor = Colors.themeRed,
  hasRightIcon = false,
  rightIcon = drawForwardArrow,
  accessibilityLabel = text,
  width = '100%',
  rowStyle,
  labelStyle,
  backdrop,
  leftIcon,
}: Props) {
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={accessibilityLabel}
      style={{ width, borderRadius: buttonRadius }}
    >
      {backdrop}
      <View
        style={[
          styles.row,
          allowBtnShadow && !hasOutline && shadow(shadowColor, disabled ? 1 : 12),
          disabled && fades && styles.disabled,
          hasOutline ? [styles.outlined, { borderColor: outlineBorderColor }] : { backgroundColor: bgColor },
          { borderRadius: buttonRadius },
          rowStyle,
        ]}
      >
        {leftIcon}
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.label, { fontSize, color: hasOutline ? outlineTextClr : textColor }, labelStyle]}
        >
          {text}
        </Text>
        {hasRightIcon && rightIcon()}
      </View>
    </Touchable>
  );
}

// In one piece: react-native-web makes a shadow of its own out of every style that names a part of one.
const shadow = (shadowColor: string, drop: number) => ({
  shadowColor,
  shadowOffset: { width: 0, height: drop },
  shadowOpacity: 0.58,
  shadowRadius: 16,
  elevation: 5,
});

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
  },
  disabled: { opacity: 0.3 },
  outlined: { backgroundColor: Colors.transparent, borderWidth: 1 },
  label: { fontFamily: FONT_TYPE.SEMI_BOLD, textAlign: 'center', flexShrink: 1 },
});
