/*
 * Takes a clinic code through one nearly invisible text field and draws its characters in a row of
 * cells above it. The code belongs to the caller: typing and pressing a cell both go through
 * onChange, and the cells show what comes back as code. Only the focus is kept here, to mark the
 * cell that is next.
 */
import { type RefObject, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';

import { CLINIC_CODE_LENGTH } from '@/components/invite/inviteClinic';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';

const CURSOR = '__';
/**
 * The indexes from 0 to one below the code's length; they serve as keys and as positions in the
 * code.
 */
const cells = Array.from({ length: CLINIC_CODE_LENGTH }, (_, index) => index);

type Props = {
  /**
   * Owned by the caller, so that it can focus the field too.
   */
  field: RefObject<TextInput | null>;
  label: string;
  code: string;
  /**
   * Marks all cells at once, not a single character.
   */
  isRefused: boolean;
  /**
   * Gets the text as the field reports it; limiting its length or characters is up to the caller.
   */
  onChange: (code: string) => void;
};

/** One field that looks like six. It lies unseen under the cells. */
export function CodeField({ field, label, code, isRefused, onChange }: Props) {
  const [isFocused, setFocused] = useState(false);

  // Pressing a filled cell drops its character and all after it: with ABCDEF, the cell at index 2
  // leaves AB, and typing goes on in that cell.
  const startFrom = (cell: number) => {
    onChange(code.slice(0, cell));
    // The press lands on the cell and not on the field, so the keyboard has to be called up here.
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
          // With three characters typed, the cell at index 3 is current. A full code has no
          // current cell, since its length is beyond the last index.
          const isCurrent = isFocused && cell === code.length;
          // The refused style stands after the current one, so its border colour wins where both
          // apply. The cells stay out of the tab order and hidden from screen readers, which meet
          // the one labelled field instead.
          return (
            <Pressable
              key={cell}
              tabIndex={-1}
              onPress={() => startFrom(cell)}
              style={[
                styles.cell,
                cell >= code.length && styles.empty,
                isCurrent && styles.current,
                isRefused && styles.refused,
              ]}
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

/**
 * The row itself takes no touches, so those in its gaps fall through to the field, while filled
 * cells still get theirs.
 */
const styles = StyleSheet.create({
  // An iPhone hands no touch to what can't be seen at all.
  input: { position: 'absolute', width: '100%', height: '100%', opacity: 0.02, fontSize: 16 },
  cells: { flexDirection: 'row', justifyContent: 'center', gap: 8, pointerEvents: 'box-none' },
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
  /** Touches reach the field below, with the phone's own way to paste. */
  empty: { pointerEvents: 'none' },
  current: { borderColor: Colors.white },
  refused: { borderColor: Colors.darkred },
});
