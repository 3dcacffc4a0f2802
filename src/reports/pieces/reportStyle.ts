import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** The look that all reports share. */
export const reportStyle = StyleSheet.create({
  container: { padding: 16, gap: 16 },
  reportContainer: { borderRadius: 12, padding: 16, gap: 16, backgroundColor: Colors.themeGreenLight },
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1 },
  wideColumn: { flex: 1.5 },
  nameAgeTitle: { fontFamily: FONT_TYPE.BOLD, fontSize: FONT_SIZE.LARGE, lineHeight: 22, color: Colors.themeGreen },
  innerTitle: {
    fontFamily: FONT_TYPE.MEDIUM,
    fontSize: FONT_SIZE.SMALL,
    color: Colors.textCol,
    marginBottom: 4,
  },
  textCol: { fontFamily: FONT_TYPE.BOLD, lineHeight: 20 },
  result: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  resultText: { flexShrink: 1, fontFamily: FONT_TYPE.BOLD, lineHeight: 20 },
  whatTodoNext: { borderRadius: 8, padding: 16, gap: 8, backgroundColor: Colors.nextStepBox },
  whatShouldDoText: { fontFamily: FONT_TYPE.REGULAR, lineHeight: 21 },
  highLightText: { fontFamily: FONT_TYPE.BOLD },
  progressBar: { flexDirection: 'row' },
  subtitles: { fontFamily: FONT_TYPE.MEDIUM, fontSize: FONT_SIZE.SMALL, lineHeight: 17 },
  screeningTitle: { fontFamily: FONT_TYPE.BOLD, fontSize: FONT_SIZE.LARGE },
  flagged: { gap: 16 },
  whyTwoScoreBg: { borderRadius: 8, padding: 16, gap: 12, backgroundColor: Colors.nextStepBox },
  whyTwoScoreTitle: { fontFamily: FONT_TYPE.BOLD, color: Colors.themeGreen },
  whyTwoScoreContent: { fontFamily: FONT_TYPE.REGULAR, lineHeight: 21 },
});
