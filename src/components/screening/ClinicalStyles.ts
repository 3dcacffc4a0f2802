import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** The cards of the screenings, wherever they stand. */
export const ClinicalStyles = StyleSheet.create({
  flexRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  sideTitles: {
    paddingVertical: 16,
    fontFamily: FONT_TYPE.BOLD,
    fontSize: FONT_SIZE.LARGE,
    color: Colors.textPrimary,
  },
  screeningInfoCard: { alignItems: 'center', marginVertical: 10, padding: 20, borderRadius: 8 },
  screeningAvailableDates: {
    fontFamily: FONT_TYPE.BOLD,
    fontSize: FONT_SIZE.REGULAR,
    lineHeight: 22,
    textAlign: 'center',
  },
});
