/*
 * Holds the styles that form fields share, from the outer spacing to the frame, so that they look
 * alike.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

/**
 * `formInputError` and `changeBorder` set only a border colour, so they must come after a frame
 * style in a style array, where the later entry wins.
 */
export const FormStyle = StyleSheet.create({
  formContainer: { marginBottom: 24, width: '100%' },
  formLabel: { fontFamily: FONT_TYPE.SEMI_BOLD, fontSize: 16, color: Colors.textCol, marginBottom: 8 },
  formInput: {
    // Grows with the text size that the parent has set on the phone.
    minHeight: 50,
    paddingHorizontal: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.themeGreen,
    backgroundColor: Colors.inputBackground,
    fontFamily: FONT_TYPE.BOLD,
    color: Colors.textPrimary,
    fontSize: 16,
  },
  formInputError: { borderColor: Colors.dangerBg },
  formErrorLabel: { fontSize: 12, color: Colors.dangerBg, marginTop: 5 },
  changeBorder: { borderColor: Colors.borderColor },
});
