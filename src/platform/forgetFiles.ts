import { File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** What the app makes for a parent. The libraries keep files of other kinds beside them. */
const FAMILY_FILE = /\.(pdf|jpe?g|png|heic|webp|mp4|mov)$/i;

/** Removes the reports, photos and videos that the app has fetched or drawn. */
export async function forgetFiles(): Promise<void> {
  await Promise.allSettled([Image.clearMemoryCache(), Image.clearDiskCache()]);
  for (const entry of [...Paths.document.list(), ...Paths.cache.list()]) {
    if (entry instanceof File && FAMILY_FILE.test(entry.uri)) entry.delete();
  }
}
