/*
 * Draws a fixed scale of three coloured stretches, labelled with the two quartile ages, and a
 * dashed marker for the child's own age. The bars never move: only the age labels and the marker
 * depend on the data. One sentence describes the whole drawing for screen readers, because its
 * separate texts would make little sense when read one by one. All coordinates belong to a box of
 * 343 by 99 that is scaled as a whole.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { G, Line, Rect, Text } from 'react-native-svg';

import { ageLabel, progressMapper } from '@/milestones/detail/ageScale';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Age = number | null | '';

type Props = {
  /** The ages in days by which a quarter and three quarters of all children show the milestone. */
  start?: Age;
  end?: Age;
  /** The child's age in days when it did. */
  completion?: Age;
  /** The marker's colour. */
  color?: string;
};

/** When children usually reach a milestone, and when this child did. */
export function MilestoneProgressBar({ start, end, completion, color = Colors.themeGreen1 }: Props) {
  // Tests the type and not the truth of the value, so that 0, which stands for birth, still gets a
  // scale.
  if (typeof start !== 'number' || typeof end !== 'number') return null;
  // Ages below 1, null and '' give no marker and no words about the child. The offset is a shift
  // and not a position: the line is drawn at 86.5, so an offset of 100 puts it at 186.5.
  const offset = completion && completion >= 1 ? progressMapper(start, completion, end) : undefined;
  const description = `Half of all children start between ${spoken(start)} and ${spoken(end)}.`;
  const ownAge = offset === undefined ? '' : ` Your child: ${spoken(completion)}.`;

  // Later shapes cover earlier ones, so the order of the bars matters. What stays in sight is the
  // second from 0 to 86, the third from 86 to 258 and the first from there to 343; the overlap
  // fills the corners beside the rounded ends.
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={description + ownAge} style={styles.scale}>
      <Svg width="100%" height="100%" viewBox="0 0 343 99">
        <Rect y={98} width={343} height={1} fill="#F4F4F4" />
        <Label x={70.4707} y={86.7272} text={ageLabel(start)} />
        <Label x={235.299} y={86.7272} text={ageLabel(end)} />
        <Bar from={0} to={343} color={Colors.mileOverdueBgColor} />
        <Bar from={0} to={164} color={Colors.cyanPrimary} />
        <Bar from={86} to={258} color={Colors.themeGreen} />
        <Label x={127.502} y={58.2272} text="50% of children" color={Colors.white} />
        {offset !== undefined && (
          <G transform={`translate(${offset} 0)`}>
            <Line x1={86.5} x2={86.5} y1={66.5} y2={28.5} stroke={color} strokeDasharray="2 2" strokeLinecap="round" />
            <Label x={66.441} y={20.7272} text={ageLabel(completion)} color={color} font={FONT_TYPE.BOLD} />
          </G>
        )}
        <Rect width={343} height={1} fill="#F4F4F4" />
        <Label x={32.3682} y={57.2728} text="25%" size={10} color={Colors.themeGreen} />
        <Label x={289.368} y={57.2728} text="25%" size={10} color={Colors.mileOverdueLabelColor} />
      </Svg>
    </View>
  );
}

/**
 * A radius of 13 is half the height of 26, which makes the ends half circles.
 */
function Bar({ from, to, color }: { from: number; to: number; color: string }) {
  return <Rect x={from} y={41} width={to - from} height={26} rx={13} fill={color} />;
}

type LabelProps = { x: number; y: number; text: string; color?: string; size?: number; font?: string };

/**
 * As in any SVG text, x is the left edge and y the baseline, so a longer text grows to the right
 * and isn't centred again.
 */
function Label({ x, y, text, color = Colors.textPrimary, size = 12, font = FONT_TYPE.MEDIUM }: LabelProps) {
  return (
    <Text x={x} y={y} fill={color} fontSize={size} fontFamily={font}>
      {/* Drawings drop the blanks that a text starts with. */}
      {text.replaceAll(' ', '\u00A0')}
    </Text>
  );
}

/**
 * Writes out the units for the ear: "1m 14d" becomes "1 months 14 days". Only the first m and the
 * first d are replaced, which is enough for one of each. An age whose label is blank, such as 0,
 * is spoken as birth.
 */
const spoken = (age?: Age) => ageLabel(age).trim().replace('m', ' months').replace('d', ' days') || 'birth';

/** Smaller on a phone that is narrower. */
const styles = StyleSheet.create({ scale: { width: '100%', maxWidth: 343, aspectRatio: 343 / 99 } });
