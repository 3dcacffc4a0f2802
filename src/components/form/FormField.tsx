/*
 * Turns a `TextField` into a field of an account form, with everything that depends on `kind`
 * decided in one place: keyboard and autofill hints, hiding from recordings, the eye that reveals
 * a password and the filter for blanks. The text itself lives with the caller and comes back
 * through `onChange`; only the hidden state is kept here.
 */
import { type ComponentProps, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { FormStyle } from '@/components/form/FormStyle';
import { TextField } from '@/components/form/TextField';
import type { Field } from '@/components/form/useFields';
import { IconComponent } from '@/components/icon/IconComponent';
import { keepOutBlanks } from '@/platform/keepOutBlanks';
import { Colors } from '@/theme/Colors';
import { IconType } from '@/theme/StyleMetrics';

/** What a field asks for: keyboards and password managers follow it. */
const kinds = {
  name: { textContentType: 'name' },
  email: { textContentType: 'username', keyboardType: 'email-address' },
  password: { textContentType: 'password' },
  newPassword: { textContentType: 'newPassword' },
} satisfies Record<string, ComponentProps<typeof TextField>>;

type Props = Field &
  Pick<ComponentProps<typeof TextField>, 'placeholder' | 'ref'> & {
    label: string;
    /**
     * Its hints are spread after the caller's props, so they win over them.
     */
    kind: keyof typeof kinds;
    /** The return key: on to the next field, or off with the form. */
    onReturn: () => void;
    /**
     * Otherwise the field keeps the focus on return, so that `onReturn` can move it on without the
     * keyboard closing in between.
     */
    isLast?: boolean;
  };

export function FormField({ kind, onChange, onReturn, isLast = false, ref, ...field }: Props) {
  // Starts hidden for each field on its own, so showing one password leaves a second one covered.
  const [isHidden, setHidden] = useState(true);
  const isPassword = kind === 'password' || kind === 'newPassword';
  const input = useRef<TextInput>(null);
  // The effect below needs the input as well, so the field holds its own ref and hands the same
  // input on to the caller's.
  useImperativeHandle(ref, () => input.current!);
  // For addresses only, since a password may contain blanks. What `keepOutBlanks` returns serves
  // as the effect's cleanup.
  useEffect(() => (kind === 'email' ? keepOutBlanks(input.current) : undefined), [kind]);

  return (
    <TextField
      {...field}
      {...kinds[kind]}
      ref={input}
      onChangeText={onChange}
      isSensitive={kind !== 'name'}
      secureTextEntry={isPassword && isHidden}
      autoCapitalize="none"
      returnKeyType={isLast ? 'go' : 'next'}
      submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
      onSubmitEditing={onReturn}
      end={isPassword ? <Eye isHidden={isHidden} onPress={() => setHidden(!isHidden)} /> : undefined}
      style={FormStyle.formContainer}
    />
  );
}

/**
 * The icon shows the present state, while the label names what a tap will do.
 */
function Eye({ isHidden, onPress }: { isHidden: boolean; onPress: () => void }) {
  return (
    <Touchable style={styles.eye} onPress={onPress} accessibilityLabel={isHidden ? 'Show password' : 'Hide password'}>
      <IconComponent
        type={IconType.FontAwesome}
        name={isHidden ? 'eye-slash' : 'eye'}
        size={20}
        color={Colors.labelGray}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  eye: { width: 50, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
