import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { hideFromRecording } from '@/platform/hideFromRecording';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

type Props = {
  /** The address of the photo. */
  picture?: string;
  /** Shown while there is no photo to see: none was added, or it hasn't arrived. */
  initials: string;
  size: number;
  /** A ring around the selected child. */
  isSelected?: boolean;
};

export function ChildAvatar({ picture, initials, size, isSelected = false }: Props) {
  const circle = { width: size, height: size, borderRadius: size / 2 };

  return (
    <View ref={hideFromRecording} style={[styles.circle, circle, isSelected && styles.selected]}>
      <DefaultText size={size * 0.36} color={Colors.themeGreen1}>
        {initials}
      </DefaultText>
      {picture && <Picture source={{ uri: picture }} style={styles.picture} />}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.themeGreenLight,
  },
  selected: { borderWidth: 3, borderColor: Colors.themeGreen },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
