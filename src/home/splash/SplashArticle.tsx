/*
 * Offers an article with its title, an excerpt and two buttons, in a layout chosen by item.screen:
 * with it the picture stands above the text, without it at the foot of the page. Both buttons go
 * through leaveFor, which tracks the click, closes the card and opens the target after a pause.
 * The target is a link, the app's article screen or the list of articles.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { HomeShortcutImages } from '@/assets/Images';
import { navigateToArticles } from '@/common/NavigationShortcuts';
import { DefaultText } from '@/components/text/DefaultText';
import type { Article, SplashProps } from '@/home/splash/splashContents';
import { SplashFrame } from '@/home/splash/SplashFrame';
import { LowerEdge, SplashButton, SplashHeading, SplashPicture, TextBox } from '@/home/splash/SplashParts';
import { analyticsClient } from '@/services/analyticsClient';
import { openLink } from '@/services/LinkHelper';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** What opens next would come in under a card that is still leaving. */
const PAUSE = 500;

/** Something to read. */
export function SplashArticle({ item, day, showModal, setShowModal, navigation }: SplashProps<Article>) {
  const article = item.data;
  // Above this scale the buttons widen to 92 percent, which gives their labels more room; at
  // exactly 1.2 they keep their usual width.
  const hasLargeText = useWindowDimensions().fontScale > 1.2;
  // Whatever isn't Monday gets the Saturday title. Thursday and Friday don't come here from
  // SplashIndex, which gives those days other cards.
  const title = day === 'Monday' ? 'Motivation Monday!' : 'Super Saturday!';

  // The timer isn't bound to the component, so open still runs if the card has been unmounted by
  // then. With a press at 0 ms the card is told to close at once and the target opens at about 500
  // ms.
  const leaveFor = (event: string, open: () => void) => {
    analyticsClient.track(event, { type: 'Click' });
    setShowModal();
    setTimeout(open, PAUSE);
  };
  const read = () =>
    leaveFor('Splash Screen - Articles?: Read Articles click', () => {
      // A null or empty url falls through to the screen inside the app.
      if (article.url) return void openLink(article.url, true);
      const params = { id: article.id, cat: article.category };
      navigation.navigate('ArticleNavigation', { screen: 'ArticleSummary', params });
    });
  const explore = () => leaveFor('Explore More Articles Click - Splash Screen', () => navigateToArticles(navigation));

  // A fragment adds no view of its own, so the gap and width come from the View that each layout
  // puts round it. A missing or empty highlight shows as a row of dashes, which keeps the box from
  // being blank.
  const text = (
    <>
      <DefaultText lines={2} size={FONT_SIZE.LARGE}>
        {article.title}
      </DefaultText>
      <TextBox maxHeight={100}>{article.highlight || '----------'}</TextBox>
    </>
  );
  const buttons = (
    <>
      <SplashButton text="Read Article" onPress={read} />
      <SplashButton text="Explore More Articles" onPress={explore} isOutlined />
    </>
  );

  // Each LowerEdge takes the colour of what lies above it, so the two look like one shape: sky
  // blue under the head, white where the page runs into the picture.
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
            <SplashHeading picture={HomeShortcutImages.WINDOW} size={45}>
              {title}
            </SplashHeading>
          </View>
          <LowerEdge color={Colors.themeSkyBlue} isWave />
          <SplashPicture uri={article.thumbnailImage} style={styles.picture} />
          <View style={styles.text}>{text}</View>
          <View style={[styles.buttons, hasLargeText && styles.widestButtons]}>{buttons}</View>
        </>
      ) : (
        <>
          <View style={[styles.head, styles.tallHead]}>
            <SplashHeading picture={HomeShortcutImages.WINDOW} isStacked>
              {title}
            </SplashHeading>
          </View>
          <LowerEdge color={Colors.themeSkyBlue} />
          <View style={styles.text}>{text}</View>
          <View style={[styles.buttons, styles.wideButtons, hasLargeText && styles.widestButtons]}>{buttons}</View>
          <SplashPicture uri={article.thumbnailImage} style={styles.picture}>
            <LowerEdge color={Colors.white} />
          </SplashPicture>
        </>
      )}
    </SplashFrame>
  );
}

/**
 * In a style array the later entry wins: with large text the 92 percent replaces the 80 of
 * wideButtons, while the bottom padding of 25 from buttons stays.
 */
const styles = StyleSheet.create({
  head: { paddingTop: 56, backgroundColor: Colors.themeSkyBlue },
  tallHead: { paddingTop: 64 },
  picture: { flex: 1, minHeight: 130 },
  text: { width: '90%', alignSelf: 'center', gap: 10, paddingVertical: 14 },
  buttons: { width: '70%', alignSelf: 'center', gap: 18, paddingBottom: 25 },
  wideButtons: { width: '80%', gap: 6 },
  widestButtons: { width: '92%' },
});
