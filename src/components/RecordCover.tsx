import { createContext, use } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';

/** Whether the child's record must not be seen or touched until the parent has unlocked it. */
export const IsRecordCovered = createContext(false);

/** Drawn last by everything that stands above the screens by itself, so that no open sheet stays readable. */
export function RecordCover() {
  return use(IsRecordCovered) ? <View style={styles.cover} /> : null;
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: Colors.loaderBg },
});
