/*
 * Rates the password anew on each render and shows the result as a coloured bar with a word below
 * it.
 */
import { StyleSheet, View } from 'react-native';

import { passwordStrength, strengthLevels } from '@/components/form/passwordStrength';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** How hard a password is to guess. It only informs. */
export function StrengthBar({ password }: { password: string }) {
  // Counts from 0, as it is also the index into `strengthLevels`.
  const level = passwordStrength(password);
  const { label, color } = strengthLevels[level];

  // Level 0 fills 25% and level 2 fills 75%. An empty password shows neither bar nor word, but the
  // label keeps its height, so the form doesn't jump at the first letter.
  return (
    <View style={styles.block} accessibilityLiveRegion="polite">
      <View style={styles.bar}>
        {password !== '' && <View style={[styles.active, { backgroundColor: color, width: `${(level + 1) * 25}%` }]} />}
      </View>
      <DefaultText size={FONT_SIZE.SMALL} style={[styles.label, { color }]}>
        {password === '' ? '' : label}
      </DefaultText>
    </View>
  );
}

/**
 * The negative margin draws the bar up into the space of 24 below a form field.
 */
const styles = StyleSheet.create({
  block: { marginTop: -12, marginBottom: 16 },
  bar: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: Colors.passwordBarColor },
  active: { height: '100%', borderRadius: 3 },
  label: { marginTop: 4, minHeight: 16, textAlign: 'right' },
});
