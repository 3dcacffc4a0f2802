/*
 * Holds the text and answer styles that the questionnaires share. The variants of an answer hold
 * just what differs from the base, so they have to come after it in a style array, where the later
 * entry wins.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

/**
 * Spread first in the question styles, so the keys after it win: `subQuestion` ends up with size
 * 16 and line height 24 in place of 18 and 26, but keeps the margin of 16.
 */
const text = { fontFamily: FONT_TYPE.SEMI_BOLD, fontSize: 18, lineHeight: 26, marginBottom: 16 };

/** What the questionnaires have in common. */
export const ScreeningStyle = StyleSheet.create({
  question: { ...text, color: Colors.themeGreen },
  subQuestion: { ...text, fontSize: 16, lineHeight: 24, color: Colors.textCol },
  answers: { gap: 8 },
  /** As tall as a thumb needs it in the dark. */
  answer: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 12,
  },
  pastAnswer: { minHeight: 34, paddingVertical: 4, paddingHorizontal: 0, borderWidth: 0 },
  chosenAnswer: { backgroundColor: Colors.weekDayButtonBackcground },
  label: { flexShrink: 1, fontFamily: FONT_TYPE.BOLD, fontSize: 16, lineHeight: 22, color: Colors.textCol },
  chosenLabel: { color: Colors.textPrimary },
  box: {
    width: 22,
    height: 22,
    borderRadius: 4,
    borderWidth: 2,
    borderColor: Colors.textSecondary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  tickedBox: { borderColor: Colors.themeRed, backgroundColor: Colors.themeRed },
});
