/*
 * Provides the parts from which a milestone map is put together: the names of the areas, a column
 * of squares for an age, and the legend. Names and columns are drawn separately and meet only
 * because both work out a row's height from the same size and gap. One table of windows colours
 * the squares as well as the legend.
 */
import { StyleSheet, View } from 'react-native';

import { milestones, milestonesItems } from '@/classic/clinical/ClinicalCardData';
import { type Column, SHOWN } from '@/classic/clinical/progressColumns';
import { Enums } from '@/common/Enums';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { EARLY, IN_WINDOW, DELAYED } = Enums.BehaviourWindow;
/**
 * The order here is the order of the legend, and a colour changed here changes in the squares too.
 */
const windows = [
  { value: DELAYED, color: Colors.themeRed, label: 'Overdue' },
  { value: IN_WINDOW, color: Colors.loaderBg, label: 'In Window' },
  { value: EARLY, color: Colors.themeGreen, label: 'Early' },
];

/**
 * A status of null, or one that is not in the table, gives a grey square, for which the legend has
 * no entry.
 */
const getProgressResult = (status: number | null) =>
  windows.find(({ value }) => value === status)?.color ?? Colors.emptyGreyBox;

const NAMES = 76;
/**
 * The margin on each side of a square, so a square takes its size plus 4 in both directions. A
 * width of 276 leaves 200 beside the names; if five columns were shown, each would get 40 and its
 * square 36.
 */
const GAP = 2;

/** The side of the squares with which a card's columns and the names fill a width. */
export const squareFor = (width: number) => Math.floor((width - NAMES) / SHOWN) - 2 * GAP;

/** The names of the rows */
export function AreaNames({ size }: { size: number }) {
  // A name is as high as a square with both its margins, which keeps the rows level.
  return (
    <View>
      {milestonesItems.map(area => (
        <View key={area} style={[styles.name, { height: size + 2 * GAP }]}>
          <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.SMALL} color={Colors.themeGreen}>
            {milestones[area]}
          </DefaultText>
        </View>
      ))}
    </View>
  );
}

/** One age: a square for each area, and the age under them. */
export function ProgressColumn({ column, size }: { column: Column; size: number }) {
  // A status does not say which area it belongs to: its place in the list does, so the list must
  // follow the order of `milestonesItems`. Squares under 34 get a smaller age text, to keep it
  // from outgrowing the column.
  return (
    <View style={styles.column}>
      {column.status.map((status, row) => (
        <View
          key={row}
          style={{ width: size, height: size, margin: GAP, backgroundColor: getProgressResult(status) }}
        />
      ))}
      <DefaultText size={size < 34 ? FONT_SIZE.EXTRA_EXTRA_SMALL : FONT_SIZE.EXTRA_SMALL} color={Colors.themeGreen}>
        {column.age}
      </DefaultText>
    </View>
  );
}

/**
 * The size is that of the samples alone and need not match the squares of a grid.
 */
export function ProgressLegend({ size }: { size: number }) {
  return (
    <View style={styles.legend}>
      {windows.map(({ color, label }) => (
        <View key={label} style={styles.entry}>
          <View style={{ width: size, height: size, backgroundColor: color }} />
          <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL}>
            {label}
          </DefaultText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  name: { justifyContent: 'center', width: NAMES },
  column: { alignItems: 'center' },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
