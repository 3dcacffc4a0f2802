import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** The look of the pages about the screenings. */
export const swycDetailsStyle = StyleSheet.create({
  regularText: { fontFamily: FONT_TYPE.REGULAR, fontSize: FONT_SIZE.REGULAR, lineHeight: 22, color: Colors.textCol },
  boldText: { fontFamily: FONT_TYPE.BOLD, fontSize: FONT_SIZE.REGULAR, lineHeight: 24, color: Colors.textPrimary },
  spacingStyles: { marginVertical: 12, marginHorizontal: 16 },
  resultText: { flex: 1, fontFamily: FONT_TYPE.BOLD, fontSize: FONT_SIZE.REGULAR, lineHeight: 20 },
  alignRow: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  link: { color: Colors.themeGreen, textDecorationLine: 'underline' },
  otherDetailsImg: { width: 36, height: 40 },
});
