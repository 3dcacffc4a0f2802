/*
 * Lets a range of minutes be set by dragging, by arrow keys or by accessibility actions. The range
 * belongs to the parent: a thumb turns its movement into a stepped, limited value,
 * `onRangeSelected` reports it along with the other end, and the thumb moves when the new props
 * arrive. Positions depend on a width measured at layout. Until then it is 0, and drags are
 * ignored.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useArrowKeys } from '@/components/carousel/useArrowKeys';
import { DefaultText } from '@/components/text/DefaultText';
import { wholeRange } from '@/library/activities/filters/activityFilters';
import { DragView } from '@/platform/DragView';
import { forAppAlone } from '@/platform/gestureStyles';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = { from: number; to: number; onRangeSelected: (from: number, to: number) => void };

const { DurationMin: MIN, DurationMax: MAX } = wholeRange;
/**
 * The thumbs snap to this step, and it is also the least distance between them.
 */
const STEP = 5;
const THUMB = 24;

/** Two thumbs on one rail, for the minutes that the parent has. */
export function RangeSlider({ from, to, onRangeSelected }: Props) {
  // The distance a thumb can travel, not the full width: an area of 324 leaves 300, because the
  // thumb itself takes up 24.
  const [width, setWidth] = useState(0);
  // With a width of 300, 15 minutes lie at 75. Dividing by `MAX` alone is right only while the
  // range begins at 0.
  const place = (minutes: number) => (minutes / MAX) * width;

  return (
    <View>
      <View style={styles.area} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width - THUMB)}>
        <View style={styles.rail} />
        <View style={[styles.rail, styles.selected, { left: place(from) + THUMB / 2, width: place(to - from) }]} />
        <Thumb
          name="Shortest"
          value={from}
          // A step apart, neither thumb can hide the other.
          limits={[MIN, to - STEP]}
          width={width}
          onChange={minutes => onRangeSelected(minutes, to)}
        />
        <Thumb
          name="Longest"
          value={to}
          limits={[from + STEP, MAX]}
          width={width}
          onChange={minutes => onRangeSelected(from, minutes)}
        />
      </View>
      <View style={styles.labels}>
        <DefaultText type={FONT_TYPE.REGULAR}>{`${from} min`}</DefaultText>
        <DefaultText type={FONT_TYPE.REGULAR}>{`${to}${to === MAX ? '+' : ''} min`}</DefaultText>
      </View>
    </View>
  );
}

type ThumbProps = {
  name: string;
  value: number;
  limits: readonly [number, number];
  width: number;
  onChange: (minutes: number) => void;
};

function Thumb({ name, value, limits: [least, most], width, onChange }: ThumbProps) {
  // The value at the start of the drag. `dx` is added to this and not to `value`, which changes
  // during the drag, or the distance already covered would count again.
  const grabbedAt = useRef(value);
  const moveTo = (minutes: number) => {
    // Rounds first, then limits. Grabbed at 10 with a width of 300, a `dx` of 80 gives 26 and so
    // 25; a `dx` of 200 gives 50, which a limit of 40 holds at 40.
    const next = Math.min(most, Math.max(least, Math.round(minutes / STEP) * STEP));
    // Small movements within the same step are not reported.
    if (next !== value) onChange(next);
  };
  // Keys and accessibility actions share the rounding and limits of a drag, so a step beyond a
  // limit does nothing.
  const step = (by: 1 | -1) => moveTo(value + by * STEP);
  const keys = useArrowKeys(true, step);

  return (
    <DragView
      way="sideways"
      onStart={() => {
        // Has to be set at each start, since `useRef` takes its argument only on the first render.
        grabbedAt.current = value;
      }}
      onMove={({ dx }) => width > 0 && moveTo(grabbedAt.current + (dx / width) * MAX)}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={name}
      aria-valuemin={least}
      aria-valuemax={most}
      aria-valuenow={value}
      aria-valuetext={`${value} min`}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      style={[styles.reach, forAppAlone, { left: (value / MAX) * width - REACH }]}
      {...keys}
    >
      <View style={styles.thumb} />
    </DragView>
  );
}

/**
 * Padding around the thumb that widens the touch area to 24 + 2 * 10 = 44, the height of `area`.
 * The thumb's `left` subtracts it again, so that the circle stays centred on its place on the
 * rail.
 */
const REACH = 10;
/**
 * `selected` clears the `right` that it would take over from `rail`, so that its own `left` and
 * `width` decide its extent.
 */
const styles = StyleSheet.create({
  area: { height: 44, justifyContent: 'center' },
  rail: {
    position: 'absolute',
    left: THUMB / 2,
    right: THUMB / 2,
    height: 3,
    borderRadius: 2,
    backgroundColor: Colors.cyanPrimary,
  },
  selected: { right: undefined, backgroundColor: Colors.themeGreen },
  reach: { position: 'absolute', padding: REACH, cursor: 'pointer' },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 5,
    borderColor: Colors.cyanPrimary,
    backgroundColor: Colors.themeGreen,
  },
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
});
