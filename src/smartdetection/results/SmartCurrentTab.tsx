import { ScrollView, StyleSheet, View } from 'react-native';

import { useOnFocus } from '@/common/useOnFocus';
import { Disclaimer } from '@/components/Disclaimer';
import { LoadFailed } from '@/components/LoadFailed';
import { analyticsClient } from '@/services/analyticsClient';
import { NothingDetected, ResultEmptyScreen } from '@/smartdetection/results/EmptyScreens';
import { SmartCarousel } from '@/smartdetection/results/SmartCarousel';
import { SmartNextSteps } from '@/smartdetection/results/SmartNextSteps';
import { useResults } from '@/smartdetection/results/useResults';
import { smartTexts } from '@/smartdetection/smartTexts';
import { SmartVideo } from '@/smartdetection/SmartVideo';
import { SmartToggleMilestones } from '@/smartdetection/suggestions/SmartToggleMilestones';
import { CommonTitle } from '@/smartdetection/titles/CommonTitle';
import { Waiting } from '@/smartdetection/Waiting';

/** What has come out of the videos lately, and what the parent can do next. */
export function SmartCurrentTab() {
  const { bracket, counts, reel, detections, isLoading, hasFailed, reload, onConfirmed } = useResults();
  useOnFocus(() => analyticsClient.track('Smart Detection: Current Tab', { type: 'View' }));

  // Shown at once, nothing moves from under a finger when the rest comes.
  if (isLoading && (reel === undefined || !detections)) return <Waiting />;

  const hasDetections = detections !== undefined && detections.items.length > 0;
  if (!reel && !hasDetections) {
    if (hasFailed) return <LoadFailed what="this page" onRetry={reload} />;
    if (!detections) return null;
    return (
      <ScrollView>
        <NothingDetected counts={counts} whenNoneSent={ResultEmptyScreen} screenName="current" />
      </ScrollView>
    );
  }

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
      <SmartCarousel detections={detections} hasHighLightReel={!!reel} isCurrentTab onConfirmed={onConfirmed} />
      {bracket && <SmartToggleMilestones ageGroupId={bracket.id} />}
      <SmartNextSteps currentAgeGroup={bracket} />
      <Disclaimer />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingVertical: 16, gap: 16 },
  reel: { gap: 12 },
});
