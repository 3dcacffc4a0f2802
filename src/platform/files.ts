import { File } from 'expo-file-system';
import { ToastAndroid } from 'react-native';

import { createTurns } from '@/common/createTurns';
import { numberedName, safeFileName } from '@/platform/fileNames';
import { passingFiles, removeFiles, watchLogOut } from '@/platform/forgetFiles';
import { isIos } from '@/platform/system';

export { safeFileName };

/**
 * The address of the folder for files that only pass through the app, without a slash at its end. Other apps may read
 * them there; the next start and a log-out remove them.
 */
export function passingFolder(): string {
  passingFiles.create({ intermediates: true, idempotent: true });
  return passingFiles.uri.replace(/\/+$/, '');
}

/** Fetches a file into `path`, in place of one that is there, and gives its local address. */
export async function downloadFile(url: string, path: string): Promise<string> {
  const isLoggedOut = watchLogOut();
  const file = await File.downloadFileAsync(url, new File(path), { idempotent: true });
  if (!isLoggedOut()) return file.uri;
  removeFiles([file]);
  throw new Error('The parent has logged out meanwhile.');
}

const given = new Set<string>();

/** The path for a new file: a name that is taken, or was just given out, gets a number. */
export async function freeName(folder: string, name: string): Promise<string> {
  const wanted = safeFileName(name);
  let path = `${folder}/${encodeURIComponent(wanted)}`;
  for (let number = 2; given.has(path) || new File(path).exists; number += 1) {
    path = `${folder}/${encodeURIComponent(numberedName(wanted, number))}`;
  }
  given.add(path);
  return path;
}

/**
 * Fetches a photo or video for the user to keep: Android puts it into the gallery and says so, iOS asks where it
 * should go.
 */
export async function saveToDevice({ url, name, mime }: { url: string; name: string; mime: string }): Promise<void> {
  const download = async () => downloadFile(url, await freeName(passingFolder(), name));
  if (isIos) {
    const path = await download();
    return inTurn('sheet', () => viewFile(path, mime));
  }
  await keepInGallery(download);
  ToastAndroid.show('Saved to your gallery', ToastAndroid.LONG);
}

/** The app's own copy goes, whatever becomes of it. */
export async function keepInGallery(fetchFile: () => Promise<string>): Promise<void> {
  const { Asset, requestPermissionsAsync } = await import('expo-media-library');
  if (!(await requestPermissionsAsync(true, ['photo', 'video'])).granted)
    throw new Error('Saving to the gallery isn’t allowed.');
  const path = await fetchFile();
  try {
    await Asset.create(path);
  } finally {
    const copy = new File(path);
    if (copy.exists) copy.delete();
  }
}

/** iOS refuses a second sheet while the first is up. */
const inTurn = createTurns();

/** Opens a file of the app in the system's viewer. */
export async function viewFile(path: string, mime?: string): Promise<void> {
  const file = new File(path);
  const type = mime ?? file.type;
  if (isIos) {
    const { shareAsync } = await import('expo-sharing');
    return shareAsync(path, { mimeType: type });
  }
  const { startActivityAsync } = await import('expo-intent-launcher');
  const FLAG_GRANT_READ_URI_PERMISSION = 1;
  await startActivityAsync('android.intent.action.VIEW', {
    data: file.contentUri,
    type,
    flags: FLAG_GRANT_READ_URI_PERMISSION,
  });
}
