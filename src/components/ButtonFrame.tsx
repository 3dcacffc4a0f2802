/*
 * Draws the common body of a button: a Touchable with an optional backdrop, and over it a row of
 * left icon, one line of text and right icon. The look is built from layered styles in which a
 * later one wins: shadow, disabled, outline or fill, radius, and last the `rowStyle` of the
 * caller. Changing that order changes the result, since an outline relies on coming after the
 * shadow to switch it off.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

import { ForwardArrow } from '@/components/ForwardArrow';
import { Touchable } from '@/components/Touchable';

/** What the two primary buttons have in common. */
export type ButtonProps = {
  text?: string;
  onPress?: (event: GestureResponderEvent) => void;
  /**
   * Fades the row to 0.3 and pulls its shadow in; the backdrop lies outside the row and isn't
   * faded by that style.
   */
  disabled?: boolean;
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
  /**
   * Decides alone whether the right icon is drawn: a `rightIcon` without it has no effect.
   */
  hasRightIcon?: boolean;
  rightIcon?: () => ReactNode;
  /** For screen readers, where `text` alone doesn't say enough. */
  accessibilityLabel?: string;
};

type Props = ButtonProps & {
  /**
   * Goes to the Touchable; the row inside fills it, unless `rowStyle` says otherwise.
   */
  width?: ViewStyle['width'];
  rowStyle: StyleProp<ViewStyle>;
  /**
   * Comes last on the text, so it can replace `fontSize` and the colour.
   */
  labelStyle?: StyleProp<TextStyle>;
  /** Drawn behind the row. */
  backdrop?: ReactNode;
  leftIcon?: ReactNode;
};

/**
 * `text` has to stay ahead of `accessibilityLabel` in the list, because the default of the label
 * reads it.
 */
export function ButtonFrame({
  text,
  onPress,
  disabled = false,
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
  rightIcon = () => <ForwardArrow />,
  accessibilityLabel = text,
  width = '100%',
  rowStyle,
  labelStyle,
  backdrop,
  leftIcon,
}: Props) {
  return (
    <Touchable onPress={onPress} disabled={disabled} accessibilityLabel={accessibilityLabel} style={{ width }}>
      {backdrop}
      <View
        style={[
          styles.row,
          allowBtnShadow && [styles.shadow, { shadowColor }],
          disabled && styles.disabled,
          hasOutline
            ? [styles.outlined, { borderColor: outlineBorderColor }]
            : { backgroundColor: bgColor },
          { borderRadius: buttonRadius },
          rowStyle,
        ]}
      >
        {leftIcon}
        <Text
          numberOfLines={1}
          style={[styles.label, { fontSize, color: hasOutline ? outlineTextClr : textColor }, labelStyle]}
        >
          {text}
        </Text>
        {hasRightIcon && rightIcon()}
      </View>
    </Touchable>
  );
}

/**
 * The label may shrink, so a long text is cut to its one line instead of pushing the icons out of
 * the row.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
  shadow: { shadowOffset: { width: 0, height: 12 }, shadowOpacity: 0.58, shadowRadius: 16, elevation: 5 },
  disabled: { opacity: 0.3, shadowOffset: { width: 0, height: 1 } },
  outlined: { backgroundColor: Colors.transparent, borderWidth: 1, shadowOpacity: 0, elevation: 0 },
  label: { fontFamily: FONT_TYPE.SEMI_BOLD, textAlign: 'center', flexShrink: 1 },
});
