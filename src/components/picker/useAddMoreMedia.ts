/*
 * Turns picked files and chosen memories into `PickedMedia` and gives them to the owner of the
 * list. Both paths meet in `handOver`: files arrive through `useMediaSources` and pass the limits
 * first, memories come from the sheet whose open state is kept here. The list itself belongs to
 * the caller, so additions and removals go out through callbacks and show only once new `media`
 * comes in.
 */
import { useState } from 'react';

import { mediaType, type MediaType } from '@/common/mediaType';
import type { PickedMedia } from '@/common/types';
import { withinLimits } from '@/components/picker/mediaLimits';
import { mediaOfFile, mediaOfMemory } from '@/components/picker/pickedMedia';
import { captureSheet, reportSheet } from '@/components/picker/sourceSheets';
import { useMediaSources } from '@/components/picker/useMediaSources';
import type { Memory } from '@/journal/operations/MemoriesAPIs';
import { analyticsClient } from '@/services/analyticsClient';

/**
 * `isMultimedia` decides what `setMedia` receives, and leaving it out means a list. `isLocal` can
 * be true only with a list, since a removal then hands over the shortened one.
 */
export type AddMoreMedia = {
  media?: PickedMedia[];
  /** Called with the position of the item to remove, unless `isLocal`. */
  removeMultipleMedia?: (position: number) => void;
  fileType?: MediaType;
  /** For a report, whose pictures lie in the library. */
  isReport?: boolean;
  isSmartDetection?: boolean;
} & (
  | {
      isMultimedia?: true;
      /** Gets the whole new list. */
      setMedia?: (media: PickedMedia[]) => void;
      /** The picker itself takes removed items out of `media`. */
      isLocal?: boolean;
    }
  | {
      isMultimedia: false;
      /** Gets the one new item. */
      setMedia?: (item: PickedMedia) => void;
      isLocal?: false;
    }
);

const EVENTS = {
  open: 'Smart Detection: Add video',
  camera: 'Smart Detection: take video from camera',
  library: 'Smart Detection: select video from gallery',
};

/** Where new items come from and go to; the looks of the picker only draw. */
export function useAddMoreMedia(picker: AddMoreMedia) {
  const { media = [], removeMultipleMedia, fileType = mediaType.VIDEO, isReport, isSmartDetection } = picker;
  const isMultimedia = picker.isMultimedia !== false;
  const [isMemoriesOpen, setMemoriesOpen] = useState(false);

  const track = (event: keyof typeof EVENTS) => {
    // Events are sent for smart detection only; elsewhere this does nothing.
    if (isSmartDetection) analyticsClient.track(EVENTS[event], { type: 'Click' });
  };

  const handOver = (items: PickedMedia[]) => {
    const [first] = items;
    // With nothing accepted the owner isn't called and an open memories sheet stays open.
    if (!first) return;
    setMemoriesOpen(false);
    // Testing the property on `picker` itself lets TypeScript choose the matching signature of
    // `setMedia`. A picker of one item passes on the first and drops the rest.
    if (picker.isMultimedia === false) picker.setMedia?.(first);
    else picker.setMedia?.([...media, ...items]);
  };

  const { open, accessSheet } = useMediaSources({
    kind: fileType,
    // The report sheet wins over `fileType`, which still decides the kind that the library is
    // asked for.
    sheet: isLimited => (isReport ? reportSheet('Choose media library', isLimited) : captureSheet(fileType, isLimited)),
    library: { multiple: isMultimedia },
    camera: { settlesRefusal: true },
    onFiles: (files, from) => {
      track(from);
      // The limits are applied to the raw files, before they are converted. Of three files with
      // one refused, the other two are still handed over.
      handOver(withinLimits(files).map(mediaOfFile));
    },
    onMemories: () => setMemoriesOpen(true),
  });

  return {
    press: () => {
      track('open');
      open();
    },
    remove: (position: number) => {
      // Without `isLocal` only the position goes out. With it, removing position 1 of `a, b, c`
      // hands over a new list of `a, c` and leaves `media` unchanged.
      if (!picker.isLocal) removeMultipleMedia?.(position);
      else picker.setMedia?.(media.filter((_, index) => index !== position));
    },
    accessSheet,
    memoriesSheet: {
      open: isMemoriesOpen,
      onClose: () => setMemoriesOpen(false),
      isMultimedia,
      onChosen: (memories: Memory[]) => handOver(memories.map(mediaOfMemory)),
    },
  };
}
