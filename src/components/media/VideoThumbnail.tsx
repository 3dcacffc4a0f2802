/*
 * Shows a video's still as a tile that either plays or is selected on a tap. `useStill` picks the
 * still that was given or has one made, and the same still goes to the full-screen viewer.
 * Selection and the open viewer are state of the tile itself, so a parent learns of taps only
 * through the callbacks.
 */
import { useEffect, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { FullScreenImage } from '@/components/viewer/FullScreenImage';
import { isWebAddress } from '@/platform/address';
import { Picture } from '@/platform/Picture';
import { isIos } from '@/platform/system';
import { getGeneratedThumbnail } from '@/services/media';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props<Media> = {
  mediaUrl?: string | null;
  videoThumbnail?: string | null;
  /** Handed back on selection. */
  mediaData?: Media;
  showAgeMark?: boolean;
  /** Taps select the tile instead of playing the video. */
  allowSelection?: boolean;
  /**
   * Called at every tap in selection mode, when deselecting too, and not told which of the two it
   * was. A caller that keeps a list has to add or remove the item itself.
   */
  getSelectedItems?: (media: Media) => void;
  useFullScreen?: boolean;
  /** Called instead of opening the tile's own viewer, when `useFullScreen` is false. */
  setOpenFullScreen?: (open: true) => void;
  containerStyle?: StyleProp<ImageStyle>;
};

/** A video as a tile: its still with a play mark. */
export function VideoThumbnail<Media extends object>({
  mediaUrl,
  videoThumbnail,
  mediaData,
  showAgeMark = false,
  allowSelection = false,
  getSelectedItems,
  useFullScreen = true,
  setOpenFullScreen,
  containerStyle,
}: Props<Media>) {
  // Null and undefined both become an empty string, so `useStill` has a single form of absence to
  // check.
  const still = useStill(mediaUrl ?? '', videoThumbnail ?? '');
  const [isSelected, setSelected] = useState(false);
  const [isOpen, setOpen] = useState(false);

  const onPress = () => {
    // Selection wins over both ways of opening, whatever `useFullScreen` says.
    if (allowSelection) {
      setSelected(!isSelected);
      // The cast hides a missing `mediaData`, so whoever passes `getSelectedItems` has to pass
      // that too.
      getSelectedItems?.(mediaData as Media);
    } else if (useFullScreen) setOpen(true);
    else setOpenFullScreen?.(true);
  };

  // `Media` can be any object, so nothing but this cast vouches for the field.
  const age = (mediaData as { memory_age?: number } | undefined)?.memory_age;
  return (
    <>
      <Touchable
        onPress={onPress}
        accessibilityLabel={allowSelection ? 'Select video' : 'Play video'}
        aria-pressed={allowSelection ? isSelected : undefined}
        style={[styles.tile, containerStyle]}
      >
        {still ? <Picture source={{ uri: still }} style={[styles.still, isSelected && styles.selected]} /> : null}
        {mediaUrl ? (
          <Picture source={ImagesFile.Milestone.VIDEO_PLAY} resizeMode="contain" style={styles.playMark} />
        ) : null}
        {isSelected && (
          <Picture
            source={ImagesFile.Milestone.CHECK_CIRCLE}
            resizeMode="contain"
            tintColor={Colors.themeGreen}
            style={styles.check}
          />
        )}
        {showAgeMark && (
          <View style={styles.ageMark}>
            <DefaultText size={FONT_SIZE.SMALL} lines={1}>{`${age ?? ''} months`}</DefaultText>
          </View>
        )}
      </Touchable>
      <FullScreenImage
        open={isOpen}
        images={[{ kind: Enums.BehaviourFileKind.VIDEO, url: mediaUrl, videoThumbnail: still }]}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

/** The still that came with the video. Without one, it is made from a video on the phone, and on iOS from any. */
function useStill(url: string, given: string) {
  // Kept together with its url, so that a still is never shown for another video.
  const [made, setMade] = useState({ url: '', still: '' });

  useEffect(() => {
    // Nothing is made if a still was given or there is no url, nor for a web address outside iOS.
    if (given || !url || (!isIos && isWebAddress(url))) return undefined;
    // Each run of the effect has its own flag. After a change of url or an unmount, a late answer
    // to the old run finds it false and is dropped instead of replacing the newer still.
    let isWanted = true;
    getGeneratedThumbnail(url, still => isWanted && setMade({ url, still }));
    return () => {
      isWanted = false;
    };
  }, [url, given]);

  // A given still wins even if one was made before. After a change from video A to video B,
  // `made.url` is still A, so the result is empty until B's own still arrives.
  return given || (made.url === url ? made.still : '');
}

/**
 * The tile has no size of its own and the still is laid out absolutely, so `containerStyle` or the
 * parent has to provide one; otherwise the tile shrinks to about the play mark.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.themeGreenLight,
  },
  still: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  selected: { opacity: 0.3 },
  playMark: { width: 32, height: 32 },
  check: { position: 'absolute', top: 6, right: 6, width: 22, height: 22 },
  ageMark: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    paddingVertical: 4,
    alignItems: 'center',
    backgroundColor: Colors.ageMarkBg,
  },
});
