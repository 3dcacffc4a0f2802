import { mediaType } from '@/common/mediaType';
import { QMAddMoreMediaPicker } from '@/components/QMAddMoreMediaPicker';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { sendVideos } from '@/milestones/videos/videoOutbox';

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
