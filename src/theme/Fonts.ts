/** The names of the font files, see scripts/fonts.mjs. */
export const FONT_TYPE = {
  DOMINE_BOLD: 'Domine-Bold',
  XX_BOLD: 'Inter-Black',
  X_BOLD: 'Inter-ExtraBold',
  BOLD: 'Inter-Bold',
  SEMI_BOLD: 'Inter-SemiBold',
  MEDIUM: 'Inter-Medium',
  REGULAR: 'Inter-Regular',
  LIGHT: 'Inter-Light',
  X_LIGHT: 'Inter-ExtraLight',
  THIN: 'Inter-Thin',
  ITALIC: 'Inter-Italic',
} as const;

/**
 * The union of the values, such as 'Inter-Bold', not of the keys. A Record over it must name every
 * font.
 */
export type FontFamily = (typeof FONT_TYPE)[keyof typeof FONT_TYPE];
