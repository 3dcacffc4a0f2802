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
import { CardCarousel } from '@/components/CardCarousel';
import { DefaultText } from '@/components/DefaultText';
import { LoadFailed } from '@/components/LoadFailed';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { TextConstant } from '@/components/TextConstant';
import activitiesQuery, {
  type APIsDashboardDevelopmentalActivitiesQuery,
} from '@/library/operations/__generated__/APIsDashboardDevelopmentalActivitiesQuery.graphql';
import getAgeGroupsForActivitiesQuery, {
  type APIsDashboardGetAgeGroupsForActivitiesQuery,
} from '@/library/operations/__generated__/APIsDashboardGetAgeGroupsForActivitiesQuery.graphql';
import { given } from '@/services/given';
import { fetchQuery } from '@/services/GraphqlClient';
import { triedActivities } from '@/store/marks';
import { useChildData } from '@/store/useChildData';

const FallBackComponent = lazyScreen(
  () => import('@/library/screens').then(m => m.FallBackComponent),
  () => <View style={styles.waiting} />,
);

const { NoActivities, CompletedActivities } = TextConstant.Activities;
const LAST_MONTH = 66;

async function load(childId: string) {
  const [{ developmentalActivities }, ageGroup] = await Promise.all([
    fetchQuery<APIsDashboardDevelopmentalActivitiesQuery>(activitiesQuery, { childId }),
    // The activities are worth trying without it.
    fetchQuery<APIsDashboardGetAgeGroupsForActivitiesQuery>(getAgeGroupsForActivitiesQuery, { childId }).then(
      ({ devActivitiesAgeGroups }) => currentAgeGroup(devActivitiesAgeGroups),
      () => '',
    ),
  ]);
  return { activities: given(developmentalActivities).flatMap(activity => activity ?? []), ageGroup };
}

/** What to do with the child today. What has been tried makes room for the rest. */
export function Activities({ child: { id: childId, dob } }: { child: Child }) {
  const navigation = useNavigation<Navigation>();
  const { data, failure, reload } = useChildData(load);
  const [left, setLeft] = useState<readonly string[]>([]);
  const tried = triedActivities.useAll();
  const viewAll = () => navigation.navigate('HomeScreenInternalNavigation', { screen: 'AllDevelopmentalActivities' });

  if (failure && !data) return <LoadFailed what="the activities" onRetry={reload} />;
  if (!data) return <View style={styles.waiting} />;
  // One whose try is refused after all comes back.
  const isGone = (activity: { readonly id: string }) =>
    left.includes(activity.id) && triedActivities.valueOf({ childId, id: activity.id }, activity, tried);
  const entries = data.activities.filter(activity => !isGone(activity));

  if (entries.length === 0) {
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
  return (
    <CardCarousel
      entries={entries}
      renderItem={({ item }) => (
        <ActivityCard
          item={item}
          ageGroup={data.ageGroup}
          onLeave={() => setLeft(ids => [...ids, item.id])}
          onViewAll={viewAll}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ waiting: { height: 390 }, empty: { alignItems: 'center' } });
