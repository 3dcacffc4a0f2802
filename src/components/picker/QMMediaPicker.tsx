/*
 * Shows either a box that opens the media sources or the one picked file in a frame that can
 * remove it. The file belongs to the caller: a pick goes out through setMedia and then onChange, a
 * removal through setMedia and then onRemove. Which of the two is drawn follows from the media
 * prop alone, so a caller that ignores setMedia sees no change.
 */
import { StyleSheet, View } from 'react-native';

import { mediaType } from '@/common/mediaType';
import { isEmpty } from '@/common/utils/text';
import { boxHeight } from '@/components/picker/boxHeight';
import { FilePreview } from '@/components/picker/FilePreview';
import { LibraryAccessSheet } from '@/components/picker/LibraryAccessSheet';
import { MediaFrame } from '@/components/picker/MediaFrame';
import { withinLimits } from '@/components/picker/mediaLimits';
import { MediaPicker } from '@/components/picker/MediaPicker';
import { simpleCaptureSheet } from '@/components/picker/sourceSheets';
import { UploadBox } from '@/components/picker/UploadBox';
import { useMediaSources } from '@/components/picker/useMediaSources';
import { isVideoType } from '@/components/upload/mimeType';
import type { PickedFile } from '@/platform/mediaPicker';

/** A record without members stands for no file. */
export type OneFile = PickedFile | Record<string, never>;

type Props = {
  media: OneFile;
  setMedia: (media: OneFile) => void;
  onChange?: (file: PickedFile) => void;
  onRemove?: () => void;
  /** Also turns the limits of size and length on. */
  onlyVideo?: boolean;
  label?: string;
};

/**
 * Narrows the union, so that the mime type and the preview can be used where it holds. The record
 * that remove sets counts as no file.
 */
export const isFile = (media: OneFile): media is PickedFile => !isEmpty(media);

/** Holds one photo or video; another can be picked once it is removed. */
export function QMMediaPicker({
  media,
  setMedia,
  onChange,
  onRemove,
  onlyVideo = false,
  label = "Add child's photo",
}: Props) {
  const kind = onlyVideo ? mediaType.VIDEO : mediaType.ANY;

  const { open, accessSheet } = useMediaSources({
    kind,
    sheet: isLimited => simpleCaptureSheet(kind, isLimited),
    library: {},
    // The limits are applied before the first file is taken, so a video that is too long is passed
    // over for the next one, if there is one. withinLimits tells the parent of it.
    onFiles: files => {
      const [file] = onlyVideo ? withinLimits(files) : files;
      // With nothing left, the caller's file stays as it was and onChange isn't called.
      if (!file) return;
      setMedia(file);
      onChange?.(file);
    },
  });

  const remove = () => {
    setMedia({});
    onRemove?.();
  };

  return (
    <>
      {isFile(media) ? (
        <View style={MediaPicker.mediaOuterContainer}>
          <MediaFrame name={isVideoType(media.mime) ? 'video' : 'photo'} onRemove={remove}>
            <FilePreview file={media} />
          </MediaFrame>
        </View>
      ) : (
        <UploadBox label={label} onPress={open} style={styles.box} />
      )}
      <LibraryAccessSheet {...accessSheet} />
    </>
  );
}

const styles = StyleSheet.create({
  box: { height: boxHeight, marginTop: 20, marginBottom: 32 },
});
