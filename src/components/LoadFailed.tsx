/*
 * Shows a message and a button that calls `onRetry`; it keeps no state, so the parent has to take
 * it away once loading works.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { DefaultText } from '@/components/DefaultText';
import { PillButtonPrimary } from '@/components/PillButtonPrimary';
import { Colors } from '@/theme/Colors';

/**
 * `style` comes after the own style of the notice and can replace its padding or growth.
 */
type Props = { text: string; onRetry: () => void; style?: StyleProp<ViewStyle> };

/** Stands in the place of what couldn't be loaded. */
export function LoadFailed({ text, onRetry, style }: Props) {
  return (
    <View style={[styles.notice, style]}>
      <DefaultText style={styles.text}>{text}</DefaultText>
      <PillButtonPrimary text="Try again" bgColor={Colors.themeGreen1} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, justifyContent: 'center', gap: 24, padding: 32 },
  text: { textAlign: 'center', lineHeight: 20 },
});
