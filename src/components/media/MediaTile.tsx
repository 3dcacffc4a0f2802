/*
 * Draws a fixed-size tile that shows or plays its media when tapped. A strip with the state can
 * lie across its top, and a delete button in its lower corner asks before anything is removed. The
 * tile keeps no state: what is shown follows from the props alone.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

const question = { title: 'Alert!!', message: 'Are you sure you want to delete the media' };

type Props = {
  /**
   * Without one, the tile's green background shows, still with the play mark if it is a video.
   */
  picture?: string | null;
  isVideo: boolean;
  /** What a screen reader says, such as "video 2". */
  name: string;
  onPress: () => void;
  /**
   * Leaving it out removes the delete button. It runs only after the parent has answered Yes.
   */
  onDelete?: () => void;
  /** What is happening to it, such as "Sending…". */
  state?: string;
  /**
   * Hides the delete button, with or without a `state`. The spinner needs a `state` as well, since
   * it is part of that strip.
   */
  isBusy?: boolean;
  /** Below the state. */
  children?: ReactNode;
};

/** A photo or video of the row, with the way to delete it. */
export function MediaTile({ picture, isVideo, name, onPress, onDelete, state, isBusy = false, children }: Props) {
  // No has no handler, so that answer leaves the media as it is.
  const askToDelete = () =>
    showAlert(question.title, question.message, [
      { text: 'Yes', onPress: onDelete },
      { text: 'No', style: 'cancel' },
    ]);

  // The strip and the delete button are siblings of the large Touchable, not its children, so a
  // tap on them doesn't open the media as well. They come after it because later siblings are
  // drawn on top; placed before it, they would be covered by the picture.
  return (
    <View style={styles.tile}>
      <Touchable onPress={onPress} accessibilityLabel={`${isVideo ? 'Play' : 'Show'} ${name}`} style={styles.picture}>
        {picture ? <Picture source={{ uri: picture }} style={styles.fill} /> : null}
        {isVideo && <Picture source={ImagesFile.Milestone.VIDEO_PLAY} resizeMode="contain" style={styles.playMark} />}
      </Touchable>
      {state && (
        <View style={styles.state} accessibilityLiveRegion="polite">
          {isBusy && <ActivityIndicator size="small" color={Colors.themeGreen1} />}
          <DefaultText size={FONT_SIZE.SMALL}>{state}</DefaultText>
          {children}
        </View>
      )}
      {onDelete && !isBusy && (
        <Touchable onPress={askToDelete} accessibilityLabel={`Delete ${name}`} reach={9} style={styles.delete}>
          <IconComponent type={IconType.MaterialIcons} name="close" size={18} color={Colors.black} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The strip has no lower edge, so it grows downwards with its text and children.
 */
const styles = StyleSheet.create({
  tile: {
    width: 128,
    height: 192,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: Colors.themeGreenLight,
  },
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  playMark: { width: 36, height: 36 },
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
  delete: {
    position: 'absolute',
    right: 14,
    bottom: 14,
    width: 26,
    height: 26,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
});
