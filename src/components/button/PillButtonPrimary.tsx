/*
 * Maps its own props onto `ButtonFrame`, which does the drawing and the pressing. Padding goes to
 * the row, while font and letter spacing go to the label.
 */
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import { ButtonFrame, type ButtonProps } from '@/components/button/ButtonFrame';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE, type FontFamily } from '@/theme/Fonts';

type Props = ButtonProps & {
  padVertical?: number;
  paddingHorizontal?: number;
  btnWidth?: ViewStyle['width'];
  fontFamily?: FontFamily;
  letterSpacing?: number;
  hasLeftIcon?: boolean;
  leftIcon?: () => ReactNode;
};

/** The pill-shaped main button of the welcome, onboarding and newer screens. */
export function PillButtonPrimary({
  bgColor = Colors.dangerBg,
  buttonRadius = 30,
  padVertical = 17,
  paddingHorizontal = 16,
  btnWidth = '100%',
  fontFamily = FONT_TYPE.SEMI_BOLD,
  letterSpacing = 0,
  hasLeftIcon = false,
  leftIcon,
  ...rest
}: Props) {
  // `disabled` stays in `rest`, so the frame gets it as well: the button turns gray and, unless
  // `fades` is false, also faint. With an outline the frame ignores the fill, gray included.
  return (
    <ButtonFrame
      {...rest}
      buttonRadius={buttonRadius}
      bgColor={rest.disabled ? Colors.labelGray : bgColor}
      width={btnWidth}
      rowStyle={{ paddingVertical: padVertical, paddingHorizontal }}
      labelStyle={{ fontFamily, letterSpacing }}
      leftIcon={hasLeftIcon && leftIcon?.()}
    />
  );
}
