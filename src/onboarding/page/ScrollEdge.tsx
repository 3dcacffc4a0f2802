import { StyleSheet, View } from 'react-native';

import { Gradient } from '@/platform/Gradient';

const HEIGHT = 24;

/** Lets a page that goes on below fade out over the buttons, where it would look cut off. */
export function ScrollEdge({ color }: { color: `#${string}` | 'white' }) {
  const clear = color === 'white' ? 'rgba(255, 255, 255, 0)' : `${color}00`;
  return (
    <View style={styles.edge}>
      <Gradient
        stops={[
          [clear, 0],
          [color, 1],
        ]}
        style={styles.fade}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  edge: { height: HEIGHT, marginTop: -HEIGHT, pointerEvents: 'none' },
  fade: { flex: 1 },
});
