/*
 * Loads the child's developmental activities and shows them as a carousel of cards. A ticked card
 * reports back once its farewell is over, and its id then joins a list of those that left; an
 * activity is hidden only while it is both on that list and still counted as tried. When none
 * remain, a fallback takes the carousel's place, with wording that depends on the child's age.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActivityCard } from '@/classic/home/ActivityCard';
import { cardStyles } from '@/classic/home/cardStyles';
import { currentAgeGroup } from '@/classic/home/currentAgeGroup';
import { ClassicImages } from '@/classic/pictures';
import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';
import { childAgeInMonths } from '@/common/utils/dates';
import { CardCarousel } from '@/components/carousel/CardCarousel';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import activitiesQuery, {
  type APIsDashboardDevelopmentalActivitiesQuery,
} from '@/library/operations/__generated__/APIsDashboardDevelopmentalActivitiesQuery.graphql';
import getAgeGroupsForActivitiesQuery, {
  type APIsDashboardGetAgeGroupsForActivitiesQuery,
} from '@/library/operations/__generated__/APIsDashboardGetAgeGroupsForActivitiesQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { triedActivities } from '@/store/marks';
import { useChildData } from '@/store/useChildData';

/**
 * The styles are declared further down; that works because the placeholder function runs only
 * later, at rendering.
 */
const FallBackComponent = lazyScreen(
  () => import('@/library/screens').then(m => m.FallBackComponent),
  () => <View style={styles.waiting} />,
);

const { NoActivities, CompletedActivities } = TextConstant.Activities;
const LAST_MONTH = 66;

async function load(childId: string) {
  const { developmentalActivities } = await fetchQuery<APIsDashboardDevelopmentalActivitiesQuery>(activitiesQuery, {
    childId,
  });
  // Drops null entries and turns an absent list into an empty one, so the component can take
  // undefined to mean that nothing is loaded.
  return developmentalActivities?.flatMap(activity => activity ?? []) ?? [];
}

async function loadAgeGroup(childId: string) {
  const answer = await fetchQuery<APIsDashboardGetAgeGroupsForActivitiesQuery>(getAgeGroupsForActivitiesQuery, {
    childId,
  });
  return currentAgeGroup(answer.devActivitiesAgeGroups);
}

/** What to do with the child today. What has been tried makes room for the rest. */
export function Activities({ child: { id: childId, dob } }: { child: Child }) {
  const navigation = useNavigation<Navigation>();
  const { data: activities, failure, reload } = useChildData(load);
  // They are worth trying without it.
  const { data: ageGroup = '' } = useChildData(loadAgeGroup);
  // Kept apart from the tried marks so that a card stays in place during its farewell instead of
  // vanishing at the press.
  const [left, setLeft] = useState<readonly string[]>([]);
  const tried = triedActivities.useAll();
  const viewAll = () => navigation.navigate('HomeScreenInternalNavigation', { screen: 'AllDevelopmentalActivities' });

  // An empty list passes this check and reaches the fallback below.
  if (!activities) {
    return (
      <LoadWaiting what="the activities" failure={failure} onRetry={reload}>
        <View style={styles.waiting} />
      </LoadWaiting>
    );
  }
  // One whose try is refused after all comes back.
  const isGone = (activity: { readonly id: string }) =>
    left.includes(activity.id) && triedActivities.valueOf({ childId, id: activity.id }, activity, tried);
  const entries = activities.filter(activity => !isGone(activity));

  if (entries.length === 0) {
    // At exactly 66 months the child still gets the wording for completed activities and the link
    // to all of them; above that, neither.
    const isTooOld = childAgeInMonths(dob) > LAST_MONTH;
    return (
      <View style={styles.empty}>
        <FallBackComponent imageURL={ClassicImages.TOYS} text={isTooOld ? NoActivities : CompletedActivities} />
        {!isTooOld && (
          <DefaultText style={cardStyles.all} onPress={viewAll}>
            View all
          </DefaultText>
        )}
      </View>
    );
  }
  // The updater form adds each id to the newest list, so two cards that leave close together are
  // both kept.
  return (
    <CardCarousel
      entries={entries}
      renderItem={({ item }) => (
        <ActivityCard
          item={item}
          ageGroup={ageGroup}
          onLeave={() => setLeft(ids => [...ids, item.id])}
          onViewAll={viewAll}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ waiting: { height: 390 }, empty: { alignItems: 'center' } });
