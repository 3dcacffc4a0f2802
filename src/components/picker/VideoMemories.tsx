/*
 * Lays out stored videos as a grid of square tiles, with an optional first tile that saves a new
 * one. A video picked there goes through add to saveMemory; on success a flag in the store is
 * flipped, and whoever loads the memories with that flag as a key is to fetch them again. The grid
 * doesn't add the new video itself: it draws what data holds.
 */
import { Dimensions, StyleSheet, View } from 'react-native';

import type { PickedMedia } from '@/common/types';
import { isEmpty } from '@/common/utils/text';
import { VideoThumbnail } from '@/components/media/VideoThumbnail';
import { QMAddMoreMediaPicker } from '@/components/picker/QMAddMoreMediaPicker';
import { saveMemory } from '@/components/picker/saveMemory';
import { DefaultText } from '@/components/text/DefaultText';
import type { Memory } from '@/journal/operations/MemoriesAPIs';
import { showAlert } from '@/platform/alert';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';

type Props = {
  data: readonly (Memory | null)[];
  emptyStateText?: string;
  /** A tile that stores a new memory. */
  showAddVideo?: boolean;
  showAgeMark?: boolean;
  /** The ages, in months, for which a new memory counts. */
  ageGroup?: { ageMin?: number | null; ageMax?: number | null };
  /** A tap chooses a video instead of playing it. */
  allowSelection?: boolean;
  getSelectedItems?: (memory: Memory) => void;
};

/**
 * In milliseconds, between a successful save and the flip of the flag.
 */
const RELOAD_AFTER = 300;

/** The child's stored videos, four in a row. */
export function VideoMemories({
  data,
  emptyStateText = '',
  showAddVideo = true,
  showAgeMark = false,
  ageGroup,
  allowSelection = false,
  getSelectedItems,
}: Props) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const refreshMemories = useStoreState(state => state.refreshMemories);
  const setRefreshMemories = useStoreActions(actions => actions.setRefreshMemories);
  // Null entries and empty records are dropped here, so the tiles below can rely on a memory and
  // its id, and the empty state counts only what is really shown.
  const memories = data.flatMap(memory => (memory && !isEmpty(memory) ? [memory] : []));

  // saveMemory gives undefined on success and otherwise what to tell the parent. After a failure
  // the flag stays as it is. While busy holds, the tile shows its spinner and can't be pressed.
  const { press: add, busy } = usePress(async (video: PickedMedia) => {
    const error = await saveMemory(video, childId, ageGroup);
    if (error === undefined) setTimeout(() => setRefreshMemories(!refreshMemories), RELOAD_AFTER);
    else showAlert(error);
  });

  // The text for an empty grid appears only without the tile for adding, which otherwise fills the
  // place.
  return (
    <View style={styles.grid}>
      {showAddVideo && (
        <QMAddMoreMediaPicker
          isNewDesignPicker
          isMultimedia={false}
          label="Add video"
          inProg={busy}
          setMedia={add}
          containerStyle={styles.tile}
        />
      )}
      {memories.map(memory => (
        <VideoThumbnail
          key={memory.id}
          mediaUrl={memory.url}
          videoThumbnail={memory.video_thumbnail ?? undefined}
          mediaData={memory}
          showAgeMark={showAgeMark}
          allowSelection={allowSelection}
          getSelectedItems={() => getSelectedItems?.(memory)}
          containerStyle={[styles.tile, styles.video]}
        />
      ))}
      {memories.length === 0 && !showAddVideo && <DefaultText>{emptyStateText}</DefaultText>}
    </View>
  );
}

/**
 * Four tiles take 92% of the width, and three gaps of 3 come on top: in a window 400 wide that is
 * 368 + 9 = 377, which leaves 23 for padding around the grid. More padding than that would push
 * the fourth tile to the next row. The width is read once, when the module loads.
 */
const tileSize = Dimensions.get('window').width * 0.23;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 3 },
  tile: { width: tileSize, height: tileSize },
  video: { backgroundColor: Colors.black },
});
