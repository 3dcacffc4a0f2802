import { StyleSheet } from 'react-native';

import { DefaultText } from '@/components/DefaultText';
import { Touchable } from '@/components/Touchable';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';

/** The lesser of two ways on, under the button. */
export function TextLink({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Touchable style={styles.link} onPress={onPress} accessibilityLabel={text}>
      <DefaultText style={OnBoardStyles.onBoardLargeMed}>{text}</DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', minWidth: 120, height: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
