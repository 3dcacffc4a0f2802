import type { ComponentProps } from 'react';

import { Picture } from '@/components/Picture';
import { Touchable } from '@/components/Touchable';

type Look = Pick<ComponentProps<typeof Picture>, 'source' | 'style' | 'resizeMode'> & { size?: number };

// A picture says nothing to a screen reader: one that can be pressed needs a name.
type Press =
  | { onPress?: undefined; accessibilityLabel?: string }
  | { onPress: (() => void) | undefined; accessibilityLabel: string };

/** A pressable picture. Without `onPress` it still takes the tap, so that nothing behind it reacts. */
export function ImageIcon({
  source,
  size = 20,
  style,
  resizeMode = 'cover',
  onPress,
  accessibilityLabel,
}: Look & Press) {
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={onPress ? 'button' : 'image'}
      tabIndex={onPress ? 0 : -1}
      reach={Math.max(0, (44 - size) / 2)}
    >
      <Picture source={source} resizeMode={resizeMode} style={[{ width: size, height: size }, style]} />
    </Touchable>
  );
}
