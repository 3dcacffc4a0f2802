import type { StyleProp, TextStyle } from 'react-native';

import { Touchable } from '@/components/Touchable';
import type { IconFamily } from '@/theme/iconFamily';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Look<Glyph extends string> = {
  /** A family of `IconType`. */
  type: IconFamily<Glyph>;
  name: Glyph;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
};

// A glyph says nothing to a screen reader: one that can be pressed needs a name.
type Press =
  | { onPress?: undefined; accessibilityLabel?: string }
  | { onPress: (() => void) | undefined; accessibilityLabel: string };

/** One glyph of an icon font. */
export function IconComponent<Glyph extends string>({
  type: Family,
  size = FONT_SIZE.REGULAR,
  onPress,
  accessibilityLabel,
  ...look
}: Look<Glyph> & Press) {
  const glyph = <Family aria-hidden {...look} size={size} />;
  if (!onPress) return glyph;
  return (
    <Touchable onPress={onPress} accessibilityLabel={accessibilityLabel} reach={Math.max(0, (44 - size) / 2)}>
      {glyph}
    </Touchable>
  );
}
