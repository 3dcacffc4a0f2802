import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Enums } from '@/common/Enums';
import { MediaFrame } from '@/components/picker/MediaFrame';
import { isVideoType } from '@/components/upload/mimeType';
import { SPACING } from '@/theme/StyleMetrics';

type Item = { path?: string; url?: string; mime?: string; file_kind?: number };

type Props<Media> = {
  media: readonly Media[];
  preview: (item: Media) => ReactNode;
  onRemove: (position: number) => void;
  isCompact?: boolean;
  /** Stands before the items in the compact look, after them otherwise. */
  addTile?: ReactNode;
};

const addressOf = ({ url, path }: Item) => url ?? path ?? '';

/** A picture keeps its place in memory when another is removed; the same video may be there twice. */
function keyOf(media: readonly Item[], position: number): string {
  const address = addressOf(media[position]);
  const isRepeated = media.findIndex(item => addressOf(item) === address) < position;
  return isRepeated ? `${address} ${position}` : address;
}

/** Stored items carry their kind, files of the phone their type. */
const isVideo = ({ file_kind, mime }: Item) => file_kind === Enums.BehaviourFileKind.VIDEO || isVideoType(mime);

export function MediaStrip<Media extends Item>({ media, preview, onRemove, isCompact = false, addTile }: Props<Media>) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={[styles.row, isCompact && styles.lowRow]}
    >
      {isCompact && addTile}
      {media.map((item, position) => (
        <MediaFrame
          key={keyOf(media, position)}
          name={`${isVideo(item) ? 'video' : 'photo'} ${position + 1}`}
          onRemove={() => onRemove(position)}
          isCompact={isCompact}
        >
          {preview(item)}
        </MediaFrame>
      ))}
      {!isCompact && addTile}
    </ScrollView>
  );
}

const SHADOW = 8;

const styles = StyleSheet.create({
  /** The room at the sides is for the shadow of the first frame. */
  strip: { marginHorizontal: -SHADOW },
  row: { alignItems: 'flex-start', paddingHorizontal: SHADOW, paddingVertical: SPACING.NORMAL },
  lowRow: { paddingVertical: 4 },
});
