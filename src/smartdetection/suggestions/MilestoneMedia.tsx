/*
 * Chooses what picture or video stands beside a milestone. Until the milestone is achieved it is
 * the example that came with the suggestion; afterwards it is the family's own file, a picker
 * while there is none, or nothing where uploads aren't offered. A press opens the file in the
 * full-screen viewer, which is told to offer sharing and deleting only for an achieved milestone.
 * A deletion goes from the question to the mutation and ends in reload, through which the owner
 * has to bring the new data.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { ImageComponent } from '@/components/media/ImageComponent';
import { useVideoStill } from '@/components/media/useVideoStill';
import { VideoThumbnail } from '@/components/media/VideoThumbnail';
import { isAchieved } from '@/components/milestone/answerMeanings';
import type { AreaColors } from '@/components/milestone/areas';
import { deleteMedia } from '@/components/milestone/deleteMedia';
import { FullScreenImage } from '@/components/viewer/FullScreenImage';
import deleteMediaMutation from '@/milestones/operations/__generated__/MilestoneAPIsDeleteMediaMutation.graphql';
import { showAlert } from '@/platform/alert';
import { askYesNo } from '@/platform/askYesNo';
import { analyticsClient } from '@/services/analyticsClient';
import { shareTexts, useVideoSharing } from '@/smartdetection/sharing';
import { smartTexts } from '@/smartdetection/smartTexts';
import { MilestoneVideoPicker } from '@/smartdetection/suggestions/MilestoneVideoPicker';
import type { useSmartAnswer } from '@/smartdetection/suggestions/useSmartAnswer';
import type { Suggestion } from '@/smartdetection/types';
import { usePress } from '@/store/usePress';
import { useSelectedChild } from '@/store/useSelectedChild';

const { IMAGE } = Enums.BehaviourFileKind;

type Props = {
  data: Suggestion;
  color: AreaColors;
  /**
   * Status and child id come from the same answer the card works with, so card and media change
   * together.
   */
  answer: Pick<ReturnType<typeof useSmartAnswer>, 'status' | 'childId'>;
  reload: () => void;
};

/** What a milestone looks like; once it is achieved, the family's own video of it or the place to add one. */
export function MilestoneMedia({ data, color, answer, reload }: Props) {
  const child = useSelectedChild();
  const [isOpen, setOpen] = useState(false);
  const { share } = useVideoSharing();
  const { press: remove } = usePress(
    async (videoId: string) => {
      const failure = await deleteMedia(
        { childId: answer.childId, milestoneId: data.id, videoId },
        deleteMediaMutation,
      );
      // When the deletion fails, the media stays on display under the message; only a success asks
      // for new data.
      if (failure) showAlert('ERROR', failure.message);
      else reload();
    },
    { loader: 'progress' },
  );

  const own = data.userUploadedMediaUrl;
  // Only an own video needs a still, so a photo or a missing file passes no address. The call
  // stands above the early returns because hooks have to run in the same order on each render.
  const still = useVideoStill(own?.has_file && own.file_kind !== IMAGE ? own.file_url : '', own?.video_thumbnail);

  const isDone = isAchieved(answer.status);
  if (isDone && !data.videoUploadOption) return null;
  // Past this line an achieved milestone has a file, which the next choice relies on.
  if (isDone && !own?.has_file) return <MilestoneVideoPicker milestoneId={data.id} childId={answer.childId} />;

  const shown = isDone
    ? { kind: own.file_kind, url: own.file_url, videoThumbnail: still }
    : { kind: data.fileKind, url: data.fileUrl, videoThumbnail: undefined };
  // A suggestion may come without an example; then there is nothing to show.
  if (!shown.kind) return null;

  const onShare = () => {
    analyticsClient.track('Milestone media shared', { type: 'Click' });
    share([shown.url], shareTexts.milestone(child, data.text));
  };
  const onDelete = async () => {
    if (!(await askYesNo(smartTexts.deleteMedia))) return;
    // This state can outlive the file: left open, the viewer could come up by itself once another
    // file is added.
    setOpen(false);
    remove(own.id);
  };

  return (
    <>
      {shown.kind === IMAGE ? (
        <Touchable onPress={() => setOpen(true)} accessibilityLabel={`Show photo: ${data.text ?? ''}`}>
          <ImageComponent source={{ uri: shown.url }} style={styles.tile} indicatorColor={color.labelColor} />
        </Touchable>
      ) : (
        <VideoThumbnail
          mediaUrl={shown.url}
          videoThumbnail={shown.videoThumbnail}
          useFullScreen={false}
          setOpenFullScreen={setOpen}
          containerStyle={styles.tile}
        />
      )}
      <FullScreenImage
        open={isOpen}
        images={[shown]}
        onClose={() => setOpen(false)}
        showDeleteShare={isDone}
        onShareMedia={onShare}
        onShowDeleteAlert={() => void onDelete()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tile: { width: 88, height: 88, borderTopLeftRadius: 8, borderBottomRightRadius: 8 },
});
