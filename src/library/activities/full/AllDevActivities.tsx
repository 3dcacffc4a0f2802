/*
 * Shows the library for one age group as a single scrolling list under a filter bar. The age
 * bracket and the filters come from hooks and go into `useFullLibrary`, whose rows are drawn below
 * a header with the featured sections. Choices flow back through `setQuick` and `setAdvanced`,
 * which lead to new rows. While advanced filters are set, the header leaves out the featured
 * sections and the quick filters. For a child past the last day, a message replaces the list.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { ActivityRoutes, ScreenProps } from '@/common/routes';
import { ageInDays } from '@/common/utils/childAge';
import { isEmpty } from '@/common/utils/text';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { ActivityOfTheDayCard } from '@/library/activities/cards/ActivityOfTheDayCard';
import { ActLongCard } from '@/library/activities/cards/ActLongCard';
import { useParallaxScroll } from '@/library/activities/cards/useParallaxScroll';
import { ActAdvFilterPill } from '@/library/activities/filters/ActAdvFilterPill';
import { ActivityFilterBar } from '@/library/activities/filters/ActivityFilterBar';
import { withoutFilter } from '@/library/activities/filters/activityFilters';
import { everything } from '@/library/activities/filters/quickFilters';
import { ActLibraryEmptyState } from '@/library/activities/full/ActLibraryEmptyState';
import { DarkSectionTitle } from '@/library/activities/full/DarkSectionTitle';
import type { LibraryRow } from '@/library/activities/full/libraryRows';
import { NewReleases } from '@/library/activities/full/NewReleases';
import { QuickFilters } from '@/library/activities/full/QuickFilters';
import { useFullLibrary } from '@/library/activities/full/useFullLibrary';
import { useLibraryFilters } from '@/library/activities/full/useLibraryFilters';
import { useLibraryScroll } from '@/library/activities/full/useLibraryScroll';
import { useAgeBracket } from '@/library/activities/useAgeBracket';
import { AgesWaiting } from '@/library/AgesWaiting';
import { inSmallSteps, selfContained } from '@/platform/longLists';
import { analyticsClient } from '@/services/analyticsClient';
import type { LibraryAgeGroup } from '@/store/ageGroupModel';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { fontPixel } from '@/theme/normalize';

/** The library ends with this day of age. */
const LAST_DAY = 1826;

/**
 * Spares a card from being drawn again when the screen renders. This works only while its props
 * keep their identity, which is why `onBookmarked` stands outside the component.
 */
const Card = memo(ActLongCard);
const onBookmarked = () => analyticsClient.track('Activities: Click a bookmark', { type: 'Click' });

