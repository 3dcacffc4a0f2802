/*
 * Shows the detected milestones as a carousel of cards, or a message once none are left to
 * confirm. The detections come from the parent component, while the counts of videos in processing
 * come from the store. A confirmation travels from a card through a local wrapper, which pauses
 * touches, to the parent's onConfirmed; this component keeps no list of its own.
 */
import { StyleSheet, View } from 'react-native';

import { CardCarousel } from '@/components/carousel/CardCarousel';
import { DefaultText } from '@/components/text/DefaultText';
import { pauseTouches } from '@/platform/touchPause';
import type { Detections } from '@/smartdetection/getSmartMilestoneVideos';
import { WorkingEmptyScreen } from '@/smartdetection/results/EmptyScreens';
import { SmartMilestoneCarouselCards } from '@/smartdetection/results/SmartMilestoneCarouselCards';
import { smartTexts } from '@/smartdetection/smartTexts';
import { CommonTitle } from '@/smartdetection/titles/CommonTitle';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

const texts = smartTexts.confirm;

type Props = {
  /** What the parent has yet to confirm; missing until it has been loaded. */
  detections?: Detections;
  /** Below the film of a month. */
  hasHighLightReel?: boolean;
  /**
   * Matters only when the list is empty: it allows the notice about videos still in processing.
   */
  isCurrentTab?: boolean;
  onConfirmed: (behaviourId: string) => void;
};

/** The milestones that were seen in the videos, to be confirmed one by one. */
export function SmartCarousel({ detections, hasHighLightReel = false, isCurrentTab = false, onConfirmed }: Props) {
  // Read before the early return below, since hooks have to run in the same order on every render.
  const counts = useStoreState(state => state.smartDetectionVideoCount);
  if (!detections) return null;

  const confirmed = (behaviourId: string) => {
    // The next card comes to where the thumb still is.
    pauseTouches();
    // Called after the pause, so that touches are already held back when the parent changes the
    // list.
    onConfirmed(behaviourId);
  };
  const { items, total, videos } = detections;

  // An empty list is not the same as a missing one: it has been loaded and has nothing to confirm.
  if (items.length === 0) {
    // Without counts in the store, the finished text is shown. The picture and the button are
    // hidden because this notice stands inside a page with content of its own.
    if (isCurrentTab && counts && counts.processing_videos_count > 0) {
      return <WorkingEmptyScreen processingVideoData={counts} hideImg hideBtn />;
    }
    return <DefaultText style={styles.finished}>{texts.finished(total)}</DefaultText>;
  }

  return (
    <View>
      <View style={styles.title}>
        {hasHighLightReel ? (
          <CommonTitle
            text1={texts.title}
            text2={videos ? texts.processed(videos.milestones_detected ?? 0, videos.total_milestones ?? 0) : ''}
            showInfoIcon
          />
        ) : (
          <CommonTitle text1={texts.detected(items.length)} styleText1={styles.green} showInfoIcon />
        )}
      </View>
      <CardCarousel
        entries={items}
        noSpacing
        {...(hasHighLightReel
          ? { layoutType: 'stack', showDots: false, deductCardWidth: 20 }
          : { deductCardWidth: 26 })}
        renderItem={({ item }) => (
          <SmartMilestoneCarouselCards
            key={item.id}
            item={item}
            hasHighLightReel={hasHighLightReel}
            onConfirmed={confirmed}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  finished: { padding: 16, textAlign: 'center' },
  title: { paddingVertical: 16 },
  green: { color: Colors.themeGreen },
});
