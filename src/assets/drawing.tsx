import type { ComponentType } from 'react';
import type { DimensionValue, ImageStyle, StyleProp } from 'react-native';
import { picture, type PictureName } from '@/assets/picture';
import { Picture } from '@/components/Picture';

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
    const ownSize = width === undefined && height === undefined;
    const size: ImageStyle = ownSize
      ? { width: source.width, height: source.height }
      : {
          width,
          height,
          aspectRatio: width === undefined || height === undefined ? source.width / source.height : undefined,
        };
    return (
      <Picture
        source={source}
        resizeMode="contain"
        tintColor={fill}
        style={[size, style]}
        accessibilityLabel={accessibilityLabel}
      />
    );
  };
}
