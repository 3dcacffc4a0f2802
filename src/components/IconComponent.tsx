/*
 * Draws a glyph and, where there is an `onPress`, puts it into a Touchable whose reach is worked
 * out from the size of the glyph.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { fingerReach, type NamedPress, Touchable } from '@/components/Touchable';
import type { IconFamily } from '@/theme/iconFamily';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Look<Glyph extends string> = {
  /** A family of `IconType`. */
  type: IconFamily<Glyph>;
  /**
   * Shares `Glyph` with `type`, which ties the name to the chosen family.
   */
  name: Glyph;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
};

/** One glyph of an icon font. */
export function IconComponent<Glyph extends string>({
  type: Family,
  size = FONT_SIZE.REGULAR,
  onPress,
  accessibilityLabel,
  ...look
}: Look<Glyph> & NamedPress) {
  // Hidden from screen readers; the name belongs to the Touchable.
  const glyph = <Family aria-hidden {...look} size={size} />;
  if (!onPress) return glyph;
  return (
    <Touchable onPress={onPress} accessibilityLabel={accessibilityLabel} reach={fingerReach(size)}>
      {glyph}
    </Touchable>
  );
}
