/*
 * Draws a picker in one of three forms: a single upload tile, a large box while nothing is picked,
 * or a strip of the picked items. What a press or a removal does is left to useAddMoreMedia, which
 * also gives the props of the two sheets. The items belong to the caller and come in as media. The
 * sheets stand beside the three forms, so they stay mounted when the first pick turns the box into
 * the strip.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Enums } from '@/common/Enums';
import type { PickedMedia } from '@/common/types';
import { IconComponent } from '@/components/icon/IconComponent';
import { ImageComponent } from '@/components/media/ImageComponent';
import { VideoThumbnail } from '@/components/media/VideoThumbnail';
import { boxHeight, lowBoxHeight } from '@/components/picker/boxHeight';
import { LibraryAccessSheet } from '@/components/picker/LibraryAccessSheet';
import { MediaPicker } from '@/components/picker/MediaPicker';
import { MediaStrip } from '@/components/picker/MediaStrip';
import { MemoriesSheet } from '@/components/picker/MemoriesSheet';
import { UploadBox } from '@/components/picker/UploadBox';
import { UploadTile } from '@/components/picker/UploadTile';
import { type AddMoreMedia, useAddMoreMedia } from '@/components/picker/useAddMoreMedia';
import { Colors } from '@/theme/Colors';
import { widthPixel } from '@/theme/normalize';
import { IconType, SPACING } from '@/theme/StyleMetrics';

/**
 * The members added here concern the look and are taken out by name in the component; the rest
 * goes to useAddMoreMedia. A new member for the look has to be taken out as well, or it ends up in
 * the hook's argument.
 */
type Props = AddMoreMedia & {
  label?: string;
  labelColor?: string;
  /** The compact look. */
  isJournalSplash?: boolean;
  /** One upload tile, which shows no items. */
  isNewDesignPicker?: boolean;
  /** The upload tile is busy. */
  inProg?: boolean;
  /** Of the upload tile. */
  containerStyle?: StyleProp<ViewStyle>;
};

/** The usual way to attach photos and videos to a record. It uploads nothing itself. */
export function QMAddMoreMediaPicker({
  label = 'Add video',
  labelColor = Colors.textSecondary,
  isJournalSplash: isCompact = false,
  isNewDesignPicker = false,
  inProg = false,
  containerStyle,
  ...picker
}: Props) {
  const { press, remove, accessSheet, memoriesSheet } = useAddMoreMedia(picker);
  // These defaults serve the drawing alone: the hook has received picker without them.
  const { media = [], isMultimedia = true } = picker;

  const uploadTile = <UploadTile label={label} onPress={press} isUploading={inProg} style={containerStyle} />;

  // UploadBox isn't told of the compact look here, so the label stays visible. Only the height
  // changes, as lowBox comes after box: in a window 800 high it is 64 instead of 144.
  const emptyBox = (
    <UploadBox
      label={label}
      onPress={press}
      color={labelColor}
      labelColor={labelColor}
      icon={<UploadArrow color={labelColor} />}
      style={[styles.box, isCompact && styles.lowBox]}
    />
  );

  // Without isMultimedia there is no tile for adding, so an item has to be removed before the box
  // comes back.
  const strip = (
    <MediaStrip
      media={media}
      preview={item => <Preview item={item} />}
      onRemove={remove}
      isCompact={isCompact}
      addTile={
        isMultimedia && (
          <UploadBox
            label={label}
            onPress={press}
            color={labelColor}
            isCompact={isCompact}
            style={isCompact ? MediaPicker.smallMediaInnerSubContainer : MediaPicker.mediaInnerSubContainer}
          />
        )
      }
    />
  );

  // The new design is asked for first, so its tile stays whatever the number of items.
  return (
    <>
      {isNewDesignPicker ? uploadTile : media.length === 0 ? emptyBox : strip}
      <LibraryAccessSheet {...accessSheet} />
      <MemoriesSheet {...memoriesSheet} />
    </>
  );
}

/**
 * The download icon, turned upside down by its style, serves as the arrow for uploading.
 */
function UploadArrow({ color }: { color: string }) {
  return (
    <IconComponent type={IconType.Octicons} name="download" color={color} size={widthPixel(24)} style={styles.arrow} />
  );
}

/**
 * Goes by file_kind alone, which mediaOfFile and mediaOfMemory both set; an item without it is
 * drawn as an image.
 */
function Preview({ item }: { item: PickedMedia }) {
  return item.file_kind === Enums.BehaviourFileKind.VIDEO ? (
    <VideoThumbnail mediaUrl={item.url} videoThumbnail={item.video_thumbnail} containerStyle={MediaPicker.video} />
  ) : (
    <ImageComponent source={{ uri: item.url }} style={MediaPicker.image} />
  );
}

const styles = StyleSheet.create({
  box: { height: boxHeight, marginVertical: SPACING.NORMAL },
  lowBox: { height: lowBoxHeight },
  arrow: { transform: [{ rotate: '180deg' }], marginBottom: 8 },
});
