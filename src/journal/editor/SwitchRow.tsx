/*
 * Lays out a switch with its text and an icon that opens an explanation. The row keeps no value
 * itself: `value` comes in and a change goes out through `onValueChange`. `explain` is exported
 * because the second editor page explains its heading in the same way, without a switch.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { SwitchItem } from '@/components/form/SwitchItem';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';

type Explanation = { heading: string; body: string; buttonText: string };

export function explain({ heading, body, buttonText }: Explanation): void {
  showAlert(heading, body, [{ text: buttonText }]);
}

type Props = { text: string; explanation: Explanation; value: boolean; onValueChange: (value: boolean) => void };

/** A choice that needs a word of explanation. */
export function SwitchRow({ text, explanation, value, onValueChange }: Props) {
  return (
    <View style={styles.row}>
      <ImageIcon
        source={ImageIconFiles.INFO}
        size={18}
        onPress={() => explain(explanation)}
        accessibilityLabel={`About “${text}”`}
      />
      <DefaultText style={styles.text}>{text}</DefaultText>
      <SwitchItem value={value} onValueChange={onValueChange} accessibilityLabel={text} />
    </View>
  );
}

/**
 * The text takes the free width, which keeps the switch at the right end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  text: { flex: 1 },
});
