/*
 * Lays out the static introduction to a screening: a heading, paragraphs, a group of three baby
 * pictures and a bulleted list. It takes no props and keeps no state, and starting the screening
 * is left to whatever renders it. Paragraphs and bullet texts share one small text component, so
 * they look alike.
 */
import { StyleSheet, View } from 'react-native';

import { ClassicImages } from '@/classic/pictures';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Each text is also the React key of its bullet, so no two may be equal.
 */
const points = [
  "Have fun! Try these activities together with your child if you haven't already seen them do some of these things.",
  "Relax! Think about all the special memories you've created with your child and take time to reflect on each question and answer them as accurately as possible.",
  "Take a breath! Each child develops at their own pace, so if they aren't doing some things, no need to get scared. We'll let you know how they're doing and what to do next.",
];

/** What to expect of the developmental screening, in the sheet before it. */
export function SWYCStart() {
  return (
    <View style={styles.content}>
      <DefaultText size={FONT_SIZE.X_LARGE} style={styles.title} accessibilityRole="header">
        SWYC Screening
      </DefaultText>
      <Words>
        {
          "It's time to check in on your child's development! Your child is developing in so many ways and so quickly early in their lives that it's important to know what's on track and where they may need a little help."
        }
      </Words>
      <View style={styles.babies}>
        <Picture source={ClassicImages.SLEEPING_BABY} style={styles.asleep} />
        <Picture source={ClassicImages.WALKING_BABY} style={[styles.baby, styles.walking]} />
        <Picture source={ClassicImages.CRAWLING_BABY} style={[styles.baby, styles.crawling]} />
      </View>
      <Words>
        {
          "Today, you'll take the SWYC, a screening used as an initial step in assessing the risk of developmental-behavioral issues. It should only take you about 10 minutes. We recommend:"
        }
      </Words>
      {points.map(point => (
        <View key={point} style={styles.point}>
          <DefaultText size={26} color={Colors.themeGreen} style={styles.bullet}>
            •
          </DefaultText>
          <Words>{point}</Words>
        </View>
      ))}
      <Words>
        {
          "We'll check-in regularly to get what's called a \"longitudinal\" view of your child. This helps your child's doctor get a much better idea of how your child is developing over time and areas to focus on care."
        }
      </Words>
    </View>
  );
}

/**
 * `children` is typed as a single string, so nested elements don't type-check here.
 */
const Words = ({ children }: { children: string }) => (
  <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.words}>
    {children}
  </DefaultText>
);

/**
 * The pictures are positioned absolutely and add no height, so `babies` has to reserve it: the
 * lowest one starts at 72, is 120 high and ends at 192, within the 200. A larger picture would run
 * into the paragraph below. In a bullet's row, `flexShrink` makes the text wrap beside the dot,
 * and the equal line heights keep the dot level with the first line.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 8 },
  title: { textAlign: 'center' },
  words: { flexShrink: 1, lineHeight: 22 },
  babies: { height: 200 },
  asleep: { position: 'absolute', left: 0, top: 0, width: 150, height: 150 },
  baby: { position: 'absolute', width: 120, height: 120 },
  walking: { right: 0, top: 20 },
  crawling: { alignSelf: 'center', top: 72 },
  bullet: { lineHeight: 22 },
  point: { flexDirection: 'row', gap: 10 },
});
