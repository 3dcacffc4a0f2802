/*
 * A close button pinned to the upper right of its parent, either as a bare 50 by 50 area in the
 * corner or as a 35 by 35 circle set 20 in from the side.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { Colors } from '@/theme/Colors';

type Props = {
  /** A white circle, for a place on a picture. */
  isBackground?: boolean;
  setShowModal?: () => void;
};

/** Closes a splash. */
export function CrossIcon({ isBackground = false, setShowModal }: Props) {
  // The button keeps at least 40 from the top and moves down with a larger inset: 20 gives 40, 59
  // gives 59.
  const { top } = useSafeAreaInsets();
  return (
    <Touchable
      onPress={setShowModal}
      accessibilityLabel="Close"
      reach={isBackground ? 6 : 0}
      style={[styles.cross, isBackground ? styles.circle : styles.plain, { top: Math.max(40, top) }]}
    >
      <ImageIconFiles.CLOSE width={18} height={18} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cross: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  plain: { right: 0, width: 50, height: 50 },
  circle: { right: 20, width: 35, height: 35, borderRadius: 18, backgroundColor: Colors.white },
});
