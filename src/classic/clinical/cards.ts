import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';

/** The cards of the classic reports; those of a row are equally high. */
export const cards = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: Colors.themeGreenLight },
  current: { backgroundColor: Colors.themeSkyBlue },
  trend: { height: 300 },
  milestones: { height: 350 },
  mood: { height: 340 },
  /** Stands at the lower edge. */
  foot: { marginTop: 'auto' },
  legend: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
