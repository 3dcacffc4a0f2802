/*
 * Shows the activities related to a milestone as a sideways row of tiles under a heading that
 * leads to all activities. The parent hands in the activities and a callback that closes the page
 * around the list; the child's first name comes from the store and goes into the line below the
 * title. Both ways out record an analytics event first and then navigate, but only a tile calls
 * closeModal itself. Missing pictures, titles, categories and durations fall back to a default
 * picture or to empty text, so an incomplete activity still gets its tile.
 */
import { use, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { getActivityTabColor } from '@/common/activityColors';
import { Enums } from '@/common/Enums';
import { navigateToActivities, navigateToDetailActivity } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { CategoryPill } from '@/components/button/CategoryPill';
import { Touchable } from '@/components/button/Touchable';
import type { RelatedActivity } from '@/components/milestone/types';
import { ClassicScreens } from '@/components/navigation/classicScreens';
import { DefaultText } from '@/components/text/DefaultText';
import { SectionTitle } from '@/components/text/SectionTitle';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { SOCIAL_EMOTIONAL, CHOICES } = Enums.ActivitiesCategory;

/**
 * The social-emotional category has its wording fixed here and is tested before the lookup in
 * CHOICES. A missing category is looked up as '' and an unknown one finds no entry; where the
 * lookup finds nothing, the result is '', so the pill gets a string in each case.
 */
const categoryLabel = (category?: number | null) =>
  category === SOCIAL_EMOTIONAL ? 'Social/Emotional' : (CHOICES[category ?? ''] ?? '');

type Props = {
  navigation: Navigation;
  detailedActivities: readonly RelatedActivity[];
  closeModal: () => void;
};

/** What a family can do to help a child achieve a milestone. */
export function DetailedActivitiesList({ navigation, detailedActivities, closeModal }: Props) {
  // Without a name in the store this is '', and the purpose line is still built with it.
  const firstName = useStoreState(state => state.child.firstName) ?? '';
  // The sheet component is taken from a context, so this list has to be rendered where that
  // context supplies one.
  const { ActivityBottomSheet } = use(ClassicScreens);
  /** Nothing chooses one: a tile opens the activity's own page. */
  const [chosen, setChosen] = useState<RelatedActivity>();

  // Leaves closeModal alone, unlike openActivity. In MilestoneDetailModal the page goes when its
  // screen loses the focus, and that covers this way out.
  const onViewAll = () => {
    analyticsClient.track('Milestone Detail: View all Activities', { type: 'Click' });
    navigateToActivities(navigation);
  };
  // Asks the page to close before it navigates, so that the milestone doesn't lie over the
  // activity that opens. Only the id travels on; the activity's own page gets nothing else from
  // this tile.
  const openActivity = ({ id }: RelatedActivity) => {
    analyticsClient.track('Milestone Detail:View All - Activities', { type: 'Click' });
    closeModal();
    navigateToDetailActivity(navigation, id);
  };

  // Tiles are keyed by their place, so two entries with the same id can't clash. The price is that
  // a tile keeps its identity by position if the order of the activities changes.
  return (
    <View>
      <View style={styles.heading}>
        <SectionTitle sectionTitle={detailTexts.activities.title} onClick={onViewAll} />
        <DefaultText type={FONT_TYPE.REGULAR}>{detailTexts.activities.purpose(firstName)}</DefaultText>
      </View>
      <FlatList
        horizontal
        data={detailedActivities}
        keyExtractor={(_activity, place) => String(place)}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.list}
        renderItem={({ item: activity }) => (
          <Touchable
            onPress={() => openActivity(activity)}
            accessibilityLabel={activity.title ?? ''}
            style={styles.tile}
          >
            <Picture
              source={activity.image ? { uri: activity.image } : ImageIconFiles.ARTICLE_DEFAULT}
              style={styles.picture}
            />
            <DefaultText lines={1} size={FONT_SIZE.LARGE}>
              {activity.title}
            </DefaultText>
            <DefaultText lines={2} type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.context}>
              {activity.context}
            </DefaultText>
            <View style={styles.facts}>
              <CategoryPill label={categoryLabel(activity.category)} color={getActivityTabColor(activity.category)} />
              <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
                {Enums.ActivityDurations.CHOICES[activity.duration ?? ''] ?? ''}
              </DefaultText>
            </View>
          </Touchable>
        )}
      />
      {chosen && <ActivityBottomSheet activity={chosen} onClose={() => setChosen(undefined)} />}
    </View>
  );
}

/**
 * The tile and its picture are both 160 wide and have to change together, or the picture would
 * stick out of its tile or leave a gap beside it.
 */
const styles = StyleSheet.create({
  heading: { gap: 4, paddingHorizontal: 16 },
  list: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  tile: { gap: 6, width: 160 },
  picture: { width: 160, height: 120, borderRadius: 7 },
  context: { lineHeight: 19 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
