import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** The pages of the classic screenings. */
export const tabStyles = StyleSheet.create({
  ground: { backgroundColor: Colors.white },
  page: { padding: 16 },
  reason: { marginTop: 40, fontSize: FONT_SIZE.LARGE, lineHeight: 24 },
  all: { paddingVertical: 24, textAlign: 'center', fontSize: FONT_SIZE.X_LARGE, color: Colors.themeGreen },
  followUp: { marginTop: 30 },
});
