/*
 * Shows a child's videos in a row that scrolls sideways, each with its thumbnail and a line of
 * text from `stateOf`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { VideoThumbnail } from '@/components/media/VideoThumbnail';
import { DefaultText } from '@/components/text/DefaultText';
import { smartTexts } from '@/smartdetection/smartTexts';
import type { SmartUpload } from '@/smartdetection/upload/smartUploads';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const texts = smartTexts.upload.states;

/**
 * The order of the tests sets the precedence: an upload id outweighs a failure, and a failure
 * outweighs a percentage. A video with `hasFailed` and a percent of 60 therefore reads as failed.
 */
function stateOf({ uploadId, hasFailed, percent }: SmartUpload): string {
  if (uploadId) return texts.arrived;
  if (hasFailed) return texts.failed;
  // Compared with undefined, so 0 percent counts as sending and not as waiting.
  return percent === undefined ? texts.waiting : texts.sending(percent);
}

/** Which videos have arrived and which haven't. */
export function SendingVideos({ videos }: { videos: readonly SmartUpload[] }) {
  // The file's url is the key, so it has to be unique within the row.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {videos.map(video => (
        <View key={video.file.url} style={styles.video}>
          <VideoThumbnail
            mediaUrl={video.file.url}
            videoThumbnail={video.file.video_thumbnail}
            containerStyle={styles.tile}
          />
          <DefaultText size={FONT_SIZE.SMALL} color={video.hasFailed ? Colors.dangerBg : Colors.textPrimary}>
            {stateOf(video)}
          </DefaultText>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, paddingVertical: 16 },
  video: { alignItems: 'center', gap: 6 },
  tile: { width: 112, height: 84, borderRadius: 8 },
});
