/*
 * Draws a labelled text input with its error below and, for the two password kinds, an eye button
 * that shows or hides the text. Value, error and change handler belong to the caller; only focus
 * and masking are kept here. The kind decides the autofill and keyboard props, the masking, and
 * whether the input is kept out of session recordings.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

import type { Field } from '@/auth/form/useFields';
import { DefaultText } from '@/components/DefaultText';
import { FormStyle } from '@/components/FormStyle';
import { IconComponent } from '@/components/IconComponent';
import { Touchable } from '@/components/Touchable';
import { hideFromRecording } from '@/platform/sessionRecording';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { IconType } from '@/theme/StyleMetrics';

/** What a field asks for, in the words of iOS, Android and browsers: keyboards and password managers follow it. */
const kinds = {
  name: { textContentType: 'name', autoComplete: 'name' },
  email: { textContentType: 'username', autoComplete: 'email', keyboardType: 'email-address' },
  password: { textContentType: 'password', autoComplete: 'current-password' },
  newPassword: { textContentType: 'newPassword', autoComplete: 'new-password' },
} satisfies Record<string, TextInputProps>;

/**
 * Field brings the value, its change handler and the error, so a caller can spread one in whole.
 */
type Props = Field & {
  label: string;
  kind: keyof typeof kinds;
  placeholder?: string;
  /** The return key: on to the next field, or off with the form. */
  onReturn: () => void;
  /**
   * The last field shows 'go' and gives up focus on return. The others show 'next' and keep it
   * until onReturn moves it, so the keyboard does not close between two fields.
   */
  isLast?: boolean;
  /**
   * Points at the inner TextInput, so a form can focus this field from the onReturn of the one
   * before.
   */
  ref?: Ref<TextInput>;
};

export function FormField({ label, kind, placeholder, value, onChange, error, onReturn, isLast = false, ref }: Props) {
  // Needed only for the border: changeBorder applies while the field is both empty and without
  // focus.
  const [isFocused, setFocused] = useState(false);
  // Starts masked at each mount. It has no effect on names and emails, because secureTextEntry
  // also asks for isPassword.
  const [isHidden, setHidden] = useState(true);
  const isPassword = kind === 'password' || kind === 'newPassword';

  // The view around the error stays mounted when there is none, so that a screen reader is already
  // watching it when a text appears.
  return (
    <View style={FormStyle.formContainer}>
      <DefaultText style={FormStyle.formLabel}>{label}</DefaultText>
      <View ref={kind === 'name' ? undefined : hideFromRecording}>
        <TextInput
          ref={ref}
          {...kinds[kind]}
          style={[
            FormStyle.formInput,
            styles.input,
            isPassword && styles.withEye,
            Boolean(error) && FormStyle.formInputError,
            !value && styles.hint,
            !value && !isFocused && FormStyle.changeBorder,
          ]}
          value={value}
          onChangeText={onChange}
          placeholder={placeholder}
          placeholderTextColor={Colors.placeHolderText}
          secureTextEntry={isPassword && isHidden}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType={isLast ? 'go' : 'next'}
          submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
          onSubmitEditing={onReturn}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          accessibilityLabel={label}
          accessibilityHint={error}
        />
        {isPassword && (
          <Touchable
            style={styles.eye}
            onPress={() => setHidden(!isHidden)}
            accessibilityLabel={isHidden ? 'Show password' : 'Hide password'}
          >
            <IconComponent
              type={IconType.FontAwesome}
              name={isHidden ? 'eye-slash' : 'eye'}
              size={20}
              color={Colors.labelGray}
            />
          </Touchable>
        )}
      </View>
      <View accessibilityLiveRegion="polite">
        {error !== undefined && <DefaultText style={FormStyle.formErrorLabel}>{error}</DefaultText>}
      </View>
    </View>
  );
}

/**
 * The input leaves 52 free on the right so that its text does not run under the eye button, which
 * is 50 wide. That button is pinned to top and bottom and so grows along with the input.
 */
const styles = StyleSheet.create({
  // Grows with the text size that the parent has set on the phone.
  input: { height: 'auto', minHeight: 50 },
  hint: { fontFamily: FONT_TYPE.REGULAR },
  withEye: { paddingRight: 52 },
  eye: { position: 'absolute', right: 0, top: 0, bottom: 0, width: 50, alignItems: 'center', justifyContent: 'center' },
});
