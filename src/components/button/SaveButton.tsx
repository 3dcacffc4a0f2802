import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { Colors } from '@/theme/Colors';

type Props = { text: string; inProg: boolean; disabled?: boolean; onPress: () => void };

/** While something is being saved it says so, and takes no press. */
export function SaveButton({ text, inProg, disabled, onPress }: Props) {
  if (!inProg) return <ButtonPrimary text={text} disabled={disabled} onPress={onPress} />;
  return (
    <View>
      <ButtonPrimary text="Processing" />
      <View style={styles.busy}>
        <ActivityIndicator color={Colors.white} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Beside the word, not over it. */
  busy: { position: 'absolute', top: 0, bottom: 0, right: 24, justifyContent: 'center', pointerEvents: 'none' },
});
