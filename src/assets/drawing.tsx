import type { ComponentType } from 'react';
import type { DimensionValue, ImageStyle, StyleProp } from 'react-native';

import { picture, type PictureName } from '@/assets/picture';
import { Picture } from '@/platform/Picture';

export type DrawingProps = {
  /** Without width and height a drawing has its own size; with one of them it keeps its proportions. */
  width?: DimensionValue;
  height?: DimensionValue;
  /** The colour of its shapes; without it a drawing keeps its own colours. */
  fill?: string;
  style?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
};

export type Drawing = ComponentType<DrawingProps>;

export function drawing(name: PictureName): Drawing {
  const source = picture(name);

  return function DrawnPicture({ width, height, fill, style, accessibilityLabel }) {
    return (
      <Picture
        source={source}
        resizeMode="contain"
        tintColor={fill}
        style={[{ width, height }, style]}
        accessibilityLabel={accessibilityLabel}
      />
    );
  };
}
