/*
 * Draws a round avatar from what childPicture finds for the child, or the initials when it finds
 * nothing. Circle and text both scale with size, and the outer view goes to hideFromRecording, so
 * photo and initials are covered alike.
 */
import { StyleSheet, View } from 'react-native';

import type { Child } from '@/common/types';
import { DefaultText } from '@/components/DefaultText';
import { Picture } from '@/components/Picture';
import { childPicture } from '@/home/childPicture';
import { hideFromRecording } from '@/platform/sessionRecording';
import { Colors } from '@/theme/Colors';

type Props = {
  child: Pick<Child, 'firstName' | 'lastName' | 'hasFile' | 'multimediaUrls'>;
  size: number;
  /** A ring around the selected one. */
  isSelected?: boolean;
};

/** The child's photo, or the initials while there is none. */
export function ChildAvatar({ child, size, isSelected = false }: Props) {
  const picture = childPicture(child);
  // Half the size as radius makes a full circle: size 50 gets radius 25, and its initials are set
  // at 50 × 0.36 = 18.
  const circle = { width: size, height: size, borderRadius: size / 2 };
  // A missing or empty name becomes an empty list, which flatMap drops: "ana" and "bell" give "A
  // B", "ana" alone gives "A", and no name at all leaves the circle blank.
  const initials = [child.firstName, child.lastName].flatMap(name => name?.charAt(0).toUpperCase() || []);

  return (
    <View ref={hideFromRecording} style={[styles.circle, circle, isSelected && styles.selected]}>
      {picture ? (
        <Picture source={{ uri: picture }} style={styles.picture} />
      ) : (
        <DefaultText size={size * 0.36} color={Colors.themeGreen1}>
          {initials.join(' ')}
        </DefaultText>
      )}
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
  picture: { width: '100%', height: '100%' },
});
