/*
 * Shows the whole care circle of the selected child at a glance and leads to the page of each
 * group. One request fetches the caregivers of all kinds; `countGroups` turns them into four
 * counts, which feed both the names and the ring. A tap on a corner comes back as a group, and
 * `careGroups` supplies the page to open. The child's name comes from the store, apart from the
 * request, so the header can be set before the list arrives.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CareCircleImages } from '@/assets/Images';
import { type CareGroup, careGroups, countGroups } from '@/caregivers/circle/careGroups';
import { CareRing } from '@/caregivers/circle/CareRing';
import { circleTexts } from '@/caregivers/circle/circleTexts';
import type { RootRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { nameScreen } from '@/platform/sessionRecording';
import { analyticsClient } from '@/services/analyticsClient';
import { fetchCaregivers } from '@/store/fetchCaregivers';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Renders nothing. It serves both as the second argument of `lazyScreen` and as the component when
 * the import fails, so that the failure costs the button and not the screen.
 */
const nothing = () => null;

/** Where it can't be loaded, the pages of the groups have the same buttons. */
const FAB = lazyScreen(() => import('@/journal/screens').then(m => m.FAB).catch(() => nothing), nothing);

/** Who looks after the selected child, in four groups around a ring. */
export function CaregiversHome({ navigation }: ScreenProps<RootRoutes, 'CareGivers'>) {
  const firstName = useStoreState(state => state.child.firstName ?? '');
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  // No kind is passed, so the answer covers the whole circle and the counts need no further
  // requests.
  const { data, failure, reload } = useChildData(childId => fetchCaregivers(childId), { loader: 'progress' });

  // Runs again when the name changes, so switching to another child renames the header. With an
  // empty name nothing is set, as the title would begin with a bare ’s.
  useLayoutEffect(() => {
    // The route's own title stands until the child is there.
    if (firstName) navigation.setOptions({ title: `${firstName}’s Caregivers` });
  }, [navigation, firstName]);
  // Repeated on each focus, not just on mounting: coming back from a group's page counts as a new
  // view and restores the status bar.
  useOnFocus(() => {
    setStatusBarStyle(false);
    nameScreen('Caregivers Dashboard');
    analyticsClient.track('Caregivers', { type: 'View' });
  });

  // The pages sit in a nested navigator, so the outer route is named first and the page goes along
  // as its `screen`.
  const openGroup = (group: CareGroup) =>
    navigation.navigate('CaregiversNavigation', { screen: careGroups[group].page });

  // True both without data and with an empty list, but the waiting view with its retry appears in
  // the first case alone. The return has to stay below the hooks above, which React requires to
  // run in the same order on each render.
  if (!data?.length) {
    return (
      <View style={styles.page}>
        {!data && <LoadWaiting what="the care circle" failure={failure} onRetry={reload} />}
      </View>
    );
  }
  // Counted once per render and shared, so the names and the ring can't disagree. From here on the
  // list has at least one entry.
  const counts = countGroups(data);
  // The rows of names repeat the order of the ring's corners: parents and clinics above, daycare
  // and family below, left to right. Moving a corner in `CareRing` means moving its name here as
  // well. `FAB` comes after the scroll view and outside it, so it doesn't scroll away with the
  // content.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.row}>
          <GroupName group="parents" count={counts.parents} />
          <GroupName group="clinics" count={counts.clinics} />
        </View>
        <CareRing firstName={firstName} counts={counts} onPress={openGroup} />
        <View style={styles.row}>
          <GroupName group="daycare" count={counts.daycare} />
          <GroupName group="family" count={counts.family} />
        </View>
        <View style={styles.explanation}>
          <Picture source={CareCircleImages.QUESTION} style={styles.question} />
          <View style={styles.reason}>
            <DefaultText size={FONT_SIZE.LARGE} accessibilityRole="header">
              {circleTexts.whyHeading}
            </DefaultText>
            <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.text}>
              {circleTexts.why}
            </DefaultText>
          </View>
        </View>
      </ScrollView>
      <FAB navigation={navigation} screenName="CareGivers" showCirclePlus />
    </View>
  );
}

/**
 * Uses the same text function as the labels of the ring's corners, so what is read on the screen
 * and what is spoken for a group match.
 */
function GroupName({ group, count }: { group: CareGroup; count: number }) {
  return <DefaultText>{circleTexts.count(careGroups[group].name, count)}</DefaultText>;
}

/**
 * `space-between` pushes the two names of a row to the outer edges, over or under their corners.
 * `reason` takes the width that the picture of 56 leaves, which makes the text wrap beside it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { padding: 16, paddingBottom: 120, gap: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  explanation: {
    flexDirection: 'row',
    gap: 16,
    marginTop: 8,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.themeGreenLight,
  },
  question: { width: 56, height: 56 },
  reason: { flex: 1, gap: 8 },
  text: { lineHeight: 20 },
});
