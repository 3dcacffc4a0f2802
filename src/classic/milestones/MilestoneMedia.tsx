/*
 * Renders a milestone's picture or film in two settings: a reference example in a box sized to the
 * window, and the family's own recording in a frame that offers to replace it. Both choose between
 * image and player by the numeric kind but fall back differently: a reference that is no image is
 * played as a video, while a recording that is no video is shown as a photo.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Milestone } from '@/classic/milestones/types';
import { Enums } from '@/common/Enums';
import { ImageComponent } from '@/components/media/ImageComponent';
import { MediaFrame } from '@/components/picker/MediaFrame';
import { MediaPicker } from '@/components/picker/MediaPicker';
import { QMVideoPlayer } from '@/components/video/QMVideoPlayer';
import { YouTubePlayer } from '@/components/video/YouTubePlayer';

const { IMAGE, VIDEO } = Enums.BehaviourFileKind;

/** What the milestone looks like in other children. */
export function ReferenceMedia({ fileKind, fileExt, fileUrl }: Pick<Milestone, 'fileKind' | 'fileExt' | 'fileUrl'>) {
  const { height } = useWindowDimensions();
  // Stands below the hook because hooks have to run at each render. Past this point both values
  // are set; at a window height of 800 the box is 240 high.
  if (!fileUrl || !fileKind) return null;
  return (
    <View style={[styles.reference, { height: 0.3 * height }]}>
      {fileKind === IMAGE ? (
        <ImageComponent source={{ uri: fileUrl }} />
      ) : fileExt ? (
        <QMVideoPlayer url={fileUrl} videoStyles={styles.video} />
      ) : (
        // Without a file it is a short link, which ends with the video's id.
        <YouTubePlayer videoId={fileUrl.split('/').at(-1) ?? ''} />
      )}
    </View>
  );
}

type Saved = { kind?: number | null; url?: string | null; onReplace: () => void };

/** What the family has filmed of it, until they want to film it again. */
export function SavedMedia({ kind, url, onReplace }: Saved) {
  // A null or missing kind gives false, so such a file goes to the image branch, where a missing
  // address becomes an empty one.
  const isVideo = kind === VIDEO;
  return (
    <View style={MediaPicker.mediaOuterContainer}>
      <MediaFrame name={isVideo ? 'video' : 'photo'} onRemove={onReplace}>
        {isVideo ? (
          <QMVideoPlayer url={url} videoStyles={MediaPicker.video} />
        ) : (
          <ImageComponent source={{ uri: url ?? '' }} style={MediaPicker.image} />
        )}
      </MediaFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  reference: { width: '100%', overflow: 'hidden', borderRadius: 8 },
  video: { width: '100%', height: '100%' },
});
