/*
 * Draws a score as a round marker beside a bar of three coloured parts. Points become heights by
 * one linear rule, used for the parts and the marker alike, so they stay in step. The brackets
 * have to rise, start at 0 and end at max for the parts to fill the bar.
 */
import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { markerColor } from '@/reports/pieces/scoreScale';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const HEIGHT = 250;
/**
 * Matched to the brackets by index. The first is undefined because the base has no part below it.
 */
const segmentColors = [undefined, Colors.themeRed, Colors.themeGreen, Colors.loaderBg];

type Props = {
  result: number;
  /** The base, and the upper ends of the three parts. */
  brackets: readonly [number, number, number, number];
  label: string;
  max: number;
};

/** A score on a bar that fills from the bottom up. */
export function VerticalScale({ result, brackets, label, max }: Props) {
  // With a max of 60, a value of 30 comes to 125, half of the bar.
  const heightOf = (value: number) => (value * HEIGHT) / max;
  const parts = brackets.map((point, index) => ({ point, color: segmentColors[index] }));

  // Dropping the base shifts the index by one, so brackets[index] is the lower end of a part.
  // Brackets 0, 15.64, 30 and 60 give heights of about 65.2, 59.8 and 125, together 250. Screen
  // readers get the scale as one element.
  return (
    <View style={styles.scale} accessible accessibilityLabel={`${label}: ${result} of ${max}`}>
      <View style={styles.bar}>
        {parts.slice(1).map(({ point, color }, index) => (
          <View key={color} style={{ height: heightOf(point - brackets[index]), backgroundColor: color }} />
        ))}
      </View>
      <View style={[styles.marker, { bottom: heightOf(result) - 12, backgroundColor: markerColor(parts, result) }]} />
      <DefaultText size={FONT_SIZE.SMALL} style={styles.label}>
        {label}
      </DefaultText>
    </View>
  );
}

/**
 * Room for the label below the bar. The marker has it as bottom margin, so that its position
 * counts from the foot of the bar.
 */
const LABEL = 36;
/** So far the marker of the most points stands out. */
const ABOVE = 20;

/**
 * At the most points the marker begins 12 below the top of the bar and is 32 high, so 20 stand
 * out, which is the padding at the top.
 */
const styles = StyleSheet.create({
  scale: { alignItems: 'center', height: ABOVE + HEIGHT + LABEL, paddingTop: ABOVE },
  bar: { width: 16, height: HEIGHT, borderRadius: 8, overflow: 'hidden', flexDirection: 'column-reverse' },
  marker: {
    position: 'absolute',
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: 4,
    borderColor: Colors.themeGreenLight,
    marginBottom: LABEL,
  },
  label: { marginTop: 18 },
});
