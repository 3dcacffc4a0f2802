/*
 * Floats a round back button over the page, clear of the status bar; the caller decides what going
 * back means.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { Colors } from '@/theme/Colors';

/**
 * Renamed with a capital so that JSX takes it for a component.
 */
const { ARROW_BACK_WHITE: Arrow } = ImageIconFiles;

/** The way back over a photo or a video, on which white alone can't always be seen. */
export function WhiteBackArrow({ onPress }: { onPress: () => void }) {
  // With an inset of 20 the button sits at 56, since 32 is less; with 59 it moves to 71.
  const { top } = useSafeAreaInsets();
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel="Back"
      reach={2}
      style={[styles.round, { top: Math.max(56, top + 12) }]}
    >
      <Arrow width={24} height={24} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  round: {
    position: 'absolute',
    left: 20,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.semiTransparent,
  },
});
