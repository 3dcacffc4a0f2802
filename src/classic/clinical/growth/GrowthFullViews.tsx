/*
 * Shows the sample growth curve of either measure as a trend page, sized from the window.
 */
import { useWindowDimensions, View } from 'react-native';

import { GrowthChart } from '@/classic/clinical/growth/GrowthChart';
import { fullViewSample, type Measure } from '@/classic/clinical/growth/samples';
import { TrendPage } from '@/classic/clinical/TrendPage';

export const HeightGrowthChartFullView = () => <FullView measure="height" />;
export const WeightGrowthChartFullView = () => <FullView measure="weight" />;

function FullView({ measure }: { measure: Measure }) {
  const { width } = useWindowDimensions();
  // At a window width of 400 the rule starts at 56, while the chart above it is 480 wide.
  const rule = { width: '50%', height: 1, marginLeft: 0.14 * width, backgroundColor: 'rgba(155,155,155,0.3)' } as const;

  return (
    <TrendPage>
      <GrowthChart measure={measure} sample={fullViewSample} width={1.2 * width} height={280} />
      <View style={rule} />
    </TrendPage>
  );
}
