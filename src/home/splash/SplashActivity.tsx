/*
 * Shows an activity in one of two layouts, chosen by item.screen; the name, text and buttons are
 * built once and placed in whichever is drawn. One button opens the activity's sheet from within
 * the card, the other leaves for the list of activities and closes the card. Meanwhile the marks
 * for this child and activity are watched, and what they say goes up to the owner of the card
 * through two callbacks.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HomeShortcutImages } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { navigateToActivities } from '@/common/NavigationShortcuts';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { DefaultText } from '@/components/text/DefaultText';
import { type Activity, subjectOf, type SplashProps } from '@/home/splash/splashContents';
import { SplashFrame } from '@/home/splash/SplashFrame';
import { SplashButton, SplashHeading, SplashPicture, TextBox, WavyLine } from '@/home/splash/SplashParts';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';
import { bookmarks, triedActivities } from '@/store/marks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Imported dynamically, so that loading this card doesn't load the library's screens along with
 * it.
 */
const ActivitySheet = lazyScreen(
  () => import('@/library/screens').then(m => m.ActivitySheet),
  () => null,
);

type Props = SplashProps<Activity> & { onFinish: () => void; onUpdateFavourite: (isFav: boolean) => void };

const title = "Today's Activity";

/** Something to do with the child today. */
export function SplashActivity({ item, showModal, setShowModal, navigation, ...tell }: Props) {
  const activity = item.data;
  const [isOpen, setOpen] = useState(false);
  // tell is what is left of the props, day included; useMarks takes its two callbacks out of it.
  useMarks(activity, tell);

  // The card isn't closed here, because the sheet is rendered inside its frame and is driven by
  // isOpen.
  const readAll = () => {
    analyticsClient.track('Splash Screen - Activities: Read Full Description click ', { type: 'Click' });
    setOpen(true);
  };
  // Navigates first and closes the card right after, with no pause between, unlike the buttons of
  // SplashArticle.
  const findMore = () => {
    analyticsClient.track('Explore More Activities Click - Splash Screen', { type: 'Click' });
    navigateToActivities(navigation);
    setShowModal();
  };

  // A list of lines: one layout joins them with bars into a single row, the other gives each its
  // own row. There the line itself is the key, so the lines have to differ from each other.
  const subject = subjectOf(Enums.ActivitiesCategory, activity);
  const name = (
    <DefaultText lines={2} size={FONT_SIZE.LARGE}>
      {activity.title}
    </DefaultText>
  );
  const text = <TextBox maxHeight={100}>{activity.activity}</TextBox>;
  const buttons = (
    <View style={styles.buttons}>
      <SplashButton text="Read Full Description" onPress={readAll} />
      <SplashButton text="Find More Activities" onPress={findMore} isOutlined />
    </View>
  );

  // Without item.screen the picture begins at the top edge and the cross needs its white circle to
  // stand out. With it the head comes first, on the page's plain white.
  return (
    <SplashFrame
      showModal={showModal}
      setShowModal={setShowModal}
      isOverPicture={!item.screen}
      accessibilityLabel={title}
    >
      {item.screen ? (
        <>
          <View style={styles.head}>
            <SplashHeading picture={HomeShortcutImages.BLOCKS}>{title}</SplashHeading>
            <DefaultText color={Colors.textCol} style={styles.centred}>
              {subject.join(' | ')}
            </DefaultText>
          </View>
          <SplashPicture uri={activity.imageUrl} style={styles.picture} />
          <View style={styles.foot}>
            {name}
            {text}
            {buttons}
          </View>
        </>
      ) : (
        <>
          <SplashPicture uri={activity.imageUrl} style={styles.upperPicture}>
            <View style={styles.circle}>
              <SplashHeading picture={HomeShortcutImages.BLOCKS} size={60} isStacked>
                {title}
              </SplashHeading>
              {subject.map(line => (
                <DefaultText key={line} size={FONT_SIZE.SMALL} color={Colors.textCol}>
                  {line}
                </DefaultText>
              ))}
            </View>
          </SplashPicture>
          <View style={styles.foot}>
            {name}
            <DefaultText lines={4} type={FONT_TYPE.REGULAR} style={styles.materials}>
              {activity.materials}
            </DefaultText>
            <WavyLine />
            {text}
            {buttons}
          </View>
        </>
      )}
      <ActivitySheet
        activity={activity}
        ageGroup={activity.ageBracket?.ageGroup}
        open={isOpen}
        onClose={() => setOpen(false)}
        eventName="Activities: Splash Checked"
      />
    </SplashFrame>
  );
}

/** Passes on what the parent does with the activity in its sheet. */
function useMarks(activity: Activity, { onFinish, onUpdateFavourite }: Pick<Props, 'onFinish' | 'onUpdateFavourite'>) {
  // Both marks are looked up by child and activity together, so the same activity can be marked
  // for one child and not for another.
  const place = { childId: useStoreState(state => state.child.id) ?? '', id: activity.id };
  const isTried = triedActivities.useValue(place, activity);
  const isFav = bookmarks.useValue(place, activity);

  // An effect event sees the newest callbacks without being a dependency. SplashIndex makes a new
  // onFinish at each render, and listing that below would run the effect each time.
  const tell = useEffectEvent(() => {
    // A falsy isTried is not passed on, so taking that mark away says nothing to the owner. For
    // the favourite, false is news as well and just undefined is held back.
    if (isTried) onFinish();
    if (isFav !== undefined) onUpdateFavourite(isFav);
  });
  // Runs on mount too, so a mark that is already there is told at once. A change of either mark
  // tells both: if isTried is true and the favourite then changes, onFinish is called again, so it
  // has to bear repeated calls.
  useEffect(() => tell(), [isTried, isFav]);
}

/**
 * The two pictures take the height that the texts leave over, but not less than 110 and 250.
 */
const styles = StyleSheet.create({
  head: { gap: 6, paddingTop: 84, paddingBottom: 16, paddingHorizontal: 16 },
  centred: { textAlign: 'center' },
  picture: { flex: 1, minHeight: 110 },
  foot: { width: '90%', alignSelf: 'center', gap: 12, paddingTop: 16, paddingBottom: 50 },
  buttons: { gap: 18 },
  upperPicture: { flex: 1, minHeight: 250, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 200,
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 100,
    backgroundColor: Colors.white,
  },
  materials: { width: '70%', alignSelf: 'flex-end', textAlign: 'right', lineHeight: 20 },
});
