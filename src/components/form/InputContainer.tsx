import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextInputProps, type ViewStyle } from 'react-native';

import { FormStyle } from '@/components/form/FormStyle';
import { TextField } from '@/components/form/TextField';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_PIXEL_SIZE } from '@/theme/StyleMetrics';

type Props = Pick<
  TextInputProps,
  'value' | 'placeholder' | 'editable' | 'keyboardType' | 'autoCapitalize' | 'accessibilityLabel'
> & {
  label?: string;
  onChange?: (text: string) => void;
  /** What the field asks for, so that the phone or browser can fill it in. */
  type?: TextInputProps['textContentType'];
  isPass?: boolean;
  /** Hides the field in session recordings. */
  isSensitive?: boolean;
  /** Shows the children, an icon, before the field. */
  append?: boolean;
  children?: ReactNode;
  lastChild?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A text field as a line of a form. */
export function InputContainer({ onChange, type, isPass, append, children, lastChild, style, ...field }: Props) {
  return (
    <TextField
      autoCapitalize={type === 'name' ? 'words' : undefined}
      {...field}
      // As in the choices of the same form.
      placeholderTextColor={Colors.textSecondary}
      onChangeText={onChange}
      textContentType={type}
      secureTextEntry={isPass}
      start={append ? children : undefined}
      fieldStyle={styles.field}
      style={[FormStyle.formContainer, lastChild && { marginBottom: 0 }, style]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    borderColor: Colors.themeGreen1,
    backgroundColor: Colors.white,
    fontFamily: FONT_TYPE.SEMI_BOLD,
    fontSize: FONT_PIXEL_SIZE.LARGE,
  },
});
