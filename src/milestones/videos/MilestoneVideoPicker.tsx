/*
 * Lets the parent pick videos and hands them straight to the outbox, without waiting for the
 * upload to end.
 */
import { mediaType } from '@/common/mediaType';
import { sendVideos } from '@/components/milestone/videoOutbox';
import { QMAddMoreMediaPicker } from '@/components/picker/QMAddMoreMediaPicker';
import { detailTexts } from '@/milestones/detail/detailTexts';

/**
 * The same id goes by milestoneId here and by behaviourId in sendVideos.
 */
type Props = { childId: string; milestoneId: string };

/** Each pick is sent at once. */
export function MilestoneVideoPicker({ childId, milestoneId }: Props) {
  return (
    <QMAddMoreMediaPicker
      fileType={mediaType.VIDEO}
      label={detailTexts.videos.upload}
      setMedia={files => void sendVideos({ childId, behaviourId: milestoneId, files })}
    />
  );
}
