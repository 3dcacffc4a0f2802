/*
 * Draws one video of the outbox as a tile, in one of two states: being sent, or unsent with a
 * button to try again. The outbox owns the state and the caller owns the retry; the tile itself
 * only remembers whether the full-screen view is open.
 */
import { useState } from 'react';

import { Touchable } from '@/components/button/Touchable';
import { MediaTile } from '@/components/media/MediaTile';
import { useVideoStill } from '@/components/media/useVideoStill';
import { forgetVideo, type OutgoingVideo } from '@/components/milestone/videoOutbox';
import { DefaultText } from '@/components/text/DefaultText';
import { FullScreenImage } from '@/components/viewer/FullScreenImage';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { Colors } from '@/theme/Colors';

const texts = detailTexts.videos;

/** A video on its way to the service, or one that couldn't be sent and waits to be sent again. */
export function OutgoingVideoTile({ video, onRetry }: { video: OutgoingVideo; onRetry: () => void }) {
  const [isOpen, setOpen] = useState(false);
  // This one flag decides the spoken name, the state text, the busy look and whether the retry
  // button is there, so they can't contradict each other.
  const { file, isSending } = video;
  const still = useVideoStill(file.url, file.video_thumbnail);

  // forgetVideo finds its entry by identity, so it has to get the very object from the props; a
  // copy with the same fields would match nothing. Closing the full-screen view leaves the video
  // in the outbox.
  return (
    <>
      <MediaTile
        picture={still}
        isVideo
        name={isSending ? 'video being sent' : 'unsent video'}
        onPress={() => setOpen(true)}
        onDelete={() => forgetVideo(video)}
        state={isSending ? texts.sending : texts.unsent}
        isBusy={isSending}
      >
        {!isSending && (
          <Touchable onPress={onRetry} accessibilityLabel={`${detailTexts.retry}: ${texts.upload}`} reach={8}>
            <DefaultText color={Colors.themeGreen1}>{detailTexts.retry}</DefaultText>
          </Touchable>
        )}
      </MediaTile>
      <FullScreenImage
        open={isOpen}
        images={[{ kind: file.file_kind, url: file.url, videoThumbnail: still }]}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
