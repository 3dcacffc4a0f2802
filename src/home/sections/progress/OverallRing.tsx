import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const TRACK = 12;
const ARC = 18;

/** A share of the whole, as the arc of a ring and in words. */
export function OverallRing({ percentage }: { percentage: number }) {
  const radius = Math.trunc(0.16 * useWindowDimensions().width);
  const lineRadius = radius - ARC / 2;
  const length = 2 * Math.PI * lineRadius;
  const circle = { cx: radius, cy: radius, r: lineRadius, fill: 'none' };

  return (
    <View style={[styles.ring, { width: 2 * radius, height: 2 * radius }]}>
      <Svg width={2 * radius} height={2 * radius} style={styles.line}>
        <Circle {...circle} stroke={Colors.cyanPrimary} strokeWidth={TRACK} />
        <Circle
          {...circle}
          stroke={Colors.themeGreen1}
          strokeWidth={ARC}
          strokeDasharray={[(length * percentage) / 100, length]}
        />
      </Svg>
      {/* Rounded down: only a bracket without an open milestone is at 100. */}
      <DefaultText size={FONT_SIZE.SMALL} color={Colors.themeGreen}>{`${Math.floor(percentage)}%`}</DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  /** From the top, as a clock does. */
  line: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
