/*
 * Shows one video as a tile and, after a press, in the full-screen viewer. The tile's text and
 * busy look follow the state that the parent passes in; the one state kept here is whether the
 * viewer is open.
 */
import { useState } from 'react';

import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { MediaTile } from '@/components/media/MediaTile';
import { useVideoStill } from '@/components/media/useVideoStill';
import { DefaultText } from '@/components/text/DefaultText';
import { FullScreenImage } from '@/components/viewer/FullScreenImage';
import type { ActivityVideo } from '@/library/activities/videos/activityVideos';
import { Colors } from '@/theme/Colors';

type Props = {
  item: ActivityVideo;
  /** Its place in the strip, from 1. */
  number: number;
  /** Where it is on its way to the service. */
  state: 'picked' | 'sending' | 'stored';
  /**
   * Called in whatever state the video is; the parent decides whether deleting is possible just
   * then.
   */
  onDelete: () => void;
  /** Before the activity counts as done, its videos wait for that. */
  onRetry?: () => void;
};

/**
 * A stored video has no text, so its tile says nothing about sending.
 */
const stateTexts = { picked: 'Not sent yet', sending: 'Sending…', stored: undefined };

/** A video of the child at this activity. */
export function ActivityVideosList({ item, number, state, onDelete, onRetry }: Props) {
  const [isOpen, setOpen] = useState(false);
  // A kind other than IMAGE, a missing one included, is shown as a video.
  const { url, file_url: storedUrl, video_thumbnail: thumbnail, file_kind: kind } = item;
  // The still prefers url, the viewer below prefers the stored address. Using || rather than ??
  // makes an empty address fall through to the other one.
  const still = useVideoStill(url || storedUrl || '', thumbnail);

  return (
    <>
      <MediaTile
        picture={still}
        isVideo={kind !== Enums.BehaviourFileKind.IMAGE}
        name={`video ${number}`}
        onPress={() => setOpen(true)}
        onDelete={onDelete}
        state={stateTexts[state]}
        isBusy={state === 'sending'}
      >
        {onRetry && (
          <Touchable onPress={onRetry} accessibilityLabel={`Try again: video ${number}`} reach={8}>
            <DefaultText color={Colors.themeGreen1}>Try again</DefaultText>
          </Touchable>
        )}
      </MediaTile>
      <FullScreenImage
        open={isOpen}
        images={[{ kind, url: storedUrl || url, videoThumbnail: thumbnail || still }]}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
