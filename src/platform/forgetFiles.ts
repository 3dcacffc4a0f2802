import { Directory, File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

import { isNamed, pickedFiles } from '@/platform/pickedFiles';
import { isIos } from '@/platform/system';

/** Of what is shared, saved or shown by another app. */
export const passingFiles = new Directory(Paths.cache, 'passing');

/** Those in which the app and its libraries put photos and videos only. */
const FAMILY_FOLDER = /^(passing|picked|ImagePicker|ImageManipulator|uploads)$/;
/** Of what lies beside them, the reports, photos and videos. */
const FAMILY_FILE = /\.(pdf|jpe?g|png|heic|webp|mp4|mov)$/i;

type Entry = File | Directory;

/** The camera of an iPhone leaves its films here. */
const cameraFolders = isIos ? [new Directory(Paths.cache, '../../tmp')] : [];

const list = (folder: Directory): Entry[] => (folder.exists ? folder.list() : []);

const familyFiles = (): Entry[] =>
  [Paths.document, Paths.cache, ...cameraFolders].flatMap(list).flatMap(entry => {
    if (entry instanceof Directory) return FAMILY_FOLDER.test(entry.name) ? list(entry) : [];
    return FAMILY_FILE.test(entry.uri) ? [entry] : [];
  });

/** Only copies that the app has: any other address leads to the parent's own library. One failure stops no other. */
export function removeFiles(entries: readonly Entry[]): void {
  for (const entry of entries) {
    try {
      if (entry.uri.startsWith('file:') && entry.exists) entry.delete();
    } catch (error) {
      console.error(error);
    }
  }
}

let logOuts = 0;

/** Answers later whether the phone has been emptied for the next parent. */
export function watchLogOut(): () => boolean {
  const before = logOuts;
  return () => logOuts !== before;
}

/** Removes all photos, videos and reports of the family from the app. Its originals in the library stay. */
export async function forgetFiles(): Promise<void> {
  logOuts += 1;
  removeFiles(familyFiles());
  await Promise.allSettled([Image.clearMemoryCache(), Image.clearDiskCache()]);
}

/**
 * What an earlier run of the app has left, to be removed when the returned function is called; except for picked files
 * that are named in what the app keeps.
 */
export function findLeftFiles(): (kept: string) => void {
  const left = familyFiles();
  return kept => removeFiles(left.filter(entry => !(entry instanceof Directory && isNamed(kept, entry))));
}

/** What a picker has left beside the files that were taken over, such as a film before its conversion. */
export function forgetPickerFiles(): void {
  const films = cameraFolders.flatMap(list).filter(({ uri }) => FAMILY_FILE.test(uri));
  removeFiles([...list(new Directory(Paths.cache, 'ImagePicker')), ...films]);
}

/** The app's own copy of a picked file; anything else stays. */
export function forgetPickedFile(address: string): void {
  if (address.startsWith(pickedFiles.uri)) removeFiles([new File(address).parentDirectory]);
}
