/*
 * Turns the applied filters into a row of pills, each with a button to remove it. The parent owns
 * the filters: a press only names the category, and the pill goes when the parent hands in filters
 * without it.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import {
  type AppliedFilters,
  type FilterCategory,
  getValidActAdvFilters,
} from '@/library/activities/filters/activityFilters';
import { useShrinkingList } from '@/platform/useShrinkingList';
import { Colors } from '@/theme/Colors';
import { widthPixel } from '@/theme/normalize';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

type Props = { selectedAdvanceFilters: AppliedFilters; onRemoveAdvFilter: (category: FilterCategory) => void };

/** What a list is filtered by, each with a button that takes it away. */
export function ActAdvFilterPill({ selectedAdvanceFilters, onRemoveAdvFilter }: Props) {
  // A category that yields no text gets no pill, so two categories of which one has text give one
  // pill. The cast is needed because Object.keys is typed as plain strings.
  const pills = (Object.keys(selectedAdvanceFilters) as FilterCategory[]).flatMap(category => {
    const text = getValidActAdvFilters({ advFilterCat: category, selectedAdvanceFilters });
    return text ? [{ category, text }] : [];
  });
  // Has to stay above the early return, as hooks must run in the same order on every render; this
  // way it also gets the count of 0.
  useShrinkingList(pills.length);
  if (pills.length === 0) return null;

  // There is one pill for each category, so the category serves as key even when its text changes.
  return (
    <View style={styles.pills}>
      {pills.map(({ category, text }) => (
        <View key={category} style={styles.pill}>
          <Touchable
            onPress={() => onRemoveAdvFilter(category)}
            accessibilityLabel={`Remove ${text}`}
            reach={10}
            style={styles.remove}
          >
            <IconComponent type={IconType.AntDesign} name="close" size={widthPixel(10)} color={Colors.themeGreen1} />
          </Touchable>
          <DefaultText size={FONT_SIZE.SMALL}>{text}</DefaultText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: '#92C2C7',
    borderRadius: 8,
  },
  remove: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.cyanPrimary,
  },
});
