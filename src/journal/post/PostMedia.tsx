/*
 * Shows a post's media as a carousel of square slides, each with a share button on top. The kind
 * of a medium picks its slide: a player for a video, a touchable picture for a photo. Touching a
 * photo sets a flag shared by the slides, which opens the one full-screen viewer that stands
 * beside the carousel.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Timeline } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { MediaCarousel } from '@/components/carousel/MediaCarousel';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { ImageComponent } from '@/components/media/ImageComponent';
import { QMVideoPlayer } from '@/components/video/QMVideoPlayer';
import { FullScreenImage } from '@/components/viewer/FullScreenImage';
import type { Medium } from '@/journal/post/post';
import { Colors } from '@/theme/Colors';

const { IMAGE, VIDEO } = Enums.BehaviourFileKind;

type Props = { name: string; media: readonly Medium[]; onShare: () => void };

/** The photos and videos of a post, one at a time. A photo opens the full screen, which holds the photos alone. */
export function PostMedia({ name, media, onShare }: Props) {
  // Serves as both sides of a slide and follows the window: at 390 wide a slide is 390 by 390.
  const { width } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  // Media without an address are dropped as well: a post with a photo, a video and a photo whose
  // `url` is null hands one picture to the viewer.
  const photos = media.filter(({ kind, url }) => kind !== VIDEO && url);

  return (
    <>
      <MediaCarousel
        data={media}
        renderItem={({ item }) => (
          <View style={{ width, height: width }}>
            <Slide {...item} onOpen={() => setOpen(true)} />
            <View style={styles.share}>
              <ImageIcon
                source={Timeline.SHARE}
                size={24}
                onPress={onShare}
                accessibilityLabel={`Share this post: ${name}`}
              />
            </View>
          </View>
        )}
      />
      <FullScreenImage open={isOpen} onClose={() => setOpen(false)} images={photos} />
    </>
  );
}

function Slide({ kind, url, videoThumbnail, onOpen }: Medium & { onOpen: () => void }) {
  if (kind === VIDEO) return <QMVideoPlayer url={url} thumbnailUrl={videoThumbnail} videoStyles={styles.video} />;
  // A missing or other kind leaves the slide blank, but the square and its share button stay,
  // since the caller draws them.
  if (kind !== IMAGE) return null;
  return (
    <Touchable onPress={onOpen} accessibilityLabel="Open photo" style={styles.photo}>
      <ImageComponent source={{ uri: url }} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  photo: { width: '100%', height: '100%' },
  video: { height: '100%', aspectRatio: 1 },
  /** On a dark ground of its own: nobody knows how light a photo is. */
  share: {
    position: 'absolute',
    top: 24,
    right: 16,
    padding: 8,
    borderRadius: 20,
    backgroundColor: Colors.shadow,
  },
});
