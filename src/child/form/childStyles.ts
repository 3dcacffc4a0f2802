import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** What the fields of the child forms have in common. */
export const childStyles = StyleSheet.create({
  note: {
    marginTop: 8,
    fontFamily: FONT_TYPE.REGULAR,
    fontSize: FONT_SIZE.SMALL,
    lineHeight: 18,
    color: Colors.textCol,
  },
});
