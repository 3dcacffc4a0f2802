import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { getActivityTabColor } from '@/common/activityColors';
import { ActBtnPill } from '@/library/activities/cards/ActBtnPill';
import { EASY_FILTER_TYPES, easyFilterData, type QuickFilter } from '@/library/activities/filters/quickFilters';

type Props = { chosen: QuickFilter; onChoose: (filter: QuickFilter) => void };

/** One tap narrows the library. */
export function QuickFilters({ chosen, onChoose }: Props) {
  const width = useWindowDimensions().width + 325;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.inset}>
      <View style={[styles.pills, { width }]}>
        {easyFilterData.map(filter => {
          const isChosen = filter.label === chosen.label && filter.filterType === chosen.filterType;
          const area =
            isChosen && filter.filterType === EASY_FILTER_TYPES.DOMAIN ? getActivityTabColor(filter.value) : undefined;
          return (
            <ActBtnPill
              key={`${filter.filterType} ${filter.label}`}
              btnPillText={filter.label}
              isPillSelected={isChosen}
              onPress={() => onChoose(filter)}
              btnPillStyle={area && { backgroundColor: area.labelColor }}
              pillTextStyle={area && { color: area.onFill }}
            />
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 16 },
  pills: { flexDirection: 'row', flexWrap: 'wrap' },
});
