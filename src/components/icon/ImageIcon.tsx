import type { ComponentProps } from 'react';

import { fingerReach, type NamedPress, Touchable } from '@/components/button/Touchable';
import { Picture } from '@/platform/Picture';

type Look = Pick<ComponentProps<typeof Picture>, 'source' | 'style' | 'resizeMode'> & { size?: number };

/** A pressable picture. Without `onPress` it still takes the tap, so that nothing behind it reacts. */
export function ImageIcon({
  source,
  size = 20,
  style,
  resizeMode = 'cover',
  onPress,
  accessibilityLabel,
}: Look & NamedPress) {
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={onPress ? 'button' : 'image'}
      tabIndex={onPress ? 0 : -1}
      reach={fingerReach(size)}
    >
      <Picture source={source} resizeMode={resizeMode} style={[{ width: size, height: size }, style]} />
    </Touchable>
  );
}
