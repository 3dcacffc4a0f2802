/*
 * Draws one glyph as a picture where `drawnGlyph` has one for its name, and otherwise through the
 * icon family's own component. Only a given `onPress` wraps the result in a Touchable.
 */
import type { ImageStyle, StyleProp, TextStyle } from 'react-native';

import { drawnGlyph } from '@/assets/drawnGlyph';
import { fingerReach, type NamedPress, Touchable } from '@/components/button/Touchable';
import { Picture } from '@/platform/Picture';
import type { IconFamily } from '@/theme/iconFamily';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Look<Glyph extends string> = {
  /** A family of `IconType`. */
  type: IconFamily<Glyph>;
  name: Glyph;
  /**
   * Sets both sides of a drawn picture too, and how far around the glyph a tap counts.
   */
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
  const drawn = drawnGlyph(look.name);
  const glyph = drawn ? (
    <Picture source={drawn} tintColor={look.color} style={[{ width: size, height: size }, look.style as ImageStyle]} />
  ) : (
    <Family aria-hidden {...look} size={size} />
  );
  // The label goes to the Touchable alone, so it has no effect here.
  if (!onPress) return glyph;
  return (
    <Touchable onPress={onPress} accessibilityLabel={accessibilityLabel} reach={fingerReach(size)}>
      {glyph}
    </Touchable>
  );
}
