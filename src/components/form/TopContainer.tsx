import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** The title box above the white panel of a form screen. */
export function TopContainer({ children }: PropsWithChildren) {
  return <View style={styles.box}>{children}</View>;
}

const styles = StyleSheet.create({
  box: { flex: 1, padding: 16, justifyContent: 'center' },
});
