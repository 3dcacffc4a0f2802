import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/DefaultText';
import { FullScreenImage } from '@/components/FullScreenImage';
import { Touchable } from '@/components/Touchable';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { MediaTile } from '@/milestones/videos/MediaTile';
import { useVideoStill } from '@/milestones/videos/useVideoStill';
import { forgetVideo, type OutgoingVideo } from '@/milestones/videos/videoOutbox';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const texts = detailTexts.videos;

/** A video on its way to the service, or one that couldn't be sent and waits to be sent again. */
export function OutgoingVideoTile({ video, onRetry }: { video: OutgoingVideo; onRetry: () => void }) {
  const [isOpen, setOpen] = useState(false);
  const { file, isSending } = video;
  const still = useVideoStill(file.url, file.video_thumbnail);

  return (
    <>
      <MediaTile
        picture={still}
        isVideo
        name={isSending ? 'video on its way' : 'unsent video'}
        onPress={() => setOpen(true)}
        onDelete={isSending ? undefined : () => forgetVideo(video)}
      >
        <View style={styles.state} accessibilityLiveRegion="polite">
          {isSending && <ActivityIndicator size="small" color={Colors.themeGreen1} />}
          <DefaultText size={FONT_SIZE.SMALL}>{isSending ? texts.sending : texts.unsent}</DefaultText>
          {!isSending && (
            <Touchable
              onPress={onRetry}
              accessibilityLabel={`${detailTexts.retry}: ${texts.upload}`}
              reach={8}
            >
              <DefaultText color={Colors.themeGreen1}>{detailTexts.retry}</DefaultText>
            </Touchable>
          )}
        </View>
      </MediaTile>
      <FullScreenImage
        open={isOpen}
        images={[{ kind: file.file_kind, url: file.url, videoThumbnail: still }]}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  state: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    gap: 8,
    alignItems: 'center',
    paddingVertical: 10,
    backgroundColor: Colors.semiTransparentWhite1,
  },
});
