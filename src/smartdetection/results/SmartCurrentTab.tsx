/*
 * Puts together the current results: the reel, the milestones to confirm, and the next steps. All
 * data comes from useResults, and the page is decided in stages: a waiting notice, then an empty
 * or failed page if there is neither a reel nor a detection, then the full page. The full page can
 * appear with one part still missing, and then carries its own notice with a retry. Confirmations
 * go straight back to useResults through onConfirmed.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBriefly } from '@/common/useLate';
import { useOnFocus } from '@/common/useOnFocus';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { Disclaimer } from '@/components/text/Disclaimer';
import { useTouchPause } from '@/platform/useTouchPause';
import { analyticsClient } from '@/services/analyticsClient';
import { NothingDetected, ResultEmptyScreen } from '@/smartdetection/results/EmptyScreens';
import { SmartCarousel } from '@/smartdetection/results/SmartCarousel';
import { SmartNextSteps } from '@/smartdetection/results/SmartNextSteps';
import { useResults } from '@/smartdetection/results/useResults';
import { smartTexts } from '@/smartdetection/smartTexts';
import { SmartVideo } from '@/smartdetection/SmartVideo';
import { SmartToggleMilestones } from '@/smartdetection/suggestions/SmartToggleMilestones';
import { CommonTitle } from '@/smartdetection/titles/CommonTitle';

/** What has come out of the videos lately, and what the parent can do next. */
export function SmartCurrentTab() {
  // The reel has three states: undefined while it is not known, null when there is none, and an
  // object to show.
  const { bracket, counts, reel, detections, failure, isLoading, reload, onConfirmed } = useResults();
  useOnFocus(() => analyticsClient.track('Smart Detection: Current Tab', { type: 'View' }));

  // A null reel counts as complete, and so does a list of detections with no items; only undefined
  // or missing data does not.
  const isIncomplete = reel === undefined || !detections;
  // Shown together, nothing moves from under a finger.
  const isExpected = useBriefly(isLoading && isIncomplete);
  // Has to stay above the returns below, as every hook must run on each render.
  useTouchPause(Boolean(reel));
  if (isExpected) return <LoadWaiting what="this page" onRetry={reload} />;

  // Missing detections and an empty list both give false; isIncomplete tells them apart where it
  // matters.
  const hasDetections = detections !== undefined && detections.items.length > 0;
  if (!reel && !hasDetections) {
    // This comes before the empty screens, so that a failure or a missing part is not presented as
    // having found nothing.
    if (failure || isIncomplete) return <LoadWaiting what="this page" failure={failure} onRetry={reload} />;
    return (
      <ScrollView>
        <NothingDetected counts={counts} whenNoneSent={ResultEmptyScreen} screenName="current" />
      </ScrollView>
    );
  }

  // Reached with a reel, with detections, or with both. If the reel is there but detections are
  // missing, SmartCarousel draws nothing and the notice above it stands in its place.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {reel && (
        <View style={styles.reel}>
          <CommonTitle
            text1={smartTexts.reel.title(reel.age)}
            text2={smartTexts.reel.detected(reel.totalMilestonesDetected)}
          />
          {reel.fileUrl && (
            <SmartVideo
              videoUrl={reel.fileUrl.file_url}
              videoThumbnail={reel.fileUrl.thumbnail_url}
              fileName={smartTexts.reel.title(reel.age)}
              showShare
              showSave
            />
          )}
        </View>
      )}
      {(failure || isIncomplete) && <LoadWaiting what="all of this page" failure={failure} onRetry={reload} />}
      <SmartCarousel detections={detections} hasHighLightReel={!!reel} isCurrentTab onConfirmed={onConfirmed} />
      {bracket && <SmartToggleMilestones ageGroupId={bracket.id} />}
      <SmartNextSteps currentAgeGroup={bracket ?? undefined} />
      <Disclaimer />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingVertical: 16, gap: 16 },
  reel: { gap: 12 },
});
