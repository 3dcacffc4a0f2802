/*
 * Draws a progress bar that runs towards a star. It is hidden from screen readers, as
 * GetStartedHead gives the same percentage in words.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Colors } from '@/theme/Colors';

const { STAR_FILLED_SVG: Star } = ImageIconFiles;

/** The way to the star. */
export function ProgressPercentage({ completedPercentage }: { completedPercentage: number }) {
  // The bar's width is a share of the track, not of the row: 50 fills half of the track's 92%. The
  // track cuts off what goes beyond its end.
  return (
    <View style={styles.row} aria-hidden>
      <View style={styles.track}>
        <View style={[styles.bar, { width: `${completedPercentage}%` }]} />
      </View>
      <Star width={20} height={20} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingBottom: 4 },
  track: { width: '92%', borderRadius: 4, overflow: 'hidden', backgroundColor: Colors.cyanPrimary },
  bar: { height: 8, borderRadius: 4, backgroundColor: Colors.themeGreen1 },
});
