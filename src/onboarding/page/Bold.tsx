/*
 * Sets a run of text in the semi-bold font, underlined on request; nested in another Text, it
 * inherits that one's size and colour.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text } from 'react-native';

import { FONT_TYPE } from '@/theme/Fonts';

/** A stressed run within a text. */
export function Bold({ isUnderlined = false, children }: PropsWithChildren<{ isUnderlined?: boolean }>) {
  // Without the underline the second entry is false, which React Native skips in a style list.
  return <Text style={[styles.bold, isUnderlined && styles.underlined]}>{children}</Text>;
}

const styles = StyleSheet.create({
  bold: { fontFamily: FONT_TYPE.SEMI_BOLD },
  underlined: { textDecorationLine: 'underline' },
});
