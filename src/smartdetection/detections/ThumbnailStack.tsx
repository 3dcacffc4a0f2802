/*
 * Draws the first few pictures as a pile of turned photos with a play mark on it, the whole being
 * one button.
 */
import { StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

const SHOWN = 3;
/**
 * Degrees for each place in the pile: the three photos stand at 0, -8 and -16.
 */
const TURN = -8;

type Props = { pictures: readonly (string | null | undefined)[]; name: string; onPress: () => void };

/** Up to three stills like photos on a pile, the first on top. */
export function ThumbnailStack({ pictures, name, onPress }: Props) {
  const shown = pictures.slice(0, SHOWN).map((uri, place) => ({ uri, rotate: `${TURN * place}deg` }));

  // Later siblings are painted over earlier ones, so the order is reversed to bring the first
  // picture to the top. The angles differ from one another and thus serve as keys, even where
  // pictures are missing or equal.
  return (
    <Touchable onPress={onPress} accessibilityLabel={`Play video: ${name}`} style={styles.stack}>
      {shown.reverse().map(({ uri, rotate }) => (
        <View key={rotate} style={[styles.photo, { transform: [{ rotate }] }]}>
          <Picture source={{ uri }} style={styles.still} />
        </View>
      ))}
      <Picture source={ImagesFile.Milestone.VIDEO_PLAY} resizeMode="contain" style={styles.playMark} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  stack: { width: 92, height: 100, alignItems: 'center', justifyContent: 'center' },
  photo: {
    position: 'absolute',
    width: 76,
    height: 84,
    borderWidth: 3,
    borderRadius: 6,
    borderColor: Colors.white,
    backgroundColor: Colors.themeGreenLight,
    boxShadow: `0 1px 4px ${Colors.tabShadow}`,
    overflow: 'hidden',
  },
  still: { width: '100%', height: '100%' },
  playMark: { width: 32, height: 32 },
});
