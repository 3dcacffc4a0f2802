/*
 * Draws a score on a horizontal scale whose coloured parts are as wide as the ranges they stand
 * for. The brackets drive everything: their points give the widths, their colours fill the bar and
 * the pin, and their labels make up the optional legend. The pin sits above the bar and takes its
 * colour and its place from the score scale helpers. To a screen reader the whole scale is one
 * element that reads the score out of the maximum.
 */
import { StyleSheet, View } from 'react-native';

import { NOT_AVAILABLE } from '@/common/utils/screening';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { type Bracket, markerColor, markerOffset } from '@/reports/pieces/scoreScale';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

/**
 * One size for the icon, its box and the least width of the words above, so that short words stay
 * centred over the pin.
 */
const PIN = 60;

/**
 * The brackets must come in rising order of their points, with the opening one first, because each
 * width is the difference between two neighbours.
 */
type Props = {
  maxValue: number;
  brackets: readonly Bracket[];
  /** From 0 to `maxValue`; without one there is no pin. */
  score?: number | null;
  /**
   * Adds a row with a dot and a label for each coloured part, below the bar.
   */
  showLabels?: boolean;
  /** Written above the pin. */
  graphType?: string;
};

/** A scale in coloured parts, with a pin at the score. */
export function ProgressBar({ maxValue, brackets, score, showLabels = false, graphType }: Props) {
  // The opening bracket has no part of its own. Dropping it shifts the index by one, so that
  // brackets[index] is where parts[index] begins. Points of 0, 3, 8 and 20 give three parts with
  // flex values of 3, 5 and 12.
  const parts = brackets.slice(1);

  return (
    <View
      style={styles.scale}
      accessible
      accessibilityLabel={score == null ? NOT_AVAILABLE : `${score} of ${maxValue}`}
    >
      {score != null && <Pin maxValue={maxValue} brackets={brackets} score={score} graphType={graphType} />}
      <View style={styles.bar}>
        {parts.map((bracket, index) => (
          <View
            key={bracket.point}
            style={[
              { flex: bracket.point - brackets[index].point, backgroundColor: bracket.color },
              index === 0 && styles.first,
              index > 0 && index === parts.length - 1 && styles.last,
            ]}
          />
        ))}
      </View>
      {showLabels &&
        parts.map(({ point, color: dot, label }) => (
          <View key={point} style={styles.legend}>
            <View style={[styles.dot, { backgroundColor: dot }]} />
            <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} style={styles.label}>
              {label}
            </DefaultText>
          </View>
        ))}
    </View>
  );
}

/**
 * The score is a plain number here: the scale mounts the pin after a null check, so a score of 0
 * still gets one.
 */
type PinProps = Omit<Props, 'showLabels' | 'score'> & { score: number };

function Pin({ maxValue, brackets, score, graphType }: PinProps) {
  // On a point shared by two parts the upper one gives the colour; a score outside all parts gives
  // transparent.
  const color = markerColor(brackets, score);
  // Can be negative near the start: 0 of 20 gives -8, which pulls the pin out to the left. The
  // words above it are then moved back to the right.
  const offset = markerOffset(score, maxValue);

  return (
    <View style={[styles.marker, { marginLeft: `${offset}%` }]}>
      {graphType && (
        <DefaultText
          type={FONT_TYPE.BOLD}
          size={10}
          color={Colors.textCol}
          style={[styles.type, offset < 0 && styles.typeAtEdge]}
        >
          {graphType}
        </DefaultText>
      )}
      <View style={styles.pin}>
        <IconComponent type={IconType.MaterialIcons} name="location-on" size={PIN} color={color} />
        <View style={[styles.score, { backgroundColor: color }]}>
          <DefaultText
            color={color === Colors.moderateBarColor ? Colors.textPrimary : Colors.white}
            style={styles.number}
          >
            {score}
          </DefaultText>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  scale: { paddingHorizontal: 6 },
  marker: { alignSelf: 'flex-start', alignItems: 'center' },
  type: { minWidth: PIN, textAlign: 'center' },
  /** The pin may stand out of the box, the words above it not. */
  typeAtEdge: { transform: [{ translateX: 16 }] },
  pin: { width: PIN, height: PIN, alignItems: 'center' },
  score: { position: 'absolute', top: 12, minWidth: 26, alignItems: 'center', paddingHorizontal: 4, borderRadius: 10 },
  number: { fontSize: 14, lineHeight: 20 },
  bar: { flexDirection: 'row', height: 16, marginTop: 7, marginBottom: 8 },
  first: { borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  last: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  legend: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 6 },
  dot: { width: 16, height: 16, borderRadius: 8 },
  label: { flex: 1 },
});
