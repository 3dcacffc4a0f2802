import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

/** Grows with the text size that the parent has set on the phone. */
const field = {
  minHeight: 52,
  paddingHorizontal: 16,
  borderRadius: 8,
  borderWidth: 1,
  borderColor: Colors.themeGreen1,
  backgroundColor: Colors.white,
} as const;

export const FormStyle = StyleSheet.create({
  formContainer: { marginBottom: 24, width: '100%' },
  formLabel: { fontFamily: FONT_TYPE.SEMI_BOLD, fontSize: 16, color: Colors.textCol, marginBottom: 8 },
  formInput: { ...field, fontFamily: FONT_TYPE.SEMI_BOLD, fontSize: 16, color: Colors.textPrimary },
  /** A row of what is chosen and an icon. */
  selectInput: { ...field, flexDirection: 'row', alignItems: 'center', gap: 8 },
  formInputError: { borderColor: Colors.dangerBg },
  formErrorLabel: { fontSize: 12, color: Colors.dangerBg, marginTop: 5 },
  changeBorder: { borderColor: Colors.borderColor },
});
