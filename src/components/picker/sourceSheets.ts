import { mediaType, type MediaType } from '@/common/mediaType';
import { PICKER_TEXTS } from '@/components/picker/pickerTexts';

/** Where a photo or video comes from. `camera` is for the picker's own kind. */
export type Source = 'camera' | 'videoCamera' | 'library' | 'libraryThenMore' | 'memories' | 'settings';

export type SourceSheet = { title: string; choices: [text: string, source: Source][] };

const settings: [string, Source] = [PICKER_TEXTS.changeSettings, 'settings'];

const wordFor = (kind: MediaType) => (kind === mediaType.ANY ? 'media' : kind);

/** `isLimited`: the parent let the app see chosen items of the library only. */
export function captureSheet(kind: MediaType, isLimited: boolean): SourceSheet {
  const word = wordFor(kind);
  const title = `Select a ${word}`;
  if (kind === mediaType.ANY) {
    return {
      title,
      choices: [['Take a Photo', 'camera'], ['Take a video', 'videoCamera'], ['Camera Roll', 'library'], settings],
    };
  }
  const camera: [string, Source] = [`Take a ${word}`, 'camera'];
  if (!isLimited) return { title, choices: [camera, ['Camera Roll', 'library'], settings] };
  return {
    title,
    choices: [
      camera,
      [`Choose from memories ${word}s`, 'memories'],
      [`Choose from selected ${word}s`, 'library'],
      [`Select more ${word}s`, 'libraryThenMore'],
      settings,
    ],
  };
}

/** The sheet of the pickers that know no memories. */
export function simpleCaptureSheet(kind: MediaType, isLimited: boolean): SourceSheet {
  const word = wordFor(kind);
  const library: [string, Source] = [`Choose from ${word} library`, 'library'];
  return {
    title: `Select a ${word}`,
    choices:
      kind === mediaType.ANY
        ? [['Take a Photo', 'camera'], ['Take a video', 'videoCamera'], library]
        : [[`Take a ${word}`, 'camera'], library, ...(isLimited ? [settings] : [])],
  };
}

/** For screenshots, which lie in the library only. */
export function reportSheet(libraryText: string, isLimited: boolean): SourceSheet {
  return { title: 'Select a media', choices: [[libraryText, 'library'], ...(isLimited ? [settings] : [])] };
}
