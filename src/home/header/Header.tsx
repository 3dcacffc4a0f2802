/*
 * Draws the top of the home: the bar, and under it either a placeholder, the activity of the day
 * or nothing. `Header` chooses between these and sets the height, `Activity` holds the words and
 * what the buttons do, and `Backdrop` decides whether the picture may move. Picture and shade are
 * positioned absolutely and come before the words in the tree, so the words are drawn over them,
 * and the hero clips whatever reaches past its rounded edge.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { navigateToActivities, navigateToJournalEntry } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { getActivityCatLabel } from '@/common/utils/activityCategory';
import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import type { DailyActivity } from '@/home/dayTypes';
import { DriftingPicture } from '@/home/header/DriftingPicture';
import { TopHeader } from '@/home/header/TopHeader';
import { header } from '@/home/homeTexts';
import { ActivityWaiting } from '@/home/sections/Waiting';
import { isIos } from '@/platform/system';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { analyticsClient } from '@/services/analyticsClient';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { fontPixel, heightPixel } from '@/theme/normalize';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The activity category treated as a journal prompt: it gets a label of its own, opens a journal
 * entry and has no second button.
 */
const JOURNAL = 9;
/**
 * The window height from which an iPhone gets the taller hero.
 */
const TALL_PHONE = 932;
/**
 * The least width of the picture. Windows wider than 600 need more, since 200 of it go to the
 * drift.
 */
const PICTURE_WIDTH = 800;
/** How far the picture wanders. */
const DRIFT = 200;

/**
 * With no activity and nothing awaited, only the bar is left and the hero has no minimum height.
 */
type Props = {
  navigation: Navigation;
  dailyActivity?: DailyActivity | null;
  isDarkStatusBar?: boolean;
  /** There may still be one. */
  isAwaited?: boolean;
  /** See `TopHeader` */
  isBarAwaited?: boolean;
  /** False where the bar stands above this already. */
  hasBar?: boolean;
};

/** The top of the home: something to do with the child today, under the bar that all tabs have. */
export function Header({
  navigation,
  dailyActivity,
  isDarkStatusBar = true,
  isAwaited = false,
  isBarAwaited,
  hasBar = true,
}: Props) {
  const { height } = useWindowDimensions();
  // On iOS a window 932 high asks for 550 and one 844 high for 488; other platforms ask for 450 at
  // any height. The number is scaled by `heightPixel` and is a minimum, so large text can still
  // stretch the hero.
  const minHeight = heightPixel(isIos ? (height >= TALL_PHONE ? 550 : 488) : 450);

  return (
    <View style={[styles.hero, (isAwaited || dailyActivity) && { minHeight }]}>
      <View style={styles.bar}>{hasBar && <TopHeader isDark={isDarkStatusBar} isAwaited={isBarAwaited} />}</View>
      {isAwaited ? <ActivityWaiting /> : dailyActivity && <Activity activity={dailyActivity} navigation={navigation} />}
    </View>
  );
}

type ActivityProps = { activity: DailyActivity; navigation: Navigation };

/**
 * Expects an activity that is there; `Header` sees to that. The picture is optional: without one
 * the words stand on the hero's own background colour.
 */
