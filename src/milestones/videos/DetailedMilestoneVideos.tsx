/*
 * Shows a milestone's videos in one sideways row, those the service has first and the outgoing
 * ones after them, with the picker below. The stored ones come in as props and the outgoing ones
 * from the outbox, so the row joins two sources that change separately. getMilestoneDetailedData
 * goes both to the outbox hook and to the stored tiles, since either can make the stored list out
 * of date.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { MilestoneMedia } from '@/components/milestone/types';
import { sendVideos, useOutgoingVideos } from '@/components/milestone/videoOutbox';
import { SectionTitle } from '@/components/text/SectionTitle';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { MilestoneVideoPicker } from '@/milestones/videos/MilestoneVideoPicker';
import { MilestoneVideosList } from '@/milestones/videos/MilestoneVideosList';
import { OutgoingVideoTile } from '@/milestones/videos/OutgoingVideoTile';

type Props = {
  childId: string;
  behaviourId: string;
  milestoneVideoData: readonly MilestoneMedia[];
  getMilestoneDetailedData: () => void;
};

/** The family's videos of a milestone, and the way to add one. */
export function DetailedMilestoneVideos({ childId, behaviourId, milestoneVideoData, getMilestoneDetailedData }: Props) {
  const outgoing = useOutgoingVideos(childId, behaviourId, getMilestoneDetailedData);
  // A retry on any unsent tile sends all the unsent files together. With three outgoing videos of
  // which one is still being sent, this holds the two others, and pressing either of them sends
  // both.
  const unsent = outgoing.filter(({ isSending }) => !isSending).map(({ file }) => file);

  // The sum is compared with 0 so that an empty row gives false; a bare 0 would be rendered, and
  // React Native refuses text outside a Text. Numbers start at 1 and cover the stored items only,
  // so they move up when one before them goes.
  return (
    <View>
      <View style={styles.inset}>
        <SectionTitle sectionTitle={detailTexts.videos.title} showRightText={false} />
      </View>
      {milestoneVideoData.length + outgoing.length > 0 && (
        <ScrollView
          horizontal
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        >
          {milestoneVideoData.map((item, place) => (
            <MilestoneVideosList
              key={item.id}
              item={item}
              number={place + 1}
              childId={childId}
              behaviourId={behaviourId}
              getMilestoneDetailedData={getMilestoneDetailedData}
            />
          ))}
          {outgoing.map(video => (
            <OutgoingVideoTile
              key={video.file.url}
              video={video}
              onRetry={() => void sendVideos({ childId, behaviourId, files: unsent })}
            />
          ))}
        </ScrollView>
      )}
      <View style={styles.inset}>
        <MilestoneVideoPicker childId={childId} milestoneId={behaviourId} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 16 },
  row: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
});
