/*
 * Lets the parent choose filters on a draft and shows how many activities the draft would leave.
 * Each change to the draft makes a new object, which is a key of the count's request and so asks
 * for a new number. The applied filters stay untouched until the main button or "Clear all" hands
 * a set to the parent and closes the sheet.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { isEmpty } from '@/common/utils/text';
import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { failureText } from '@/components/loading/LoadFailed';
import { DefaultText } from '@/components/text/DefaultText';
import {
  type AdvancedFilters,
  ageAndDuration,
  type AppliedFilters,
  defaultActivityFilters,
  filterCategoriesData,
  getAdvFiltersInputData,
  wholeRange,
} from '@/library/activities/filters/activityFilters';
import { FilterCategories } from '@/library/activities/filters/FilterCategories';
import getFilterCatActCount, {
  type ActivityAPIsGetFilterCatActCountQuery,
} from '@/library/operations/__generated__/ActivityAPIsGetFilterCatActCountQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import type { LibraryAgeGroup } from '@/store/ageGroupModel';
import { useChildData } from '@/store/useChildData';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  selectedAdvanceFilters: AppliedFilters;
  setSelectedAdvanceFilters: (filters: AppliedFilters) => void;
  ageGroup?: LibraryAgeGroup;
  /** Counts bookmarked activities only. */
  isFavSec?: boolean;
  onClose: () => void;
};

/** What the "Filters" sheet holds: the choices, and how many activities they leave. */
export function ActAdvanceFilters({
  selectedAdvanceFilters,
  setSelectedAdvanceFilters,
  ageGroup,
  isFavSec = false,
  onClose,
}: Props) {
  // The applied filters are read on the first render only; later changes to them do not reach a
  // draft that is already mounted.
  const [chosen, setChosen] = useState(() => startFrom(selectedAdvanceFilters));
  const { count, loading, failure, reload } = useCount(chosen, isFavSec, ageGroup);

  // "Clear all" passes an empty object and not the defaults, because emptiness is what the filter
  // bar takes as unfiltered.
  const apply = (filters: AppliedFilters) => {
    setSelectedAdvanceFilters(filters);
    onClose();
  };

  // The failure gives way to the loading text while a retry runs. The button is disabled for an
  // unknown count and for 0 alike, so a choice that leaves nothing cannot be applied.
  return (
    <View style={styles.sheet}>
      <ScrollView contentContainerStyle={styles.categories}>
        {filterCategoriesData.map(category => (
          <FilterCategories
            key={category.title}
            {...category}
            selectedFilterData={chosen}
            onSetFilters={news => setChosen({ ...chosen, ...news })}
          />
        ))}
      </ScrollView>
      <View style={styles.foot}>
        {failure && !loading ? (
          <>
            <DefaultText style={styles.failed}>{failureText('the number of activities', failure)}</DefaultText>
            <PillButtonPrimary text="Try again" fontSize={FONT_SIZE.REGULAR} onPress={reload} />
          </>
        ) : (
          <PillButtonPrimary
            text={loading || count === undefined ? 'Loading Results...' : `Show ${count} results`}
            fontSize={FONT_SIZE.REGULAR}
            disabled={loading || !count}
            onPress={() => apply(chosen)}
          />
        )}
        <DefaultText accessibilityRole="button" onPress={() => apply({})} style={styles.clear}>
          Clear all
        </DefaultText>
      </View>
    </View>
  );
}

/**
 * Fills the draft with a value for what the applied filters leave open.
 */
function startFrom(applied: AppliedFilters): AdvancedFilters {
  if (isEmpty(applied)) return defaultActivityFilters;
  // Later entries win: applied values replace the defaults, and an applied set without a duration
  // starts from wholeRange, whatever duration the defaults hold.
  return { ...defaultActivityFilters, ...applied, Duration: applied.Duration ?? wholeRange };
}

/**
 * Asks for the number again when the draft, the bracket or the restriction to bookmarks changes.
 */
function useCount(filters: AdvancedFilters, onlyFav: boolean, ageGroup?: LibraryAgeGroup) {
  const { data: count, ...request } = useChildData(
    async childId => {
      // The count stays undefined without a bracket, which keeps the button disabled.
      if (!ageGroup) return undefined;
      const { categoryActivityCount } = await fetchQuery<ActivityAPIsGetFilterCatActCountQuery>(
        getFilterCatActCount,
        getAdvFiltersInputData(filters, { childId, onlyFav, ...ageAndDuration(ageGroup, filters) }),
      );
      // A missing count is taken as 0, which differs from undefined: the button then reads "Show 0
      // results".
      return Number(categoryActivityCount?.count ?? 0);
    },
    { keys: [filters, onlyFav, ageGroup?.id] },
  );
  return { count, ...request };
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  categories: { gap: 20, paddingBottom: 20 },
  foot: { gap: 4, paddingTop: 12, paddingHorizontal: 16 },
  failed: { paddingBottom: 8, textAlign: 'center' },
  clear: { alignSelf: 'center', paddingVertical: 14, paddingHorizontal: 24, color: Colors.themeGreen1 },
});
