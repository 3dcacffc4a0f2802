/*
 * Shows a spinner with a loading text, centred in whatever height the parent gives, since flex: 1
 * fills the parent and justifyContent centres the content within it.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { journeyTexts } from '@/milestones/journey/journeyTexts';
import { Colors } from '@/theme/Colors';

export function JourneyWaiting() {
  return (
    <View style={styles.page}>
      <ActivityIndicator size="large" color={Colors.themeGreen} />
      <DefaultText style={styles.text}>{journeyTexts.loading}</DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 24, padding: 32 },
  text: { textAlign: 'center', lineHeight: 20 },
});
