/*
 * Renders a text that can be pressed, in white, so it belongs on a green page.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';

/** The lesser of two ways on, under the button. */
export function TextLink({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Touchable style={styles.link} onPress={onPress} accessibilityLabel={text}>
      <DefaultText style={OnBoardStyles.onBoardLargeMed}>{text}</DefaultText>
    </Touchable>
  );
}

/**
 * Height and least width give even a short word an area that is easy to hit, wider than its
 * letters.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'center', minWidth: 120, height: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
