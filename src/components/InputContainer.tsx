import { type ReactNode, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import { DefaultText } from '@/components/DefaultText';
import { FormStyle } from '@/components/FormStyle';
import { hideFromRecording } from '@/platform/sessionRecording';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_PIXEL_SIZE } from '@/theme/StyleMetrics';

type Props = {
  label?: string;
  value?: string;
  onChange?: (text: string) => void;
  placeholder?: string;
  /** What the field asks for, so that the phone or browser can fill it in. */
  type?: TextInputProps['textContentType'];
  isPass?: boolean;
  editable?: boolean;
  /** Hides the field in session recordings. */
  isSensitive?: boolean;
  /** Shows the children, an icon, before the field. */
  append?: boolean;
  children?: ReactNode;
  lastChild?: boolean;
  style?: StyleProp<ViewStyle>;
  keyboardType?: TextInputProps['keyboardType'];
  accessibilityLabel?: string;
};

export function InputContainer({
  label,
  value,
  onChange,
  placeholder,
  type,
  isPass = false,
  editable = true,
  isSensitive = false,
  append = false,
  children,
  lastChild = false,
  style,
  keyboardType,
  accessibilityLabel = label ?? placeholder,
}: Props) {
  const [focused, setFocused] = useState(false);

  return (
    <View style={[styles.block, lastChild && styles.lastBlock, style]}>
      {label !== undefined && <DefaultText style={FormStyle.formLabel}>{label}</DefaultText>}
      <View style={[styles.row, (focused || Boolean(value)) && styles.rowInUse]}>
        {append && <View style={styles.appended}>{children}</View>}
        <TextInput
          ref={isSensitive ? hideFromRecording : undefined}
          style={styles.field}
          value={value}
          onChangeText={onChange}
          placeholder={placeholder}
          placeholderTextColor={Colors.textSecondary}
          textContentType={type}
          autoComplete={type && autoComplete[type]}
          autoCorrect={false}
          autoCapitalize={type === 'name' ? 'words' : undefined}
          secureTextEntry={isPass}
          editable={editable}
          keyboardType={keyboardType}
          accessibilityLabel={accessibilityLabel}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
      </View>
    </View>
  );
}

/** The same hints in the words of Android and browsers. */
const autoComplete: Partial<Record<NonNullable<Props['type']>, TextInputProps['autoComplete']>> = {
  name: 'name',
  givenName: 'given-name',
  familyName: 'family-name',
  emailAddress: 'email',
  username: 'username',
  password: 'current-password',
  newPassword: 'new-password',
  oneTimeCode: 'one-time-code',
  telephoneNumber: 'tel',
  postalCode: 'postal-code',
};

const styles = StyleSheet.create({
  block: { width: '100%', marginBottom: 24 },
  lastBlock: { marginBottom: 0 },
  row: {
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  rowInUse: { borderColor: Colors.themeGreen1 },
  appended: { paddingVertical: 5, paddingHorizontal: 10, margin: 5, justifyContent: 'center' },
  field: {
    flex: 1,
    minWidth: 0,
    height: 50,
    paddingHorizontal: 16,
    borderRadius: 8,
    fontFamily: FONT_TYPE.SEMI_BOLD,
    fontSize: FONT_PIXEL_SIZE.LARGE,
    color: Colors.textPrimary,
  },
});
