/*
 * Shows one video of the viewer, with icons to delete and share it above. The distance that the
 * carousel provides through context decides between a real player and a still picture. When the
 * video leaves the front its player is unmounted, and a new one is made when it returns.
 */
import { use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { CardDistance } from '@/components/carousel/CardDistance';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { QMVideoPlayer } from '@/components/video/QMVideoPlayer';
import { rowMovesSideways } from '@/platform/gestureStyles';
import { Picture } from '@/platform/Picture';

type Props = {
  url: string;
  /**
   * Serves twice: as the player's thumbnail, and as the picture shown while another item is in
   * front. Without it an item that isn't in front stays empty.
   */
  still?: string | null;
  height: number;
  autoPlay: boolean;
  /** Left out where the icon isn't wanted. */
  onDelete?: () => void;
  onShare?: () => void;
  onReady: () => void;
};

/** One video of the viewer. Only the one in front has a player, so a video that is swiped away falls silent. */
export function ViewerVideo({ url, still, height, autoPlay, onDelete, onShare, onReady }: Props) {
  // Read from context, so this draws itself anew when the carousel moves, without a prop from the
  // viewer.
  const isInFront = use(CardDistance) === 0;
  const tellReady = useEffectEvent(onReady);
  // Told on mounting, not when the video has loaded: the viewer's circle goes at once. The parent
  // passes a new function at each render, and as a dependency it would run this again and again.
  useEffect(() => tellReady(), []);

  const hasIcons = Boolean(onDelete || onShare);
  return (
    <View style={[{ height }, styles.area, rowMovesSideways]}>
      {hasIcons && (
        <View style={styles.icons}>
          {onDelete && (
            <ImageIcon
              source={ImagesFile.Milestone.DELETE_WHITE}
              size={24}
              onPress={onDelete}
              accessibilityLabel="Delete video"
            />
          )}
          {onShare && (
            <ImageIcon
              source={ImagesFile.Milestone.SHARE}
              size={24}
              onPress={onShare}
              accessibilityLabel="Share video"
            />
          )}
        </View>
      )}
      {isInFront ? (
        <QMVideoPlayer
          url={url}
          thumbnailUrl={still}
          isFullScreen
          showLoader={false}
          autoplay={autoPlay}
          videoStyles={{ maxHeight: height - (hasIcons ? iconsRow : 0) }}
        />
      ) : (
        still && <Picture source={{ uri: still }} resizeMode="contain" style={styles.still} />
      )}
    </View>
  );
}

/**
 * Both the height of the row and what the player gives up for it: of 703, the video may use 659
 * when there are icons.
 */
const iconsRow = 44;

const styles = StyleSheet.create({
  area: { justifyContent: 'center' },
  icons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 24,
    height: iconsRow,
    paddingHorizontal: 20,
  },
  still: { flex: 1, width: '100%' },
});
