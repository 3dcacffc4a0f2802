/*
 * Wraps the video player in a black tile that takes the whole of its parent, and gives it a still
 * picture to show. The size is thus the parent's to set.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useVideoStill } from '@/components/media/useVideoStill';
import { QMVideoPlayer } from '@/components/video/QMVideoPlayer';
import { Colors } from '@/theme/Colors';

type Props = {
  item: { file_url?: string | null; video_thumbnail?: string | null };
  /**
   * Applied after the player's own style, so whatever it sets wins.
   */
  videoStyle?: StyleProp<ViewStyle>;
  /** Of the seek bar. */
  bgColor?: string;
  hideControlButton?: boolean;
};

/** One video that plays where it stands and fills its place. */
export function MilestoneVideosCarouselList({
  item,
  videoStyle,
  bgColor = Colors.themeGreen,
  hideControlButton = false,
}: Props) {
  // Runs at each render, even without a file, because a hook can't be called conditionally.
  const still = useVideoStill(item.file_url ?? '', item.video_thumbnail);
  return (
    <View style={styles.tile}>
      <QMVideoPlayer
        url={item.file_url}
        thumbnailUrl={still}
        resizeMode="cover"
        videoStyles={[styles.player, videoStyle]}
        bgColor={bgColor}
        hideControlButton={hideControlButton}
      />
    </View>
  );
}

/**
 * The player's ratio is 'auto', so that width and height alone decide its shape.
 */
const styles = StyleSheet.create({
  tile: { width: '100%', height: '100%', backgroundColor: Colors.black },
  player: { width: '100%', height: '100%', aspectRatio: 'auto' },
});
