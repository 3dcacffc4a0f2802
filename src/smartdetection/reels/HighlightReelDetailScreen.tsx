/*
 * Shows one reel with its title, its film and a carousel of the detections that are still NOT_YET.
 * The reel arrives whole in the route's parameters, so the upper part is there at once, and only
 * the detections are loaded. When the carousel reports a confirmation, that milestone is taken out
 * of the held data without another request.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Enums } from '@/common/Enums';
import type { ScreenProps, SmartDetectionRoutes } from '@/common/routes';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { getSmartMilestoneVideos, withoutMilestone } from '@/smartdetection/getSmartMilestoneVideos';
import { SmartCarousel } from '@/smartdetection/results/SmartCarousel';
import { smartTexts } from '@/smartdetection/smartTexts';
import { SmartVideo } from '@/smartdetection/SmartVideo';
import { tellFailure } from '@/smartdetection/tellFailure';
import { CommonTitle } from '@/smartdetection/titles/CommonTitle';
import type { HighlightReel } from '@/smartdetection/types';
import { useProcessingCounts } from '@/smartdetection/useProcessingCounts';
import { useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { reel: texts } = smartTexts;

type Props = ScreenProps<SmartDetectionRoutes, 'HighlightReelDetailScreen'>;

/** A month's film, and what was seen in it that the parent has yet to confirm. */
export function HighlightReelDetailScreen({ route }: Props) {
  // The cast checks nothing at run time: whoever navigates here must pass a complete reel,
  // including the `id` by which the detections are fetched.
  const reel = route.params.highlightReelData as HighlightReel;
  const firstName = useStoreState(state => state.child.firstName);
  useProcessingCounts();
  // The filter also drops detections without a behaviour, as undefined isn't NOT_YET. For a reel
  // with 7 detected milestones of which 3 are open, the title above the film is given 7 and the
  // carousel 3.
  const {
    data: detections,
    failure,
    reload,
    setData,
  } = useChildData(
    childId =>
      getSmartMilestoneVideos(
        { childId, highlightReelId: reel.id },
        ({ behaviour }) => behaviour?.status === Enums.BehaviourStatus.NOT_YET,
      ),
    { keys: [reel.id], onError: tellFailure },
  );

  // `withoutMilestone` returns a function of the held detections and removes by behaviour id,
  // leaving `total` as it was: 3 items become 2, and `total` stays 3. Until there are detections
  // the waiting part stands below the film, and its retry reloads them alone.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <DefaultText accessibilityRole="header" size={FONT_SIZE.X_LARGE} color={Colors.themeGreen}>
        {`${firstName ?? ''} ${texts.title(reel.age)}`}
      </DefaultText>
      <CommonTitle text1={texts.detected(reel.totalMilestonesDetected)} />
      {reel.fileUrl && (
        <SmartVideo
          videoUrl={reel.fileUrl.file_url}
          videoThumbnail={reel.fileUrl.thumbnail_url}
          fileName={texts.title(reel.age)}
          showShare
          showSave
        />
      )}
      <SmartCarousel
        detections={detections}
        hasHighLightReel
        onConfirmed={behaviourId => setData(withoutMilestone(behaviourId))}
      />
      {!detections && <LoadWaiting what="all of this page" failure={failure} onRetry={reload} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { gap: 16, padding: 16 },
});
