/*
 * Draws a pressable info icon in the size and style it is given. `onShowSecInfo` may be left out,
 * in which case a press does nothing.
 */
import type { ImageStyle, StyleProp } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { size?: number; onShowSecInfo?: () => void; styles?: StyleProp<ImageStyle> };

export function InfoIcon({ size = FONT_SIZE.REGULAR, onShowSecInfo, styles }: Props) {
  return (
    <ImageIcon
      source={ImageIconFiles.INFO}
      size={size}
      style={styles}
      onPress={() => onShowSecInfo?.()}
      accessibilityLabel="More about this"
    />
  );
}
