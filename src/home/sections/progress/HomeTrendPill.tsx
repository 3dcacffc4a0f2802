/*
 * Draws one area's pill in the trend graph, with the colour, star and spoken label of its band.
 * The area chooses the column and so the distance from the left, while the percentage sets how
 * high the pill sits. A press is first reported to analytics and then leads to the milestones,
 * whichever area the pill stands for.
 */
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { navigateToMilestones } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { bandOf } from '@/home/sections/progress/bands';
import { pillHeightPercent, trendGraphHeight } from '@/home/sections/progress/homeProgressHelpers';
import type { TrendEntry } from '@/home/sections/progress/progressTypes';
import { analyticsClient } from '@/services/analyticsClient';

const { SOCIAL, LANGUAGE, COGNITIVE, MOVEMENT, CHOICES } = Enums.MilestoneUITabs;

/**
 * The order here is the order from left to right: an area's index becomes its column.
 */
const columns = [SOCIAL, LANGUAGE, COGNITIVE, MOVEMENT];

type Props = { data: TrendEntry; navigation: Navigation };

/** Where the child stands in one area. */
export function HomeTrendPill({ data, navigation }: Props) {
  const { label, color, Star } = bandOf(data.percentage_relevance);
  const column = columns.findIndex(area => area === data.area);
  // Columns are a quarter of the width apart: index 0 gives 8.5%, index 1 33.5% and index 3 83.5%.
  // An area that isn't in the list is found at -1 and lands in the last column.
  const left = 8.5 + 25 * (column < 0 ? columns.length - 1 : column);

  const open = () => {
    analyticsClient.track('HomeScreen > Progress : Click on pill', { type: 'Click' });
    navigateToMilestones(navigation);
  };

  return (
    <Touchable
      onPress={open}
      accessibilityLabel={`${CHOICES[data.area] ?? ''}: ${label}`}
      reach={12}
      // The room below the graph is half a pill high, so its lower edge is as high as its middle in the graph.
      style={[styles.place, { left: `${left}%`, bottom: (trendGraphHeight * data.percentage) / 100 }]}
    >
      <View style={[styles.pill, { backgroundColor: color }]}>
        <Star width={22} height={22} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', width: '7.5%', height: (trendGraphHeight * pillHeightPercent) / 100 },
  pill: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 14 },
});
