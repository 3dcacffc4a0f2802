import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';

/** The foot of the green header, on which a page's own tabs lie. */
export function TabBand({ children }: { children: ReactNode }) {
  return <View style={styles.band}>{children}</View>;
}

const styles = StyleSheet.create({
  band: {
    paddingVertical: 14,
    borderBottomLeftRadius: 17,
    borderBottomRightRadius: 17,
    backgroundColor: Colors.themeGreen1,
  },
});
