import type { ReactNode } from 'react';
import type { StyleProp, TextInputProps, ViewStyle } from 'react-native';

import { TextField } from '@/components/form/TextField';
import { FormStyle } from '@/components/FormStyle';
import { Colors } from '@/theme/Colors';

type Props = Pick<TextInputProps, 'value' | 'placeholder' | 'editable' | 'keyboardType' | 'accessibilityLabel'> & {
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
      {...field}
      // As in the choices of the same form.
      placeholderTextColor={Colors.textSecondary}
      onChangeText={onChange}
      textContentType={type}
      autoCapitalize={type === 'name' ? 'words' : undefined}
      secureTextEntry={isPass}
      start={append ? children : undefined}
      style={[FormStyle.formContainer, lastChild && { marginBottom: 0 }, style]}
    />
  );
}
