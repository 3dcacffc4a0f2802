import type { ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { Colors } from '@/theme/Colors';

type Props = ComponentProps<typeof ButtonPrimary> & { inProg: boolean };

/** While something is being saved it says so, and takes no press. */
export function SaveButton({ inProg, ...button }: Props) {
  if (!inProg) return <ButtonPrimary {...button} />;
  return (
    <View>
      <ButtonPrimary {...button} text="Processing" disabled={false} onPress={undefined} />
      <View style={styles.busy}>
        <ActivityIndicator color={button.hasOutline ? Colors.themeRed : Colors.white} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Beside the word, not over it. */
  busy: { position: 'absolute', top: 0, bottom: 0, right: 24, justifyContent: 'center', pointerEvents: 'none' },
});
