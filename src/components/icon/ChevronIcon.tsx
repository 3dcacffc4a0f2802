import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

export type ChevronIconProps = {
  /** Down for a closed section, up for an open one. */
  collapsed?: boolean;
  color?: string;
  styles?: StyleProp<ImageStyle>;
};

/** Shows whether a section is open; the row around it takes the tap. */
export function ChevronIcon({ collapsed = false, color = Colors.themeGreen, styles }: ChevronIconProps) {
  return (
    <Picture
      source={ImageIconFiles.LINE_DOWN}
      resizeMode="contain"
      tintColor={color}
      style={[looks.arrow, !collapsed && looks.up, styles]}
    />
  );
}

const looks = StyleSheet.create({
  arrow: { width: 18, height: 18, marginRight: 6 },
  up: { transform: [{ scaleY: -1 }] },
});
