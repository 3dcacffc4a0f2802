/*
 * Draws a vertical dotted line as a single dashed SVG stroke, placed absolutely within its parent.
 * Its height is either counted in dots or taken from the parent.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import { Colors } from '@/theme/Colors';
import { responsivePercentage } from '@/theme/responsive';

const WIDTH = 2;
const DOT_HEIGHT = responsivePercentage(1.2);
const MARGIN = 2;

type Props = {
  /** Without a number the column is as long as its parent is high. */
  numberOfDots?: number;
  conStyle?: StyleProp<ViewStyle>;
};

/** One drawing, however many dots it has. */
export function DottedProgressBar({ numberOfDots, conStyle }: Props) {
  // Each dot takes its own height plus a margin above and below. The line starts one margin down
  // and its gaps are two margins long, so the last dot fits whole, with one margin left under it.
  const height = numberOfDots === undefined ? '100%' : numberOfDots * (DOT_HEIGHT + 2 * MARGIN);
  return (
    <View style={[styles.column, numberOfDots === undefined && styles.whole, conStyle]}>
      <Svg width={WIDTH} height={height}>
        <Line
          x1={WIDTH / 2}
          x2={WIDTH / 2}
          y1={MARGIN}
          y2="100%"
          stroke={Colors.gray}
          strokeWidth={WIDTH}
          strokeDasharray={[DOT_HEIGHT, 2 * MARGIN]}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', top: 10, left: 9 + MARGIN },
  whole: { bottom: 0 },
});
