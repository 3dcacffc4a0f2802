/*
 * Styles the heading above a day's posts: the date and a smaller grey text stand at the two ends
 * of one row, on a common baseline, above a green line.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

export const JournalStyling = StyleSheet.create({
  itemHeading: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    paddingVertical: 8,
    marginHorizontal: 16,
    marginBottom: 8,
    borderBottomWidth: 2,
    borderBottomColor: Colors.themeGreenLight,
  },
  itemDate: { fontSize: FONT_SIZE.LARGE, fontWeight: '600', color: Colors.loaderBg },
  yearText: { fontSize: FONT_SIZE.SMALL, color: Colors.dateTextsGray },
});
