/*
 * Plots a short series as an SVG line with a value scale on the left and labels beneath. Two
 * functions map a point's index and its value to pixels, and scale, line, dots and callout all go
 * through them, so they stay aligned. A press only reports the index; which callout stands is up
 * to the caller.
 */
import Svg, { Circle, G, Polygon, Polyline, Text } from 'react-native-svg';

import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const SEGMENTS = 6;
const MARGIN = { left: 56, right: 36, top: 16, bottom: 32 };
/** Between a point and the middle of its callout */
const DISTANCE = 30;
const DISC = 11;
const text = { fontFamily: FONT_TYPE.BOLD, textAnchor: 'middle' } as const;

type Callout = { point: number; text: string; increase: string; isBelow: boolean };
type Props = {
  labels: readonly string[];
  values: readonly number[];
  unit: string;
  width: number;
  height: number;
  onPress: (point: number) => void;
  callout?: Callout;
};

/** One line over a few ages; a press on a point tells its value. */
export function LineChart({ labels, values, unit, width, height, onPress, callout }: Props) {
  const lowest = Math.min(...values);
  const range = Math.max(...values) - lowest;
  // Spreads the points evenly by index, whatever the labels say, and takes two values or more.
  // Nine values at a width of 480 stand 48.5 apart, from 56 to 444.
  const x = (point: number) => MARGIN.left + (point * (width - MARGIN.left - MARGIN.right)) / (values.length - 1);
  // SVG counts downwards, hence the subtraction. For values from 5 to 32 at a height of 280, 5
  // lands at 248 and 32 at 16.
  const y = (value: number) =>
    height - MARGIN.bottom - ((value - lowest) * (height - MARGIN.top - MARGIN.bottom)) / range;
  // Six segments need seven marks: from 5 to 32 they are 4.5 apart, and only the printed text is
  // rounded.
  const steps = Array.from({ length: SEGMENTS + 1 }, (_, step) => lowest + (step * range) / SEGMENTS);

  return (
    <Svg width={width} height={height}>
      {steps.map(value => (
        <Text key={value} {...text} x={MARGIN.left / 2} y={y(value) + 4} fontSize={12} fill={Colors.themeGreen}>
          {`${Math.round(value)} ${unit}`}
        </Text>
      ))}
      {labels.map((label, point) => (
        <Text key={label} {...text} x={x(point)} y={height - 10} fontSize={12} fill={Colors.themeGreen}>
          {label}
        </Text>
      ))}
      <Polyline
        points={values.map((value, point) => `${x(point)},${y(value)}`).join(' ')}
        fill="none"
        stroke="rgba(44, 168, 143, 1)"
        strokeWidth={2}
      />
      {values.map((value, point) => (
        <G key={point} onPress={() => onPress(point)}>
          <Circle cx={x(point)} cy={y(value)} r={18} fill={Colors.transparent} />
          <Circle cx={x(point)} cy={y(value)} r={4} fill={Colors.themeRed} />
        </G>
      ))}
      {callout && <CalloutDisc {...callout} x={x(callout.point)} y={y(values[callout.point])} />}
    </Svg>
  );
}

function CalloutDisc({ x, y, text: value, increase, isBelow }: Callout & { x: number; y: number }) {
  const side = isBelow ? 1 : -1;
  const middle = y + side * DISTANCE;
  // The base sits 3 inside the disc so that no gap shows. For a point at 100 with the callout
  // above it, the middle is 70, the base 78 and the tip 90.
  const edge = middle - side * (DISC - 3);
  return (
    <G>
      <Polygon points={`${x - 7},${edge} ${x + 7},${edge} ${x},${edge - side * 12}`} fill={Colors.themeRed} />
      <Circle cx={x} cy={middle} r={DISC} fill={Colors.themeRed} />
      <Text {...text} x={x} y={middle + 4} fontSize={10} fill={Colors.white}>
        {value}
      </Text>
      <Text {...text} x={x + DISC + 12} y={middle + 4} fontSize={10} fill={Colors.themeRed}>
        {increase}
      </Text>
    </G>
  );
}
