/*
 * Shows a line chart of a child's growth with switches above it for the kind of values and for the
 * unit. The switches and the called point are kept as state here, while the line chart only draws
 * what it is given and reports which point was pressed. From that state each render picks the
 * series, the unit's name and the callout.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { LineChart } from '@/classic/clinical/growth/LineChart';
import { type Measure, type Sample, units } from '@/classic/clinical/growth/samples';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';

type Props = {
  measure: Measure;
  sample: Sample;
  width: number;
  height: number;
  /** The point whose value shows at first */
  firstCalled?: number;
};

/** A child's growth by age, as measures in one of two units or as percentiles. */
export function GrowthChart({ measure, sample, width, height, firstCalled }: Props) {
  // The window only decides about scrolling: a chart wider than it can be moved sideways, any
  // other stays put.
  const window = useWindowDimensions();
  const [isPercentile, setPercentile] = useState(false);
  // Kept apart from the choice of percentiles, so the unit survives it: after cm, then Percentile,
  // then Height, the chart is in cm again.
  const [isMetric, setMetric] = useState(false);
  /** The point whose value shows */
  const [called, setCalled] = useState(firstCalled);
  const [imperial, metric] = units[measure];
  // The same key picks the values and, further down, the threshold, so the two cannot come from
  // different series.
  const series = isPercentile ? 'percentiles' : 'measures';
  const values = sample[series];

  // Clears the called point as well, even when the pressed half is already on. Otherwise the
  // callout would stay open and change to the other series' number at that point.
  const show = (inPercentiles: boolean) => {
    setCalled(undefined);
    setPercentile(inPercentiles);
  };

  // The called point is compared with undefined because 0 is a valid point, the first one. Tapping
  // the called point again closes the callout. An increase given by the sample goes before the
  // computed one, and even an empty text counts as given. The callout goes below its point if the
  // value is above the threshold of the series; a value equal to it does not count as above.
  return (
    <View style={styles.chart}>
      <View style={styles.switches}>
        <View style={styles.toggle}>
          <Half text={measure === 'height' ? 'Height' : 'Weight'} isOn={!isPercentile} onPress={() => show(false)} />
          <Half text="Percentile" isOn={isPercentile} onPress={() => show(true)} />
        </View>
        {!isPercentile && (
          <View style={styles.units}>
            <DefaultText color={isMetric ? Colors.textSecondary : Colors.textPrimary}>{imperial}</DefaultText>
            <Touchable
              onPress={() => setMetric(!isMetric)}
              accessibilityRole="switch"
              accessibilityLabel={metric}
              aria-checked={isMetric}
              reach={7}
              style={[styles.track, isMetric && styles.metric]}
            >
              <View style={styles.knob} />
            </Touchable>
            <DefaultText color={isMetric ? Colors.textPrimary : Colors.textSecondary}>{metric}</DefaultText>
          </View>
        )}
      </View>
      <ScrollView horizontal scrollEnabled={width > window.width}>
        <LineChart
          labels={sample.ages}
          values={values}
          unit={isPercentile ? '%' : isMetric ? metric : imperial}
          width={width}
          height={height}
          onPress={point => setCalled(point === called ? undefined : point)}
          callout={
            called === undefined
              ? undefined
              : {
                  point: called,
                  text: `${values[called]}${isPercentile ? '%' : ''}`,
                  increase: sample.increase ?? increaseTo(called, values),
                  isBelow: values[called] > sample.threshold[series],
                }
          }
        />
      </ScrollView>
      <DefaultText style={styles.axis}>Age</DefaultText>
    </View>
  );
}

/**
 * The first point has none before it and gets an empty text; 32 after 22 gives "+10". It can stand
 * below the component because it is only called at render, when the whole module has run.
 */
const increaseTo = (point: number, values: readonly number[]) =>
  point === 0 ? '' : `+${values[point] - values[point - 1]}`;

/**
 * `aria-pressed` tells a screen reader what the colours tell the eye. The two halves share the
 * width of the toggle equally.
 */
function Half({ text, isOn, onPress }: { text: string; isOn: boolean; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} aria-pressed={isOn} style={[styles.half, isOn && styles.on]}>
      <DefaultText color={isOn ? Colors.white : Colors.themeGreen}>{text}</DefaultText>
    </Touchable>
  );
}

/**
 * The knob is moved by alignment alone: the track is 51 wide with a padding of 2, so the knob of
 * 27 travels 20 when `metric` sets it at the far end. The height of 31 is the knob with the
 * padding above and below.
 */
const styles = StyleSheet.create({
  chart: { gap: 12 },
  switches: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 12 },
  toggle: { flexDirection: 'row', width: 178, height: 40, borderRadius: 8, backgroundColor: Colors.switchToggleColor },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  on: { backgroundColor: Colors.themeGreen },
  units: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  track: { width: 51, height: 31, padding: 2, borderRadius: 16, backgroundColor: Colors.themeGreen },
  metric: { alignItems: 'flex-end' },
  knob: { width: 27, height: 27, borderRadius: 14, backgroundColor: Colors.white },
  axis: { textAlign: 'center' },
});
