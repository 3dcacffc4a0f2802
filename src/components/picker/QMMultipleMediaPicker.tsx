/*
 * Collects files in a list that the caller owns, and shows a box while it is empty and a strip
 * with a tile for adding afterwards. New files pass the limits, get the mark of a local file and
 * go to the end of the list. Both a pick and a removal build a new array and hand it to setMedia
 * first, then to onChange or onRemove.
 */
import { StyleSheet } from 'react-native';

import { mediaType } from '@/common/mediaType';
import { boxHeight } from '@/components/picker/boxHeight';
import { FilePreview } from '@/components/picker/FilePreview';
import { LibraryAccessSheet } from '@/components/picker/LibraryAccessSheet';
import { withinLimits } from '@/components/picker/mediaLimits';
import { MediaPicker } from '@/components/picker/MediaPicker';
import { MediaStrip } from '@/components/picker/MediaStrip';
import { PICKER_TEXTS } from '@/components/picker/pickerTexts';
import { reportSheet, simpleCaptureSheet } from '@/components/picker/sourceSheets';
import { UploadBox } from '@/components/picker/UploadBox';
import { useMediaSources } from '@/components/picker/useMediaSources';
import type { PickedFile } from '@/platform/mediaPicker';
import { SPACING } from '@/theme/StyleMetrics';

export type LocalFile = PickedFile & { isLocalmedia: true };

type Props = {
  media?: LocalFile[];
  setMedia: (media: LocalFile[]) => void;
  onChange?: (media: LocalFile[]) => void;
  /** Told before a removal: the list that still holds the item, and its position. */
  removeMedia?: (media: LocalFile[], position: number) => void;
  onRemove?: (media: LocalFile[]) => void;
  onlyVideo?: boolean;
  /** For a report, whose pictures lie in the library. */
  isReport?: boolean;
  label?: string;
};

/** Collects several photos or videos, shown in a strip. */
export function QMMultipleMediaPicker({
  media = [],
  setMedia,
  onChange,
  removeMedia,
  onRemove,
  onlyVideo = false,
  isReport = false,
  label = 'Add video',
}: Props) {
  const kind = onlyVideo ? mediaType.VIDEO : mediaType.ANY;

  const { open, accessSheet } = useMediaSources({
    kind,
    sheet: isLimited =>
      isReport ? reportSheet('Choose media from library', isLimited) : simpleCaptureSheet(kind, isLimited),
    library: { multiple: true, isVideoUnchanged: true },
    // The limits hold for photos too, not just with onlyVideo. With 2 files in the list and 3
    // picked, one of them too long, the new list has 4.
    onFiles: files => {
      const accepted = withinLimits(files).map((file): LocalFile => ({ ...file, isLocalmedia: true }));
      const list = [...media, ...accepted];
      setMedia(list);
      // Gets the new list directly, since media still holds the old one until the next render.
      onChange?.(list);
    },
  });

  const remove = (position: number) => {
    // Must come before setMedia, as its receiver may need the item that is about to go. It gets a
    // copy, so changing that array doesn't disturb the list filtered below.
    removeMedia?.([...media], position);
    // By position and not by value, because the same file may be there twice: removing position 2
    // of three leaves 0 and 1, even if 0 is the same file.
    const list = media.filter((_, index) => index !== position);
    setMedia(list);
    onRemove?.(list);
  };

  return (
    <>
      {media.length === 0 ? (
        <UploadBox label={label} onPress={open} style={styles.box} />
      ) : (
        <MediaStrip
          media={media}
          preview={file => <FilePreview file={file} />}
          onRemove={remove}
          addTile={
            <UploadBox label={PICKER_TEXTS.addMedia} onPress={open} style={MediaPicker.mediaInnerSubContainer} />
          }
        />
      )}
      <LibraryAccessSheet {...accessSheet} />
    </>
  );
}

const styles = StyleSheet.create({
  box: { height: boxHeight, marginVertical: SPACING.NORMAL },
});
