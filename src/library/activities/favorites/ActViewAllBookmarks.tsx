/*
 * Loads the bookmarked activities of the bracket named in the route and lists them as long cards.
 * The list's scroll offset goes to the cards for their pictures, and a changed bookmark comes back
 * through drop, which takes the card out at once if it was let go.
 */
import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { RootRoutes, ScreenProps } from '@/common/routes';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { ActLongCard } from '@/library/activities/cards/ActLongCard';
import { useParallaxScroll } from '@/library/activities/cards/useParallaxScroll';
import { useFavoriteActivities } from '@/library/activities/favorites/useFavoriteActivities';
import { inSmallSteps } from '@/platform/longLists';
import { Colors } from '@/theme/Colors';

const Card = memo(ActLongCard);

/** All bookmarked activities of one age bracket. */
export function ActViewAllBookmarks({ route }: Pick<ScreenProps<RootRoutes, 'ActViewAllBookmarks'>, 'route'>) {
  // No filters are passed, so the list covers the bracket whatever was filtered on the screen
  // before.
  const { activities, drop, failure, reload } = useFavoriteActivities(route.params.ageGroup);
  const { scrollY, scrollProps } = useParallaxScroll();

  const load = { what: 'your bookmarks', failure, onRetry: reload };
  // Only undefined means that there is no answer yet; an empty list goes on to the list below.
  if (!activities) {
    return (
      <View style={styles.page}>
        <LoadWaiting {...load} />
      </View>
    );
  }
  // After a failure the header tells of it above the rows that are left, and the text for an empty
  // list is held back.
  return (
    <Animated.FlatList
      {...scrollProps}
      {...inSmallSteps}
      data={activities}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Card item={item} scrollY={scrollY} onUpdateActData={drop} />}
      ListEmptyComponent={failure ? null : <DefaultText style={styles.empty}>No BookMarks found</DefaultText>}
      ListHeaderComponent={failure && <LoadFailed {...load} />}
      style={styles.page}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  list: { gap: 12, padding: 16 },
  empty: { paddingTop: 32, textAlign: 'center' },
});
