import { ActivityIndicator, StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';

/** In the place of what is being loaded for the first time. Later, the former results stay until the new ones come. */
export function Waiting() {
  return (
    <ActivityIndicator size="large" color={Colors.themeGreen} accessibilityLabel="Loading" style={styles.spinner} />
  );
}

const styles = StyleSheet.create({ spinner: { margin: 64 } });
