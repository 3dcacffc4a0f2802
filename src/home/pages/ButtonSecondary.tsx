/*
 * Dresses the shared ButtonFrame with its own default colours, padding, radius and width, and
 * passes the remaining props through.
 */
import type { ViewStyle } from 'react-native';

import { ButtonFrame, type ButtonProps } from '@/components/button/ButtonFrame';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE, type FontFamily } from '@/theme/Fonts';

/**
 * The right icon is taken out of the props, so the type checker refuses it here.
 */
type Props = Omit<ButtonProps, 'hasRightIcon' | 'rightIcon'> & {
  fontFamily?: FontFamily;
  paddingVertical?: number;
  width?: ViewStyle['width'];
};

/** A button for one line of text. */
export function ButtonSecondary({
  bgColor = Colors.dangerBg,
  outlineBorderColor = Colors.outlineborder,
  outlineTextClr = Colors.white,
  fontFamily = FONT_TYPE.SEMI_BOLD,
  paddingVertical = 14,
  buttonRadius = 8,
  width = '60%',
  ...rest
}: Props) {
  // rest is spread first, so the values set below it win over anything of the same name inside it.
  return (
    <ButtonFrame
      {...rest}
      bgColor={bgColor}
      outlineBorderColor={outlineBorderColor}
      outlineTextClr={outlineTextClr}
      buttonRadius={buttonRadius}
      width={width}
      rowStyle={{ paddingVertical, paddingHorizontal: 28 }}
      labelStyle={{ fontFamily }}
    />
  );
}
