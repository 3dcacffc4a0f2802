/*
 * Shows up to four bookmarked activities of the chosen age bracket, with the filter bar above
 * them. The bracket and the filters go into useFavoriteActivities, whose answer decides between
 * cards, empty state and waiting. Filters are changed from two places, the sheet in the bar and
 * the pills below it, and both write to the state held here. The section title leads to the whole
 * list of the bracket.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { ActivityRoutes, ScreenProps } from '@/common/routes';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { Disclaimer } from '@/components/text/Disclaimer';
import { SectionTitle } from '@/components/text/SectionTitle';
import { ActShortCard } from '@/library/activities/cards/ActShortCard';
import { useParallaxScroll } from '@/library/activities/cards/useParallaxScroll';
import { ActBookMarkEmptyState } from '@/library/activities/favorites/ActBookMarkEmptyState';
import { useFavoriteActivities } from '@/library/activities/favorites/useFavoriteActivities';
import { ActAdvFilterPill } from '@/library/activities/filters/ActAdvFilterPill';
import { ActivityFilterBar } from '@/library/activities/filters/ActivityFilterBar';
import { type AppliedFilters, withoutFilter } from '@/library/activities/filters/activityFilters';
import { useAgeBracket } from '@/library/activities/useAgeBracket';
import { AgesWaiting } from '@/library/AgesWaiting';
import { analyticsClient } from '@/services/analyticsClient';
import { Colors } from '@/theme/Colors';

/**
 * How many cards the screen shows at most.
 */
const SHOWN = 4;
/** A card that was let go stays this long, for who has pressed by mistake. */
const FAREWELL = 3000;

/** The first of the bookmarked activities. */
export function AllFavBookMarks({ navigation }: Pick<ScreenProps<ActivityRoutes, 'Favorites'>, 'navigation'>) {
  const isFocused = useIsFocused();
  // An empty object means that nothing is filtered.
  const [filters, setFilters] = useState<AppliedFilters>({});
  const bracket = useAgeBracket();
  const { ageGroup } = bracket;
  const { activities, drop, failure, reload } = useFavoriteActivities(ageGroup, filters);
  const { scrollY, scrollProps } = useParallaxScroll();

  // The filters as text, so that the effect compares their content: two separate empty objects
  // both give "{}" and do not count as a change.
  const key = JSON.stringify(filters);
  // Tracks a view when the screen gains focus, and again when the bracket or the filters change
  // while it has it. Losing focus runs the effect too, but tracks nothing.
  useEffect(() => {
    if (isFocused) analyticsClient.track('Activities: View Favorites', { type: 'View' });
  }, [isFocused, ageGroup?.id, key]);

  // Stays undefined until there is an answer, which the cases below tell apart from an empty list.
  // Of six activities the first four are shown; when one of them is dropped, the fifth moves up.
  const bookmarked = activities?.slice(0, SHOWN);
  const load = { what: 'your bookmarks', failure, onRetry: reload };
  // The cases are tried in order: cards if there are some, the empty state for an empty answer
  // without a failure, waiting while a bracket has no answer, and AgesWaiting without a bracket. A
  // changed bookmark calls drop only after the delay, and drop looks at the bookmark at that
  // moment, so a card bookmarked again in the meantime stays.
  return (
    <View style={styles.page}>
      <ActivityFilterBar {...bracket.picker} ageGroup={ageGroup} filters={filters} setFilters={setFilters} isFavSec />
      <Animated.ScrollView {...scrollProps} contentContainerStyle={styles.content}>
        <View style={styles.inset}>
          <ActAdvFilterPill
            selectedAdvanceFilters={filters}
            onRemoveAdvFilter={category => setFilters(withoutFilter(filters, category))}
          />
        </View>
        {bookmarked && failure && <LoadFailed {...load} />}
        {bookmarked?.length ? (
          <View style={styles.inset}>
            <SectionTitle
              sectionTitle="Bookmarks"
              onClick={() => ageGroup && navigation.navigate('ActViewAllBookmarks', { ageGroup })}
            />
            <View style={styles.cards}>
              {bookmarked.map(activity => (
                <View key={activity.id} style={styles.card}>
                  <ActShortCard
                    item={activity}
                    onPress={() => navigation.navigate('ActivitiesDetails', { activityId: activity.id })}
                    removeFromFav={id => setTimeout(() => drop(id), FAREWELL)}
                    scrollY={scrollY}
                  />
                </View>
              ))}
            </View>
          </View>
        ) : bookmarked ? (
          !failure && <ActBookMarkEmptyState onOpenLibrary={() => navigation.navigate('Full library')} />
        ) : ageGroup ? (
          <LoadWaiting {...load} />
        ) : (
          <AgesWaiting {...bracket.waiting} />
        )}
        {bookmarked && <Disclaimer />}
      </Animated.ScrollView>
    </View>
  );
}

/**
 * Two cards of 48% make a row, and the remaining 4% is the space between them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, gap: 16 },
  inset: { paddingHorizontal: 16 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 24, paddingTop: 16 },
  card: { width: '48%' },
});
