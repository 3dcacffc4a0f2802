/*
 * Draws a centred line of green text that screen readers announce as a link, and passes the tap to
 * the caller.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** A way from one account form to another. */
export function FormLink({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Touchable style={styles.link} onPress={onPress} accessibilityRole="link" accessibilityLabel={text}>
      <DefaultText size={FONT_SIZE.LARGE} color={Colors.themeGreen}>
        {text}
      </DefaultText>
    </Touchable>
  );
}

/**
 * Centring itself makes the link only as wide as its text plus 24, so taps beside it do nothing;
 * 44 keeps it high enough for a finger.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 12, marginBottom: 8 },
});