/** The activities for one age: of the day, new ones, and all by whether they were tried. */
export function AllDevActivities({ navigation }: Pick<ScreenProps<ActivityRoutes, 'Full library'>, 'navigation'>) {
  const isFocused = useIsFocused();
  const child = useStoreState(state => state.child);
  const bracket = useAgeBracket();
  const { ageGroup } = bracket;
  const { quick, advanced, isPreset, setQuick, setAdvanced } = useLibraryFilters();
  // The remainder, `library`, supplies the `failure` and `reload` used below.
  const { activityOfTheDay, newReleases, rows, isOutdated, ...library } = useFullLibrary({ ageGroup, quick, advanced });
  const { scrollY, scrollProps } = useParallaxScroll();

  // As text, equal filters compare as equal in the effect below even if the object is a new one.
  const filters = JSON.stringify(advanced);
  // The subject changes with the age group and the advanced filters, for example from "7 {}" to "8
  // {}", but not with the quick filter. Outdated rows do not count as loaded, since they still
  // belong to an earlier request.
  const { list, onOverviewLayout, onPillsLayout } = useLibraryScroll({
    subject: `${ageGroup?.id} ${filters}`,
    beginsAtPills: isPreset,
    isLoaded: rows !== undefined && !isOutdated,
  });
  // Counts a view when the screen gains focus, and again when the age group or the advanced
  // filters change while it has focus. A quick filter alone sends nothing.
  useEffect(() => {
    if (isFocused) analyticsClient.track('Activities: View Full Library', { type: 'View' });
  }, [isFocused, ageGroup?.id, filters]);

  const onSelectAgeGroup = (group?: LibraryAgeGroup, cause?: 'click') => {
    // Only a click on a different group resets the quick filter. Choosing the same group again, or
    // a call without a cause, keeps it.
    if (cause === 'click' && group?.id !== ageGroup?.id) setQuick(everything);
    bracket.picker.onSelectAgeGroup(group);
  };

  // Shared by two places: with rows present, a failure is told in the header above them; without
  // rows, the list's empty state receives it.
  const load = { what: 'the activities', failure: library.failure, onRetry: library.reload };
  // An element, not a component defined in here: a new component type on each render would make
  // React mount the whole header anew and lose its state.
  const overview = (
    <View style={styles.sections} onLayout={onOverviewLayout}>
      {rows && library.failure && <LoadFailed {...load} />}
      <View style={styles.inset}>
        <ActAdvFilterPill
          selectedAdvanceFilters={advanced}
          onRemoveAdvFilter={category => setAdvanced(withoutFilter(advanced, category))}
        />
      </View>
      {isEmpty(advanced) && (
        <>
          {activityOfTheDay && (
            <View style={[styles.section, styles.inset]}>
              <DarkSectionTitle title="Activity of the day" />
              <ActivityOfTheDayCard item={activityOfTheDay} navigation={navigation} scrollY={scrollY} />
            </View>
          )}
          {newReleases.length > 0 && (
            <View style={styles.section}>
              <DarkSectionTitle title="New releases" darkTitleStyles={styles.inset} />
              <NewReleases activities={newReleases} navigation={navigation} scrollY={scrollY} />
            </View>
          )}
          <View onLayout={onPillsLayout}>
            <QuickFilters chosen={quick} onChoose={setQuick} />
          </View>
        </>
      )}
    </View>
  );

  const drawRow = (row: LibraryRow) => {
    switch (row.kind) {
      // The key "tried" comes from `libraryRows` and gives that heading more room above. The small
      // headings of the ratings go down from 20 to 16.
      case 'heading':
        return (
          <DarkSectionTitle
            title={row.title}
            darkTitleStyles={row.key === 'tried' && styles.tried}
            titleTextStyle={row.isSmall && { fontSize: fontPixel(16) }}
          />
        );
      case 'activity':
        return <Card item={row.activity} scrollY={scrollY} onUpdateActData={onBookmarked} />;
      // A row of its own, so that the heading above it remains even when nothing is left to try.
      case 'none':
        return <DefaultText>No Activities Found</DefaultText>;
    }
  };

  // Old rows stay visible but faded while they are outdated. The list does not receive
  // `isOutdated` itself; the change reaches the rows because `renderItem` is a new function on
  // each render. If it were memoized, it would have to depend on `isOutdated`.
  const renderItem = ({ item }: { item: LibraryRow }) => (
    <View style={[styles.row, isOutdated && styles.outdated]}>{drawRow(item)}</View>
  );

  // The filter bar stays above both variants. The age check is strict: on day 1826 the list is
  // still shown, from day 1827 the message. An empty list waits for the age groups first, and only
  // with a group for the activities.
  return (
    <View style={styles.page}>
      <ActivityFilterBar
        {...bracket.picker}
        onSelectAgeGroup={onSelectAgeGroup}
        ageGroup={ageGroup}
        filters={advanced}
        setFilters={setAdvanced}
      />
      {ageInDays(child) > LAST_DAY ? (
        <>
          <ActLibraryEmptyState navigation={navigation} />
          <Disclaimer />
        </>
      ) : (
        <Animated.FlatList
          ref={list}
          {...scrollProps}
          {...inSmallSteps}
          data={rows ?? []}
          keyExtractor={row => row.key}
          renderItem={renderItem}
          ListHeaderComponent={overview}
          ListEmptyComponent={ageGroup ? <LoadWaiting {...load} /> : <AgesWaiting {...bracket.waiting} />}
          ListFooterComponent={rows ? <Disclaimer /> : null}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  sections: { gap: 24, paddingBottom: 12 },
  section: { gap: 12 },
  inset: { paddingHorizontal: 16 },
  row: { ...selfContained, paddingTop: 12, paddingHorizontal: 16 },
  outdated: { opacity: 0.4 },
  tried: { paddingTop: 28 },
});
