import { type RefObject, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';

import { CLINIC_CODE_LENGTH } from '@/caregivers/inviteClinic';
import { DefaultText } from '@/components/DefaultText';
import { Colors } from '@/theme/Colors';

const CURSOR = '__';
const cells = Array.from({ length: CLINIC_CODE_LENGTH }, (_, index) => index);

type Props = {
  field: RefObject<TextInput | null>;
  label: string;
  code: string;
  isRefused: boolean;
  onChange: (code: string) => void;
};

/** One field that looks like six. It lies unseen under the cells, so that a code can be pasted into it. */
export function CodeField({ field, label, code, isRefused, onChange }: Props) {
  const [isFocused, setFocused] = useState(false);

  const startFrom = (cell: number) => {
    onChange(code.slice(0, cell));
    field.current?.focus();
  };

  return (
    <View>
      <TextInput
        ref={field}
        autoFocus
        value={code}
        onChangeText={onChange}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        autoCapitalize="characters"
        autoCorrect={false}
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        caretHidden
        accessibilityLabel={label}
        style={styles.input}
      />
      <View style={styles.cells} aria-hidden importantForAccessibility="no-hide-descendants">
        {cells.map(cell => {
          const isCurrent = isFocused && cell === code.length;
          return (
            <Pressable
              key={cell}
              tabIndex={-1}
              onPress={() => startFrom(cell)}
              style={[styles.cell, isCurrent && styles.current, isRefused && styles.refused]}
            >
              <DefaultText size={24} color={Colors.white}>
                {code[cell] ?? (isCurrent ? CURSOR : '')}
              </DefaultText>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  input: { position: 'absolute', width: '100%', height: '100%', opacity: 0, fontSize: 16 },
  cells: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  cell: {
    flex: 1,
    maxWidth: 52,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.outlineborder,
  },
  current: { borderColor: Colors.white },
  refused: { borderColor: Colors.darkred },
});
