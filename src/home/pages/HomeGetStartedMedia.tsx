/*
 * Plays the video of a getting-started step above a card with its title, its description and, if
 * the step has one, a button. The step comes whole from the route's data. Its type picks the page
 * that the button leads to, and the window's height decides how much room the video gets.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { navigateToActivities, navigateToJournalEntry, navigateToMilestones } from '@/common/NavigationShortcuts';
import type { Navigation, RootRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { DefaultText } from '@/components/text/DefaultText';
import { ButtonSecondary } from '@/home/pages/ButtonSecondary';
import { WhiteBackArrow } from '@/home/pages/WhiteBackArrow';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { fontPixel } from '@/theme/normalize';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { MILESTONE, ACTIVITY, JOURNAL } = Enums.GetStartedType;
/**
 * The upper limit, which takes effect on tall windows.
 */
const VIDEO_HEIGHT = 550;
/** Of a small phone's window, so that the words below can be seen. */
const VIDEO_SHARE = 0.65;
/** The end of the player that lies behind the card. */
const BEHIND_CARD = 100;

const Video = lazyScreen(() => import('@/milestones/screens').then(m => m.MilestoneVideosCarouselList));

/**
 * Indexed by the step's type. The value type includes undefined, so a lookup has to allow for a
 * type that leads nowhere.
 */
const ways: Readonly<Record<number, ((navigation: Navigation) => void) | undefined>> = {
  [MILESTONE]: navigateToMilestones,
  [ACTIVITY]: navigateToActivities,
  [JOURNAL]: navigateToJournalEntry,
};

/** Shows how a first step is done, and leads there. */
export function HomeGetStartedMedia({ navigation, route }: ScreenProps<RootRoutes, 'GetstartedMedia'>) {
  const { title, video, videoDescription, videoButton, type } = route.params.data;
  const windowHeight = useWindowDimensions().height;
  // A window 800 high gives 0.65 * 800 = 520; one 900 high would give 585 and is held at 550. The
  // hook re-renders on a change of window size, so rotation is followed.
  const height = Math.min(VIDEO_HEIGHT, Math.round(VIDEO_SHARE * windowHeight));
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  useOnFocus(() => setStatusBarStyle(true));

  // The player is laid out 100 taller than the tile, which clips the surplus: with a height of 520
  // it gets 620 and its last 100 are cut off. The button appears only if the step has text for it,
  // and a press on a step whose type isn't in the table does nothing.
  return (
    <View style={styles.page}>
      <ScrollView>
        <View style={[styles.tile, { height }]}>
          <View style={{ height: height + BEHIND_CARD }}>
            <Video item={{ file_url: video }} bgColor={Colors.white} hideControlButton />
          </View>
        </View>
        <View style={styles.card}>
          <DefaultText style={[styles.title, styles.centred]} accessibilityRole="header">
            {title}
          </DefaultText>
          <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE} style={[styles.text, styles.centred]}>
            {videoDescription}
          </DefaultText>
          {videoButton && (
            <ButtonSecondary
              text={videoButton}
              onPress={() => ways[type ?? 0]?.(navigation)}
              width="100%"
              paddingVertical={17}
              buttonRadius={30}
            />
          )}
        </View>
      </ScrollView>
      <WhiteBackArrow onPress={() => navigation.goBack()} />
    </View>
  );
}

/**
 * The tile's hidden overflow does the clipping, and the card's negative margin draws its rounded
 * corners 20 over the video.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  tile: { overflow: 'hidden', backgroundColor: Colors.black },
  card: {
    gap: 16,
    marginTop: -20,
    padding: 24,
    paddingBottom: 40,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white,
  },
  title: { fontSize: fontPixel(24) },
  text: { lineHeight: 24 },
  centred: { textAlign: 'center' },
});
