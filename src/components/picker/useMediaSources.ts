/*
 * Leads a press through the library permission and the option sheet to one of the sources, and
 * brings the files back to `onFiles`. A blocked library opens the access sheet instead, whose
 * state is returned for the caller to draw. Camera and library both end in `deliver`, which turns
 * the loader off and passes on only a list that isn't empty. The results go to the callbacks of
 * the latest render, while kind and picker settings are those of the render that was pressed.
 */
import { useState } from 'react';

import { mediaType, type MediaType } from '@/common/mediaType';
import { useLatest } from '@/common/useLatest';
import { chooseFromLibrary, takeFromCamera } from '@/components/picker/openMediaSource';
import { PICKER_TEXTS } from '@/components/picker/pickerTexts';
import type { Source, SourceSheet } from '@/components/picker/sourceSheets';
import type { PickedFile } from '@/platform/mediaPicker';
import { showOptionSheet } from '@/platform/optionSheet';
import { openAppSettings, openLimitedSelection } from '@/platform/permissions';
import { checkGalleryPermission } from '@/services/media';
import { useLoader } from '@/store/useLoader';
import { usePress } from '@/store/usePress';

type Options = {
  kind: MediaType;
  sheet: (isLimited: boolean) => SourceSheet;
  /**
   * Taken from the signature of the function it is passed to, so the two can't drift apart.
   */
  library: Parameters<typeof chooseFromLibrary>[1];
  camera?: Parameters<typeof takeFromCamera>[1];
  onFiles: (files: PickedFile[], from: 'camera' | 'library') => void;
  onMemories?: () => void;
};

const SELECTION_DELAY = 1000;

/** What every media picker does on a press: library permission, choice of the source, camera or library. */
export function useMediaSources(options: Options) {
  const [isAccessSheetOpen, setAccessSheetOpen] = useState(false);
  // Picking takes a while, in which the parent may have removed an item: the files join the list of then.
  const latest = useLatest(options);

  // Saved before its film is there, a record would do without it.
  const showLoader = useLoader();
  // Only switches the loader on; `deliver` switches it off.
  const onFetching = () => showLoader(true);

  const deliver = async (picking: Promise<PickedFile[]>, from: 'camera' | 'library') => {
    // `finally` hides the loader when picking fails as well, so it can't stay over the screen.
    const files = await picking.finally(() => showLoader(false));
    // An empty list ends here, so `onFiles` can count on at least one file.
    if (files.length) latest.current.onFiles(files, from);
  };

  const { kind, library, camera } = options;
  // `onFetching` comes after the spread, so the caller's settings can't replace the one that shows
  // the loader.
  const fromLibrary = () => void deliver(chooseFromLibrary(kind, { ...library, onFetching }), 'library');
  const fromCamera = (wanted: MediaType) => void deliver(takeFromCamera(wanted, { ...camera, onFetching }), 'camera');
  // Typed as a record over `Source`, so a new source without an action here doesn't compile.
  const sources: Record<Source, () => void> = {
    camera: () => fromCamera(kind),
    videoCamera: () => fromCamera(mediaType.VIDEO),
    library: fromLibrary,
    libraryThenMore: () => {
      fromLibrary();
      // The system's selection is asked for one second after the library was started, whether or
      // not picking has ended by then. Its failure is swallowed, as the library choice doesn't
      // depend on it.
      setTimeout(() => void openLimitedSelection().catch(() => undefined), SELECTION_DELAY);
    },
    memories: () => latest.current.onMemories?.(),
    settings: () => void openAppSettings(),
  };

  const { press: open } = usePress(async () => {
    const access = await checkGalleryPermission();
    // No option sheet is shown in this case. Any other answer goes on, and only `limited` changes
    // what the sheet offers.
    if (access === 'blocked') return setAccessSheetOpen(true);
    const { title, choices } = options.sheet(access === 'limited');
    showOptionSheet(
      { title, options: [...choices.map(([text]) => text), PICKER_TEXTS.cancel], cancelIndex: choices.length },
      index => {
        // Cancel stands right after the choices. With three choices its index is 3, where
        // `choices` has nothing, so no source is started.
        const choice = choices[index];
        if (choice) sources[choice[1]]();
      },
    );
  });

  return { open, accessSheet: { open: isAccessSheetOpen, onClose: () => setAccessSheetOpen(false) } };
}
