/*
 * Shows one activity on a page, from its picture and facts down to instructions, videos, related
 * milestones and a way on into the library. Until useActivityDetail gives an activity, a waiting
 * view with a back arrow and a retry stands in its place. After that the page stays up during a
 * reload and tells DetailFrame that it is busy. Whether there is an image decides the header, the
 * chip and where the area pill goes. The buttons at the bottom hand a filter to the library
 * through the store.
 */
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { navigateToActivities } from '@/common/NavigationShortcuts';
import type { RootRoutes, ScreenProps } from '@/common/routes';
import { getActivityCatLabel } from '@/common/utils/activityCategory';
import { Touchable } from '@/components/button/Touchable';
import { BackArrow } from '@/components/detail/BackArrow';
import { DetailFrame } from '@/components/detail/DetailFrame';
import { useStatusBarOver } from '@/components/detail/useStatusBarOver';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { getDurationLabel, shareContent } from '@/library/activities/activityUtils';
import { ActBtnPill } from '@/library/activities/cards/ActBtnPill';
import { ActivityBookmark } from '@/library/activities/cards/ActivityBookmark';
import { ProeBtnPillData } from '@/library/activities/filters/activityFilters';
import { ProeInfo } from '@/library/activities/filters/FilterCategories';
import { AreaPill } from '@/library/activities/page/AreaPill';
import { DetailedActVideos } from '@/library/activities/page/DetailedActVideos';
import { Instructions } from '@/library/activities/page/Instructions';
import { RelatedMilestones } from '@/library/activities/page/RelatedMilestones';
import { useActivityDetail } from '@/library/activities/page/useActivityDetail';
import type { DetailedActivity } from '@/library/activities/types';
import { Picture } from '@/platform/Picture';
import { useTouchPause } from '@/platform/useTouchPause';
import { analyticsClient } from '@/services/analyticsClient';
import { onShare } from '@/services/share';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** One activity: what it needs, how it goes, and what became of it. */
export function ActivityDetails({ navigation, route }: ScreenProps<RootRoutes, 'ActivitiesDetails'>) {
  // An empty text stands in while no child is chosen, since DetailedActVideos takes a string.
  const childId = useStoreState(state => state.child.id) ?? '';
  const setProeFullLibraryFilter = useStoreActions(actions => actions.setProeFullLibraryFilter);
  // This and the hooks below must stay above the early return, so that they run in the same order
  // whether or not the activity is there yet.
  const { activity, milestones, loading, failure, reload } = useActivityDetail(route.params.activityId);
  // While the activity is still loading this is false, as it is for an activity without an image;
  // it turns true with the first answer that has one.
  useStatusBarOver(Boolean(activity?.image));
  // Starts when the activity replaces the waiting view, so it concerns the buttons that appear
  // under a finger at that moment.
  useTouchPause(activity !== undefined);
  const goBack = () => navigation.goBack();

  // Depends on the activity alone, not on loading: a reload with an activity at hand doesn't throw
  // the parent back to the waiting view. The back arrow is needed here because DetailFrame, which
  // has its own, isn't shown yet.
  if (!activity) {
    return (
      <View style={styles.waiting}>
        <BackArrow onPress={goBack} />
        <LoadWaiting what="this activity" failure={failure} onRetry={reload} />
      </View>
    );
  }

  // The filter is set before the navigation, so that useLibraryFilters finds it on the render that
  // opens the library. There it replaces the quick pill, is taken over as an advanced filter, and
  // the store's value goes back to null. That hook compares with null, so a value of 0 would count
  // as a filter too.
  const openLibrary = (proe: number) => {
    setProeFullLibraryFilter(proe);
    navigateToActivities(navigation);
  };
  const { image, category } = activity;
  // One element for two places: the chip over the picture, or the top of the summary when there is
  // no picture. The two conditions on image exclude each other, so it is shown once.
  const area = <AreaPill category={category} label={getActivityCatLabel({ category })} />;

  // With an image, DetailFrame calls the header with a height, which goes to an Animated.View
  // because a plain View can't take an animated value. Without an image the header is undefined
  // and the default article picture takes the chip's place.
  return (
    <DetailFrame
      header={
        image
          ? height => (
              <Animated.View style={[styles.picture, { height }]}>
                <Picture source={{ uri: image }} style={styles.fill} />
              </Animated.View>
            )
          : undefined
      }
      headerHeight={375}
      lowAt={200}
      chip={image ? area : <Picture source={ImageIconFiles.ARTICLE_DEFAULT} style={styles.noPicture} />}
      actions={<Actions activity={activity} />}
      isBusy={loading}
      onBack={goBack}
    >
      <View style={styles.summary}>
        {!image && area}
        <DefaultText accessibilityRole="header" size={FONT_SIZE.XX_LARGE} lines={3} style={styles.title}>
          {activity.title}
        </DefaultText>
        <DefaultText type={FONT_TYPE.REGULAR} style={styles.context}>
          {activity.context}
        </DefaultText>
        <Facts activity={activity} />
      </View>

      <Instructions activity={activity} />
      <DetailedActVideos childId={childId} item={activity} />
      <RelatedMilestones milestones={milestones} />

      <View>
        <View style={styles.explore}>
          <DefaultText accessibilityRole="header" size={FONT_SIZE.X_LARGE}>
            Explore more in P.R.O.E.
          </DefaultText>
          <View style={styles.fact}>
            <DefaultText size={FONT_SIZE.X_LARGE}>categories</DefaultText>
            <ProeInfo />
          </View>
        </View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.proes}>
          {ProeBtnPillData.map(({ label, value }) => (
            <ActBtnPill key={label} btnPillText={label} onPress={() => openLibrary(Number(value))} />
          ))}
        </ScrollView>
      </View>
    </DetailFrame>
  );
}

