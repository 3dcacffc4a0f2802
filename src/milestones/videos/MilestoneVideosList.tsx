/*
 * Draws one stored photo or video as a tile that opens full screen and can be deleted. Deleting
 * goes through usePress to the service, and only after success is the milestone read again, which
 * is left to the parent. Until the row drops the item, the tile shows itself as being deleted.
 */
import { useState } from 'react';

import { Enums } from '@/common/Enums';
import { MediaTile } from '@/components/media/MediaTile';
import { useVideoStill } from '@/components/media/useVideoStill';
import { deleteMedia } from '@/components/milestone/deleteMedia';
import type { MilestoneMedia } from '@/components/milestone/types';
import { FullScreenImage } from '@/components/viewer/FullScreenImage';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { showAlert } from '@/platform/alert';
import { reasonOf } from '@/services/outcome';
import { usePress } from '@/store/usePress';

type Props = {
  /**
   * The full item is needed: its id for deleting, its kind and addresses for showing it.
   */
  item: MilestoneMedia;
  /** Its place in the row, from 1. */
  number: number;
  childId: string;
  behaviourId: string;
  getMilestoneDetailedData: () => void;
};

/** A photo or video that the family keeps with a milestone. */
export function MilestoneVideosList({ item, number, childId, behaviourId, getMilestoneDetailedData }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Set only after the service has deleted the item, and not set back here; the state goes when
  // the row no longer holds this id.
  const [isDeleted, setDeleted] = useState(false);
  // Whatever isn't an image counts as a video, an unknown kind included.
  const isVideo = item.file_kind !== Enums.BehaviourFileKind.IMAGE;
  // The hook has to run for photos too, but its result isn't their tile's picture: that is the
  // file itself.
  const still = useVideoStill(isVideo ? item.file_url : '', item.video_thumbnail);

  const { press: onDeleteMedia, busy } = usePress(async () => {
    const failure = await deleteMedia({ childId, milestoneId: behaviourId, videoId: item.id });
    // Returns before anything is marked, so after a failure the item stays and can be deleted
    // again.
    if (failure) return showAlert('ERROR', reasonOf(failure, detailTexts.videos.notDeleted));
    setDeleted(true);
    getMilestoneDetailedData();
  });
  // The row has it until the milestone has been read again.
  const isGoing = busy || isDeleted;

  return (
    <>
      <MediaTile
        picture={isVideo ? still : item.file_url}
        isVideo={isVideo}
        name={`${isVideo ? 'video' : 'photo'} ${number}`}
        onPress={() => setOpen(true)}
        onDelete={onDeleteMedia}
        state={isGoing ? detailTexts.videos.deleting : undefined}
        isBusy={isGoing}
      />
      <FullScreenImage
        open={isOpen}
        images={[{ kind: item.file_kind, url: item.file_url, videoThumbnail: still }]}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
