/*
 * Shows a fixed heading, the title and description of the day's content and a video player on one
 * splash page. The video's id is cut from the url in the content, or taken from the config when
 * there is none. Opening and closing are left to the frame, which gets both props unchanged.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { config } from '@/common/config';
import { DefaultText } from '@/components/text/DefaultText';
import { YouTubePlayer } from '@/components/video/YouTubePlayer';
import type { FridayTopFive, SplashProps } from '@/home/splash/splashContents';
import { SplashFrame } from '@/home/splash/SplashFrame';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const title = 'Friday Top Five';

/** A video for the weekend. */
export function FridaySplash({ item, showModal, setShowModal }: SplashProps<FridayTopFive>) {
  const { data } = item;
  // The id is what follows the last slash, so it has to stand at the end: a url ending in
  // /embed/abc123 gives abc123. Without a slash lastIndexOf gives -1 and the slice starts at 0, so
  // a bare id passes through whole.
  const videoId = data.videoUrl ? data.videoUrl.slice(data.videoUrl.lastIndexOf('/') + 1) : config.defaultVideo;

  return (
    <SplashFrame showModal={showModal} setShowModal={setShowModal} accessibilityLabel={title}>
      <View style={styles.head}>
        <View style={styles.heading}>
          <ImageIconFiles.FILM width={32} height={32} />
          <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.X_LARGE} accessibilityRole="header">
            {title}
          </DefaultText>
        </View>
        <DefaultText size={FONT_SIZE.LARGE} color={Colors.themeGreen} style={styles.centred}>
          {data.title}
        </DefaultText>
        <DefaultText type={FONT_TYPE.REGULAR} style={styles.centred}>
          {data.description}
        </DefaultText>
      </View>
      <YouTubePlayer videoId={videoId} />
    </SplashFrame>
  );
}

const styles = StyleSheet.create({
  head: { gap: 12, paddingTop: 84, paddingBottom: 16, paddingHorizontal: 24 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  centred: { textAlign: 'center', lineHeight: 22 },
});