/**
 * The two round buttons that DetailFrame gets as its actions. The bookmark is given the whole
 * activity, and the press handler here adds the analytics event.
 */
function Actions({ activity }: { activity: DetailedActivity }) {
  // The content to share is made at the press, not at render, and the promise is dropped on
  // purpose: nothing on this page waits for the sharing to end.
  return (
    <>
      <Touchable
        onPress={() => void onShare(shareContent(true))}
        accessibilityLabel="Share"
        reach={2}
        style={styles.action}
      >
        <ImageIconFiles.SHARE_WHITE width={24} height={24} />
      </Touchable>
      <ActivityBookmark
        item={activity}
        isWhiteIcon
        containerStyle={styles.action}
        onPress={() => analyticsClient.track('Activities: Click a bookmark', { type: 'Click' })}
      />
    </>
  );
}

/**
 * Duration and frequency side by side, each with its icon. Either can be missing without leaving a
 * gap, because the icon goes together with its text.
 */
function Facts({ activity: { duration, frequency } }: { activity: DetailedActivity }) {
  // A null frequency can't be an index, hence the fallback. A frequency that has no entry in
  // CHOICES gives undefined, and the fact is left out below.
  const facts = [
    { text: getDurationLabel(duration), Icon: ImageIconFiles.TIMER_ICON },
    { text: Enums.ActivityFrequencies.CHOICES[frequency ?? ''], Icon: ImageIconFiles.REPEAT_ICON },
  ];
  // The index is good enough as a key: the two facts have fixed places, and a skipped one doesn't
  // move the other, since it is skipped inside the map and not filtered out before.
  return (
    <View style={styles.facts}>
      {facts.map(
        ({ text, Icon }, index) =>
          text && (
            <View key={index} style={styles.fact}>
              <Icon width={20} height={20} />
              <DefaultText type={FONT_TYPE.MEDIUM}>{text}</DefaultText>
            </View>
          ),
      )}
    </View>
  );
}

/**
 * The fill style takes its height from the picture around it, which gets its own from DetailFrame.
 * The action's radius is half of its 40 points, which makes it a circle. The fact style also lays
 * out the word "categories" with its info button, so a change reaches both places.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center', backgroundColor: Colors.white },
  picture: { width: '100%', backgroundColor: Colors.cyanPrimary },
  fill: { width: '100%', height: '100%' },
  noPicture: { width: '100%', height: 200 },
  action: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.semiTransparent,
  },
  summary: { gap: 12, alignItems: 'center', paddingHorizontal: 16 },
  title: { textAlign: 'center', lineHeight: 31 },
  context: { textAlign: 'center', lineHeight: 20 },
  facts: { flexDirection: 'row', gap: 20 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  explore: { gap: 4, paddingHorizontal: 16 },
  proes: { paddingTop: 6, paddingLeft: 16, paddingRight: 24, paddingBottom: 32 },
});
