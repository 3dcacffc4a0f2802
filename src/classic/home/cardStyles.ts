import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** The cards of the classic home's carousels. */
export const cardStyles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: Colors.themeGreenLight },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  fills: { flex: 1 },
  all: { fontSize: FONT_SIZE.LARGE, color: Colors.themeGreen, paddingVertical: 8 },
});
