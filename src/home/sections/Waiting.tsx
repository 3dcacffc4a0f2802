/*
 * Draws pale blocks in the rough shape of content that is still loading, hidden from screen
 * readers because they say nothing.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';

/** Keeps the place of the activity of the day. */
export function ActivityWaiting() {
  return (
    <View style={styles.activity} aria-hidden>
      <View style={[styles.line, { width: '35%' }]} />
      <View style={[styles.line, styles.title]} />
      <View style={[styles.line, { width: '70%' }]} />
      <View style={[styles.line, styles.button]} />
    </View>
  );
}

/** Keeps the place of the first steps or today's plan. */
export function StepsWaiting() {
  return (
    <View style={styles.steps} aria-hidden>
      <View style={styles.heading} />
      <View style={styles.card} />
      <View style={styles.card} />
      <View style={styles.card} />
    </View>
  );
}

/**
 * Mostly transparent white, so the bars take on the colour of whatever lies behind them.
 */
const light = 'rgba(255, 255, 255, 0.12)';

/**
 * In the activity, title and button come after line in the style arrays, so their height of 44
 * replaces its 16. The cards of the steps are indented by 30, the heading is not.
 */
const styles = StyleSheet.create({
  activity: { alignItems: 'center', gap: 12, paddingHorizontal: 24, paddingBottom: 60 },
  line: { height: 16, borderRadius: 8, backgroundColor: light },
  title: { width: '80%', height: 44 },
  button: { width: '67%', height: 44, borderRadius: 30, marginTop: 12 },
  steps: { gap: 12, paddingHorizontal: 16 },
  heading: { width: '45%', height: 24, borderRadius: 8, backgroundColor: Colors.timelinePostBg },
  card: { height: 110, marginLeft: 30, borderRadius: 14, backgroundColor: Colors.timelinePostBg },
});
