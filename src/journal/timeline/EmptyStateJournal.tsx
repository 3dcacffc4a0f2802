/*
 * Greets a parent whose list has no posts with a heading, two paragraphs and a picture.
 * JournalTimeline draws it inside its own list, which scrolls the same way, hence
 * nestedScrollEnabled: without it Android wouldn't let the inner view scroll.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ImagesFile, Timeline } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** Invites to the first entry. */
export function EmptyStateJournal() {
  // The hook draws the card again when the window changes, as on turning the phone. The picture
  // takes 0.7 of the height: 560 in a window of 800.
  const { height } = useWindowDimensions();

  return (
    <ScrollView nestedScrollEnabled style={styles.card} contentContainerStyle={styles.content}>
      <View style={styles.heading}>
        <Picture source={Timeline.HAPPY} resizeMode="contain" style={styles.face} />
        <DefaultText size={FONT_SIZE.LARGE} style={styles.title} accessibilityRole="header">
          Start Recording Your Child’s Story Today!
        </DefaultText>
      </View>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
        {'Capture your precious memories while recording what matters from a clinical perspective.\n\n' +
          'Share your little one’s moments with your family members in a secure portal! Begin with the “+” button below!'}
      </DefaultText>
      <Picture
        source={ImagesFile.General.EMPTYSTATEJOURNAL}
        resizeMode="contain"
        style={{ width: '100%', height: height * 0.7 }}
      />
    </ScrollView>
  );
}

/**
 * The title takes the width that the face leaves, so a long heading wraps instead of running off
 * the card.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: Colors.timelinePostBg },
  content: { padding: 16, gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  face: { width: 32, height: 32 },
  title: { flex: 1 },
  text: { lineHeight: 20 },
});
