/*
 * Two plain notices for a journey that is loading or could not be loaded, built on one shared
 * style that can be stretched to the whole page.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/DefaultText';
import { PillButtonPrimary } from '@/components/PillButtonPrimary';
import { journeyTexts } from '@/milestones/journey/journeyTexts';
import { Colors } from '@/theme/Colors';

export function JourneyWaiting() {
  return (
    <View style={[styles.notice, styles.whole]}>
      <ActivityIndicator size="large" color={Colors.themeGreen} />
      <DefaultText style={styles.text}>{journeyTexts.loading}</DefaultText>
    </View>
  );
}

/** Fills the page, or stands above the map that was there before. */
export function JourneyFailed({ isAlone, onRetry }: { isAlone: boolean; onRetry: () => void }) {
  // When isAlone is false the style list holds false, which React Native skips, so the notice
  // keeps its natural height and leaves the rest to the map.
  return (
    <View style={[styles.notice, isAlone && styles.whole]}>
      <DefaultText style={styles.text}>{journeyTexts.notLoaded}</DefaultText>
      <PillButtonPrimary text={journeyTexts.retry} bgColor={Colors.themeGreen1} onPress={onRetry} />
    </View>
  );
}

/**
 * paddingTop overrides the general padding at the top edge alone: 80 there, 32 on the other sides.
 */
const styles = StyleSheet.create({
  notice: { gap: 24, padding: 32, paddingTop: 80 },
  whole: { flex: 1, justifyContent: 'center' },
  text: { textAlign: 'center', lineHeight: 20 },
});
