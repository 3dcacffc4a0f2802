import { type ReactNode, type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { FormStyle } from '@/components/form/FormStyle';
import { DefaultText } from '@/components/text/DefaultText';
import { hideFromRecording } from '@/platform/hideFromRecording';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = Omit<TextInputProps, 'style'> & {
  ref?: Ref<TextInput>;
  label?: string;
  /** Why the text can't be taken. */
  error?: string;
  /** Takes no text for now, because another answer rules it out. */
  isLocked?: boolean;
  /** Hides the field in session recordings. */
  isSensitive?: boolean;
  /** An icon before the text, and a control behind it. */
  start?: ReactNode;
  end?: ReactNode;
  /** Of the whole, label included. */
  style?: StyleProp<ViewStyle>;
  /** Over the frame and the words that all fields have. */
  fieldStyle?: StyleProp<TextStyle>;
};

/** Every framed field that takes text. `textContentType` says what it asks for, so that the phone or browser can help. */
export function TextField({
  label,
  error,
  isLocked = false,
  isSensitive = false,
  start,
  end,
  style,
  fieldStyle,
  ...input
}: Props) {
  const { value, placeholder, textContentType, multiline, onFocus, onBlur } = input;
  const [isFocused, setFocused] = useState(false);

  return (
    <View style={style}>
      {label !== undefined && <DefaultText style={FormStyle.formLabel}>{label}</DefaultText>}
      <View ref={isSensitive ? hideFromRecording : undefined}>
        <TextInput
          autoComplete={textContentType && autoComplete[textContentType]}
          autoCorrect={false}
          editable={!isLocked}
          placeholderTextColor={Colors.placeHolderText}
          accessibilityLabel={label ?? placeholder}
          accessibilityHint={error}
          {...input}
          onFocus={event => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={event => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[
            FormStyle.formInput,
            multiline && styles.lines,
            fieldStyle,
            start !== undefined && styles.withStart,
            end !== undefined && styles.withEnd,
            Boolean(error) && FormStyle.formInputError,
            isLocked && styles.locked,
            !value && styles.hint,
            !value && !isFocused && FormStyle.changeBorder,
          ]}
        />
        {start !== undefined && <View style={[styles.side, styles.start]}>{start}</View>}
        {end !== undefined && <View style={[styles.side, styles.end]}>{end}</View>}
      </View>
      <View accessibilityLiveRegion="polite">
        {error !== undefined && <DefaultText style={FormStyle.formErrorLabel}>{error}</DefaultText>}
      </View>
    </View>
  );
}

/** The same hints in the words of Android and browsers. */
const autoComplete: Partial<Record<NonNullable<Props['textContentType']>, TextInputProps['autoComplete']>> = {
  name: 'name',
  givenName: 'given-name',
  familyName: 'family-name',
  emailAddress: 'email',
  // Accounts go by their e-mail address.
  username: 'email',
  password: 'current-password',
  newPassword: 'new-password',
  oneTimeCode: 'one-time-code',
  telephoneNumber: 'tel',
  postalCode: 'postal-code',
};

const SIDE = 52;

const styles = StyleSheet.create({
  hint: { fontFamily: FONT_TYPE.REGULAR },
  lines: {
    minHeight: 104,
    paddingVertical: 12,
    fontFamily: FONT_TYPE.REGULAR,
    lineHeight: 22,
    textAlignVertical: 'top',
  },
  locked: { backgroundColor: Colors.offWhite },
  withStart: { paddingLeft: SIDE },
  withEnd: { paddingRight: SIDE },
  side: { position: 'absolute', top: 0, bottom: 0, width: SIDE, alignItems: 'center', justifyContent: 'center' },
  start: { left: 0, pointerEvents: 'none' },
  end: { right: 0 },
});
