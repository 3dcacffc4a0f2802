/*
 * Scales sizes by the window's share of the screen along one axis and rounds them to whole units.
 */
import { PixelRatio } from 'react-native';

import { heightFactor, widthFactor } from '@/theme/screenMeasures';

function normalize(size: number, axis: 'width' | 'height' = 'width') {
  const scaled = size * (axis === 'height' ? heightFactor : widthFactor);
  // Rounding twice can tip a size upwards: at two pixels a unit, 12.49 becomes 12.5, then 13.
  return Math.round(PixelRatio.roundToNearestPixel(scaled));
}

export const widthPixel = (size: number) => normalize(size);
export const heightPixel = (size: number) => normalize(size, 'height');
/**
 * Text follows the height, so a lower window makes it smaller even at full width.
 */
export const fontPixel = heightPixel;
export const pixelSizeVertical = heightPixel;
export const pixelSizeHorizontal = widthPixel;
