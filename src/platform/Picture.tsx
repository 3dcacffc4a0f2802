import { Image } from 'expo-image';
import type { ColorValue, ImageStyle, StyleProp } from 'react-native';

import { OBJECT_FIT, pictureStyle } from '@/platform/pictureStyle';

export type PictureProps = {
  /** An entry of '@/assets/Images', or the address of any other picture. */
  source?: { uri?: string | null; width?: number | null; height?: number | null } | null;
  style?: StyleProp<ImageStyle>;
  resizeMode?: 'contain' | 'cover' | 'stretch' | 'center';
  tintColor?: ColorValue;
  /** Leave it out for a picture that says nothing which the text beside it doesn't say. */
  accessibilityLabel?: string;
  testID?: string;
  onLoad?: () => void;
  onError?: () => void;
};

export function Picture({ source, style, resizeMode = 'cover', ...props }: PictureProps) {
  const { layout, tintColor } = pictureStyle(source ?? undefined, style);
  const tint = props.tintColor ?? tintColor;
  return (
    <Image
      source={source?.uri ? { uri: source.uri } : null}
      style={layout}
      contentFit={OBJECT_FIT[resizeMode]}
      tintColor={typeof tint === 'string' ? tint : undefined}
      accessible={props.accessibilityLabel !== undefined}
      accessibilityRole="image"
      accessibilityLabel={props.accessibilityLabel}
      testID={props.testID}
      onLoad={props.onLoad}
      onError={props.onError}
    />
  );
}
