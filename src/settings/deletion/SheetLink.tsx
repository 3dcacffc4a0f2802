/*
 * Shows a centred text button for use in a sheet.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';

/** The way past the button above it. */
export function SheetLink({ text, ...press }: { text: string; onPress: () => void; disabled?: boolean }) {
  // `onPress` and `disabled` go to the Touchable unchanged. The minimum size of 120 by 44 keeps a
  // short word such as 'Skip' easy to hit.
  return (
    <Touchable {...press} style={styles.link}>
      <DefaultText color={Colors.textCol}>{text}</DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', minWidth: 120, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
