/*
 * Draws three circles in a row and fills as many from the left as the relevance level calls for,
 * with the level's wording as the label of the whole row.
 */
import { StyleSheet, View } from 'react-native';

import { getClinicalRelevanceLevel } from '@/milestones/milestoneHelpers';
import { Colors } from '@/theme/Colors';

/** How much a milestone says about a child's development: one to three filled circles. */
export function ImpactDots({ level }: { level?: number | null }) {
  // The helper also takes a missing level. With coloredDots at 2, places 0 and 1 are filled and
  // place 2 stays an outline.
  const { text, coloredDots } = getClinicalRelevanceLevel(level);
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={text} style={styles.row}>
      {[0, 1, 2].map(place => (
        <View key={place} style={[styles.dot, place < coloredDots && styles.filled]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6 },
  dot: { width: 14, height: 14, borderRadius: 7, borderWidth: 1, borderColor: Colors.black },
  filled: { backgroundColor: Colors.black },
});
