import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';

/** The ring of one choice among a few, with a dot when it is the chosen one. */
export function RadioMark({ isSelected, color = Colors.themeGreen }: { isSelected: boolean; color?: string }) {
  return (
    <View style={[styles.ring, isSelected && { borderColor: color }]}>
      {isSelected && <View style={[styles.dot, { backgroundColor: color }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: Colors.textSecondary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
