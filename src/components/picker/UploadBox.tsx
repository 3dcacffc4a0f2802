import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { MediaPicker } from '@/components/picker/MediaPicker';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

type Props = {
  label: string;
  onPress: () => void;
  /** Of the border and the picture. */
  color?: string;
  labelColor?: string;
  /** Only the picture, and small. */
  isCompact?: boolean;
  /** In place of the usual picture. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The dashed box that opens a picker: large while nothing is picked, a tile of the strip afterwards. */
export function UploadBox({
  label,
  onPress,
  color = Colors.themeGreen,
  labelColor = Colors.textSecondary,
  isCompact = false,
  icon,
  style,
}: Props) {
  return (
    <Touchable onPress={onPress} accessibilityLabel={label} style={style}>
      <View style={[MediaPicker.imageSelectContainer, { borderColor: color }]}>
        {icon ?? (
          <Picture
            source={ImageIconFiles.IMAGE_ICON}
            tintColor={color}
            resizeMode="contain"
            style={isCompact ? MediaPicker.smallImageIcon : MediaPicker.imageIcon}
          />
        )}
        {!isCompact && <DefaultText style={[MediaPicker.imageText, { color: labelColor }]}>{label}</DefaultText>}
      </View>
    </Touchable>
  );
}
