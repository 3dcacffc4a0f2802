import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';

/** Dims the whole of its parent and takes all touches while something is under way. */
export function ProgressLoader() {
  return (
    <View style={styles.overlay}>
      <ActivityIndicator size="large" color={Colors.themeGreen} accessibilityLabel="Loading" />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    zIndex: 1,
    elevation: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.blurBackGround,
  },
});
