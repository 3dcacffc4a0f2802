import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { GrowthChart } from '@/classic/clinical/growth/GrowthChart';
import { fullViewSample, type Measure } from '@/classic/clinical/growth/samples';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

export const HeightGrowthChartFullView = () => <FullView measure="height" />;
export const WeightGrowthChartFullView = () => <FullView measure="weight" />;

function FullView({ measure }: { measure: Measure }) {
  const { width } = useWindowDimensions();

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} style={styles.centred} accessibilityRole="header">
        Trend By Age group
      </DefaultText>
      <GrowthChart measure={measure} sample={fullViewSample} width={1.2 * width} height={280} />
      <View style={[styles.rule, { marginLeft: 0.14 * width }]} />
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} style={styles.centred}>
        Scroll right to left to see full trend
      </DefaultText>
      <View style={styles.foot}>
        <Disclaimer />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.themeGreenLight },
  content: { flexGrow: 1, gap: 16, paddingTop: 20 },
  centred: { textAlign: 'center' },
  rule: { width: '50%', height: 1, backgroundColor: 'rgba(155,155,155,0.3)' },
  foot: { marginTop: 'auto', backgroundColor: Colors.white },
});