function Activity({ activity: { id, title, context, category, dailyActivityImage }, navigation }: ActivityProps) {
  const isJournal = category === JOURNAL;

  const activityDetailHandler = () => {
    // Returns before the tracking call, so a journal prompt is not counted as a click on the
    // activity, and its id is not passed on.
    if (isJournal) return navigateToJournalEntry(navigation);
    analyticsClient.track('HomeScreen: Activity of the Day clicked', { type: 'Click' });
    navigation.navigate('ActivitiesDetails', { activityId: id });
  };
  // Leads to the activities in general, not to this one. A journal prompt doesn't offer it.
  const activityNavigate = () => {
    analyticsClient.track('HomeScreen: Activity of the Day Try something else clicked', { type: 'Click' });
    navigateToActivities(navigation);
  };

  // The key ties a `Backdrop` to its picture: a new address mounts a fresh one, whose `isLoaded`
  // starts at false again, so it stays still until the new picture has come.
  return (
    <>
      {dailyActivityImage && <Backdrop key={dailyActivityImage} uri={dailyActivityImage} />}
      <View style={[styles.words, isJournal && styles.higher]}>
        <View style={styles.behindPill}>
          <DefaultText size={FONT_SIZE.SMALL} color={Colors.white} style={styles.pill}>
            {isJournal ? 'Journal' : getActivityCatLabel({ category })}
          </DefaultText>
        </View>
        <DefaultText color={Colors.white}>{header.activityOfDay}</DefaultText>
        <DefaultText lines={2} color={Colors.white} style={styles.title} accessibilityRole="header">
          {title}
        </DefaultText>
        <DefaultText lines={2} type={FONT_TYPE.REGULAR} color={Colors.white} style={styles.context}>
          {context}
        </DefaultText>
        <View style={styles.buttons}>
          <PillButtonPrimary
            text={header.letsdoit}
            bgColor={Colors.white}
            textColor={Colors.textPrimary}
            padVertical={12}
            onPress={activityDetailHandler}
          />
          {!isJournal && (
            <PillButtonPrimary
              text={header.trysomethingelse}
              hasOutline
              outlineBorderColor={Colors.white}
              outlineTextClr={Colors.white}
              padVertical={12}
              onPress={activityNavigate}
            />
          )}
        </View>
      </View>
    </>
  );
}

/** Nothing moves that nobody sees, nor for a parent who has asked the phone for less motion. */
function Backdrop({ uri }: { uri: string }) {
  // Both ends of the drift must leave the window covered. A window 390 wide gets 800; one 1200
  // wide gets 1400, whose right edge still lies at 1200 when the picture is shifted by -200.
  const { width } = useWindowDimensions();
  const [isLoaded, setLoaded] = useState(false);
  const isFocused = useIsFocused();
  // Only a plain false lets the picture move; undefined or null would keep it still.
  const isMotionWanted = useReducedMotion() === false;

  return (
    <>
      <DriftingPicture
        uri={uri}
        width={Math.max(PICTURE_WIDTH, width + DRIFT)}
        isMoving={isLoaded && isFocused && isMotionWanted}
        onLoad={() => setLoaded(true)}
      />
      <View style={styles.shade} />
    </>
  );
}

/** On whatever the picture shows behind the words. */
const legible = { textShadowColor: Colors.shadow, textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 6 };

/**
 * `higher` leaves 76 under the words of a journal prompt instead of 25, which lifts them where the
 * second button is absent.
 */
const styles = StyleSheet.create({
  hero: {
    overflow: 'hidden',
    justifyContent: 'space-between',
    borderBottomLeftRadius: 18,
    borderBottomRightRadius: 18,
    backgroundColor: Colors.themeGreen1,
  },
  /** In front of the picture, and never under the words, however large the phone's text is. */
  bar: { zIndex: 999 },
  /** So dark that small white words stand out from a white picture too: 4.5 to 1. */
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, .55)' },
  words: { alignItems: 'center', gap: 6, paddingTop: 16, paddingHorizontal: 24, paddingBottom: 25 },
  higher: { paddingBottom: 76 },
  /** Makes up for the white of the pill. */
  behindPill: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 23,
    borderColor: Colors.outlineborder,
    backgroundColor: 'rgba(0, 0, 0, .3)',
  },
  pill: { paddingVertical: 4, paddingHorizontal: 12, backgroundColor: 'rgba(255, 255, 255, 0.20)' },
  title: { ...legible, fontSize: fontPixel(40), lineHeight: fontPixel(44), textAlign: 'center' },
  context: { ...legible, lineHeight: 19, textAlign: 'center' },
  buttons: { width: '67%', gap: 10, paddingTop: 8 },
});
