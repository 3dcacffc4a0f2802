/*
 * Shows a video as a still tile that opens a full-screen viewer when tapped. Whether there is a
 * URL decides most of it: without one the tile remains but can't be pressed, and the play mark and
 * buttons are left out. Sharing from the tile and from the viewer goes through the same call,
 * while the open state belongs to this component alone.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ImageIconFiles, ImagesFile, SmartDetectionImages } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { FullScreenImage } from '@/components/viewer/FullScreenImage';
import { Picture } from '@/platform/Picture';
import { useVideoSharing } from '@/smartdetection/sharing';
import { Colors } from '@/theme/Colors';

type Props = {
  /**
   * May be missing, for instance while a card has only its thumbnail; the tile is then announced
   * as "No video".
   */
  videoUrl?: string | null;
  /**
   * Used twice: as the still of the tile and as the thumbnail handed to the viewer.
   */
  videoThumbnail?: string | null;
  /**
   * Applied after the tile's own style, so it can override the corners or the background.
   */
  videoContainerStyles?: StyleProp<ViewStyle>;
  /**
   * Governs the button on the tile only; the viewer offers sharing whenever there is a URL.
   */
  showShare?: boolean;
  showSave?: boolean;
  /** A present's ribbon over the whole. */
  showRibbonGif?: boolean;
  /** Under which the video is kept on the phone. */
  fileName?: string;
};

/** A video of the service, which plays over the whole screen. */
export function SmartVideo({
  videoUrl,
  videoThumbnail,
  videoContainerStyles,
  showShare = false,
  showSave = false,
  showRibbonGif = false,
  fileName = 'Smart Detection',
}: Props) {
  const [isOpen, setOpen] = useState(false);
  const { share, save } = useVideoSharing();

  // Order matters here: the buttons and the ribbon come after the touchable area and are therefore
  // drawn over it. The buttons are its siblings, not its children, so a tap on one of them doesn't
  // also open the viewer.
  return (
    <View style={[styles.tile, videoContainerStyles]}>
      <Touchable
        disabled={!videoUrl}
        onPress={() => setOpen(true)}
        accessibilityLabel={videoUrl ? 'Play video' : 'No video'}
        style={styles.area}
      >
        <Picture source={{ uri: videoThumbnail }} style={styles.still} />
        {videoUrl && <Picture source={ImagesFile.Milestone.VIDEO_PLAY} resizeMode="contain" style={styles.playMark} />}
      </Touchable>
      {videoUrl && (
        <View style={styles.buttons}>
          {showShare && (
            <View style={styles.button}>
              <ImageIcon
                source={ImageIconFiles.SHARE_GUIDANCE}
                style={styles.icon}
                onPress={() => share([videoUrl], '')}
                accessibilityLabel="Share video"
              />
            </View>
          )}
          {showSave && (
            <View style={styles.button}>
              <ImageIcon
                source={ImageIconFiles.SAVE_MEDIA_ICON}
                style={styles.icon}
                onPress={() => save([videoUrl], fileName)}
                accessibilityLabel="Save video"
              />
            </View>
          )}
        </View>
      )}
      {showRibbonGif && (
        <View style={styles.ribbon}>
          <Picture source={SmartDetectionImages.SMART_RIBBON} style={styles.still} />
        </View>
      )}
      <FullScreenImage
        open={isOpen}
        images={[{ kind: Enums.BehaviourFileKind.VIDEO, url: videoUrl, videoThumbnail }]}
        onClose={() => setOpen(false)}
        showDots
        autoPlay
        allowSwipeUpAndDown={false}
        showDeleteShare
        showDeleteBtn={false}
        showShareBtn={!!videoUrl}
        onShareMedia={() => share([videoUrl], '')}
      />
    </View>
  );
}

/**
 * The still is absolute, so it fills the area without pushing the play mark off centre, and as the
 * first child it lies beneath it. The ribbon covers the whole tile, but with pointerEvents 'none'
 * taps go through to the video and the buttons. A radius of 18 on 36 by 36 makes the buttons
 * round.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.themeGreenLight },
  area: { width: '100%', height: 200, alignItems: 'center', justifyContent: 'center' },
  still: { position: 'absolute', width: '100%', height: '100%' },
  playMark: { width: 48, height: 48 },
  buttons: { position: 'absolute', top: 12, right: 12, gap: 14 },
  button: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.shadow,
  },
  icon: { tintColor: Colors.white },
  ribbon: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
