/*
 * Draws a text in the middle of a row with a thin rule on either side; both rules have `flex: 1`,
 * so they share the remaining width equally and the text stays centred.
 */
import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';

/** Parts two ways to the same end. */
export function OrLine({ text }: { text: string }) {
  return (
    <View style={styles.or}>
      <View style={styles.line} />
      <DefaultText color={Colors.textCol}>{text}</DefaultText>
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  or: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: Colors.borderColor },
});
