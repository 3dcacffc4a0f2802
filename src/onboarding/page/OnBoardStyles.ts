/*
 * Text styles shared by the steps, built from two common bases so that headings and body texts
 * keep one size each. Each entry spreads a base and adds its own colour and, where needed,
 * alignment and weight. Sizes are worked out once, when the module loads.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { fontPixel } from '@/theme/normalize';
import { FONT_PIXEL_SIZE } from '@/theme/StyleMetrics';

/**
 * Holds no colour, so the green and the white variant can differ in that alone.
 */
const heading = { fontSize: fontPixel(26), lineHeight: fontPixel(34), fontFamily: FONT_TYPE.SEMI_BOLD };
/**
 * Has no font family: each style that spreads it must name one.
 */
const large = { fontSize: FONT_PIXEL_SIZE.LARGE, lineHeight: fontPixel(24) };

/** White texts stand on the green pages, dark ones (`Primary`, and the last) on the white pages. */
export const OnBoardStyles = StyleSheet.create({
  onBoard26SemiBoldTc: { ...heading, color: Colors.white, textAlign: 'center' },
  onBoard26SemiBoldPrimaryTc: { ...heading, color: Colors.textPrimary, textAlign: 'center' },
  onBoardLargeReg: {
    ...large,
    fontFamily: FONT_TYPE.REGULAR,
    color: Colors.semiTransparentWhite1,
    textAlign: 'center',
  },
  onBoardLargeRegPrimary: {
    ...large,
    fontFamily: FONT_TYPE.REGULAR,
    color: Colors.textPrimary,
    textAlign: 'center',
  },
  onBoardRegReg: {
    fontSize: FONT_PIXEL_SIZE.REGULAR,
    lineHeight: fontPixel(20),
    fontFamily: FONT_TYPE.REGULAR,
    color: Colors.white,
  },
  onBoardLargeMed: { ...large, fontFamily: FONT_TYPE.MEDIUM, color: Colors.white, textAlign: 'center' },
  onBoardLargeSemiBold: { ...large, fontFamily: FONT_TYPE.SEMI_BOLD, color: Colors.textPrimary },
});
