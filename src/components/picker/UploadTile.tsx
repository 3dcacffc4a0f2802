/*
 * Draws a tile in two states, chosen by isUploading alone: one that can be pressed, with picture
 * and label, and a disabled one with a spinner. It keeps no state, so the caller has to clear
 * isUploading before the tile can be pressed again.
 */
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { MediaPicker } from '@/components/picker/MediaPicker';
import { PICKER_TEXTS } from '@/components/picker/pickerTexts';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

type Props = { label: string; onPress: () => void; isUploading: boolean; style?: StyleProp<ViewStyle> };

/** The picker as a single tile, which shows whether an upload is under way instead of what was picked. */
export function UploadTile({ label, onPress, isUploading, style }: Props) {
  // Serves as the visible text and as the accessibility label, so both change together.
  const text = isUploading ? PICKER_TEXTS.uploading : label;
  // The caller's style comes last and wins over the shared one; VideoMemories sets the size of the
  // tile this way.
  return (
    <Touchable
      onPress={onPress}
      disabled={isUploading}
      accessibilityLabel={text}
      aria-busy={isUploading}
      style={[MediaPicker.uploadContainer, style]}
    >
      {isUploading ? (
        <ActivityIndicator size="small" color={Colors.themeGreen} />
      ) : (
        <Picture
          source={ImageIconFiles.IMAGE_ICON}
          tintColor={Colors.textSecondary}
          resizeMode="contain"
          style={MediaPicker.uploadButton}
        />
      )}
      <DefaultText style={MediaPicker.addVideo}>{text}</DefaultText>
    </Touchable>
  );
}
