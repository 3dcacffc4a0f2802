/*
 * Draws the number pad: three rows of digits, then a row with the forgotten-PIN key or a blank,
 * the 0 and the delete key. It stores nothing of what is typed; each press goes straight to a
 * callback, and the caller builds the PIN.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { lockTexts } from '@/auth/lock/lockTexts';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { hideFromRecording } from '@/platform/hideFromRecording';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

/**
 * The 0 is left out because it shares its row with two other keys. The first digit of each row
 * serves as that row's React key.
 */
const digitRows = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
];

type Props = {
  onKey: (digit: string) => void;
  onDelete: () => void;
  /** Without it, the key in the corner stays blank. */
  onForgot?: () => void;
};

export function PinKeys({ onKey, onDelete, onForgot }: Props) {
  const { width } = useWindowDimensions();
  // Follows the current window width: at 400 a key is 72 by 72 with a radius of 36, half its side,
  // which makes it a circle.
  const size = { width: width * 0.18, height: width * 0.18, borderRadius: width * 0.09 };

  // The label is both the React key and what a screen reader says, so it must be unique within its
  // row.
  const key = (label: string, onPress: () => void, content: ReactNode, isFilled = false) => (
    <Touchable
      key={label}
      style={[styles.key, size, isFilled && styles.filledKey]}
      onPress={onPress}
      accessibilityLabel={label}
    >
      {content}
    </Touchable>
  );
  const digitKey = (digit: string) =>
    key(digit, () => onKey(digit), <DefaultText size={26}>{digit}</DefaultText>, true);

  // Each row is hidden from recordings, as the keys pressed would give the PIN away. The blank
  // corner key has the full key size to keep the 0 centred under the 8; it is left out of focus
  // and of screen readers.
  return (
    <View>
      {digitRows.map(row => (
        <View key={row[0]} ref={hideFromRecording} style={styles.row}>
          {row.map(digitKey)}
        </View>
      ))}
      <View ref={hideFromRecording} style={styles.row}>
        {onForgot ? (
          key(lockTexts.forgotPin, onForgot, <DefaultText style={styles.forgot}>{lockTexts.forgotPin}</DefaultText>)
        ) : (
          <Touchable
            style={[styles.key, size]}
            onPress={() => onKey('')}
            focusable={false}
            accessible={false}
            aria-hidden
          />
        )}
        {digitKey('0')}
        {key(
          'Delete',
          onDelete,
          <Picture source={ImageIconFiles.BACKSPACE_GREY} style={styles.backspace} resizeMode="contain" />,
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 24, marginBottom: 12 },
  key: { alignItems: 'center', justifyContent: 'center' },
  filledKey: { backgroundColor: Colors.journalViewCardBackground },
  forgot: { textAlign: 'center', color: Colors.themeGreen },
  backspace: { width: 28, height: 28 },
});
