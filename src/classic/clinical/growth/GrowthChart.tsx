import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { LineChart } from '@/classic/clinical/growth/LineChart';
import { type Measure, type Sample, units } from '@/classic/clinical/growth/samples';
import { DefaultText } from '@/components/DefaultText';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/theme/Colors';

type Props = {
  measure: Measure;
  sample: Sample;
  width: number;
  height: number;
  /** The point whose callout shows at first */
  initial?: number;
};

/** A child's growth by age, as measures in one of two units or as percentiles. */
export function GrowthChart({ measure, sample, width, height, initial }: Props) {
  const [isPercentile, setPercentile] = useState(false);
  const [isMetric, setMetric] = useState(false);
  const [called, setCalled] = useState(initial);
  const [imperial, metric] = units[measure];
  const { ages, measures, percentiles, threshold, increase } = sample;
  const values = isPercentile ? percentiles : measures;

  const show = (inPercentiles: boolean) => {
    setCalled(undefined);
    setPercentile(inPercentiles);
  };
  const growth = (point: number) => increase ?? (point > 0 ? `+${values[point] - values[point - 1]}` : '');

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
      <ScrollView horizontal>
        <LineChart
          labels={ages}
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
                  increase: growth(called),
                  isBelow: values[called] > threshold[isPercentile ? 1 : 0],
                }
          }
        />
      </ScrollView>
      <DefaultText style={styles.axis}>Age</DefaultText>
    </View>
  );
}

function Half({ text, isOn, onPress }: { text: string; isOn: boolean; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} aria-selected={isOn} style={[styles.half, isOn && styles.on]}>
      <DefaultText color={isOn ? Colors.white : Colors.themeGreen}>{text}</DefaultText>
    </Touchable>
  );
}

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
