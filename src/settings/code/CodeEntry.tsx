import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { listenToCopiedText } from '@/platform/clipboard';
import { hideFromRecording } from '@/platform/hideFromRecording';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

export const CODE_LENGTH = 4;
const anyCode = /^\d{4}$/;
const places = Array.from({ length: CODE_LENGTH }, (_, place) => place);

type Props = { code: string; onChange: (code: string) => void; onResend: () => void };

/** Takes a one-time code, typed, pasted or filled in from the message, and offers to send another. */
export function CodeEntry({ code, onChange, onResend }: Props) {
  const [isFocused, setFocused] = useState(false);
  const current = Math.min(code.length, CODE_LENGTH - 1);

  const fill = useEffectEvent((text: string) => {
    if (anyCode.test(text)) onChange(text);
  });
  const isEmpty = code === '';
  useEffect(() => (isEmpty ? listenToCopiedText(text => fill(text)) : undefined), [isEmpty]);

  return (
    <>
      <View ref={hideFromRecording} style={styles.boxes}>
        {places.map(place => (
          <View key={place} style={[styles.box, isFocused && place === current && styles.current]}>
            <DefaultText size={FONT_SIZE.XX_LARGE}>{code[place]}</DefaultText>
          </View>
        ))}
        {/* One field over all boxes: phones fill a code into a single one. */}
        <TextInput
          value={code}
          onChangeText={text => onChange(text.replace(/\s/g, '').slice(0, CODE_LENGTH))}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          accessibilityLabel="Code"
          keyboardType="phone-pad"
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          caretHidden
          style={[styles.field, withoutRing]}
        />
      </View>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.again}>
        Didn't receive a code?{' '}
        <DefaultText color={Colors.themeGreen} style={styles.link} onPress={onResend}>
          Resend
        </DefaultText>
      </DefaultText>
    </>
  );
}

// The current box shows the focus. A style sheet would be weaker than the app's own ring.
const withoutRing = { outlineWidth: 0, boxShadow: 'none' };

const styles = StyleSheet.create({
  boxes: { alignSelf: 'center', flexDirection: 'row', gap: 12 },
  box: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderColor,
    backgroundColor: Colors.inputBackground,
  },
  current: { borderColor: Colors.themeGreen },
  // Not transparent as a whole: iPhones give no touch to what can't be seen.
  field: { ...StyleSheet.absoluteFill, color: Colors.transparent, fontSize: 16 },
  again: { textAlign: 'center', lineHeight: 32 },
  link: { textDecorationLine: 'underline' },
});
