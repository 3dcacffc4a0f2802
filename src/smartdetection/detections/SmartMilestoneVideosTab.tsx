/*
 * Lists the child's detections for the bracket that the picker reports. A choice there sets
 * `bracket`, whose id is a key of the loading hook, and the result carries that id along so that
 * the page can tell whether it still fits the choice. The processing counts are kept beside it:
 * their hook is handed the reload of the detections, and their data serves the header and the
 * empty screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { SelectAgeGroup } from '@/components/ageGroups/SelectAgeGroup';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { analyticsClient } from '@/services/analyticsClient';
import { SmartMileVideoTabCard } from '@/smartdetection/detections/SmartMileVideoTabCard';
import { getSmartMilestoneVideos } from '@/smartdetection/getSmartMilestoneVideos';
import { HopperEmptyScreen, NothingDetected } from '@/smartdetection/results/EmptyScreens';
import { smartTexts } from '@/smartdetection/smartTexts';
import { tellFailure } from '@/smartdetection/tellFailure';
import { useProcessingCounts } from '@/smartdetection/useProcessingCounts';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';
import { useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';

/**
 * The bracket id for which the header with the number of submitted videos is left out.
 */
const ALL = 'all';

/** Every milestone that was seen in a video, of one age bracket or of all. */
export function SmartMilestoneVideosTab() {
  const isFocused = useIsFocused();
  const childId = useStoreState(state => state.child.id);
  const [bracket, setBracket] = useState<MilestoneAgeGroup>();
  // Until a bracket is chosen the loader returns undefined and sends no request. Afterwards
  // `bracketId` is added because the fetched detections don't say for which bracket they were
  // asked.
  const detections = useChildData(
    async id =>
      bracket && {
        ...(await getSmartMilestoneVideos({ childId: id, ageGroupId: bracket.id, isAllDetections: true })),
        bracketId: bracket.id,
      },
    { keys: [bracket?.id], onError: tellFailure },
  );
  const counts = useProcessingCounts(detections.reload);

  useEffect(() => {
    if (isFocused) analyticsClient.track('Smart Detection: Milestone Video Tab', { type: 'View' });
  }, [isFocused, childId, bracket?.id]);

  // Those of the former bracket aren't what the parent has chosen.
  const { data } = detections;
  // After a change from bracket A to B the data may still be A's. The ids differ then, so `loaded`
  // is undefined and the list shows the waiting part, not A's cards. A loaded result without items
  // stays defined and leads to `NothingDetected`.
  const loaded = data && data.bracketId === bracket?.id ? data : undefined;
  const hasItems = loaded !== undefined && loaded.items.length > 0;
  // A retry fetches the counts too, since the header and the empty screen depend on them.
  const reload = () => {
    counts.reload();
    detections.reload();
  };

  return (
    <View style={styles.page}>
      <View style={styles.picker}>
        <SelectAgeGroup tag="smartDetection" onSelectAgeGroup={setBracket} />
      </View>
      <FlatList
        data={loaded?.items}
        keyExtractor={item => item.id}
        renderItem={({ item }) => <SmartMileVideoTabCard item={item} />}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          hasItems && bracket?.id !== ALL && counts.data ? (
            <DefaultText>{smartTexts.detections.submitted(counts.data.total_videos_count)}</DefaultText>
          ) : null
        }
        ListEmptyComponent={
          loaded ? (
            <NothingDetected counts={counts} whenNoneSent={HopperEmptyScreen} screenName="milestone videos" />
          ) : (
            <LoadWaiting what="this page" failure={detections.failure} onRetry={reload} />
          )
        }
        ListFooterComponent={hasItems ? <Disclaimer /> : null}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picker: { paddingHorizontal: 16, paddingTop: 12 },
  list: { gap: 12, padding: 16 },
});
