import { Dimensions } from 'react-native';

import { showAlert } from '@/platform/alert';
import { mediaFileName } from '@/platform/fileNames';
import { downloadFile, freeName, passingFolder, saveToDevice } from '@/platform/files';
import { type PermissionStatus, readPermissions } from '@/platform/permissions';
import { openShareSheet } from '@/platform/share';
import { isIos } from '@/platform/system';
import { thumbnailOf } from '@/platform/videoThumbnail';

/** A stored photo or video: its address, and its file ending without a point. */
export type RemoteFile = { url: string; type: string };

const MEGABYTE = 1024 * 1024;
const THUMBNAIL_AT_MS = 100;

const tellFailure = () => showAlert('Oops!!..Something went wrong, please try again later');

type SetShown = (isShown: boolean) => void;

type Download = {
  urlsData: readonly RemoteFile[];
  /** How many of the files are wanted. */
  len?: number;
  enableShare?: boolean;
  shareMessageText?: string;
  /** Whether the parent still waits for the share sheet. */
  isWanted?: () => boolean;
  setShowProgressLoader?: SetShown;
  setConvertedArr?: (files: string[]) => void;
};

/** Fetches stored files to the phone, then shares them or hands their local addresses over. */
export async function create_MediaPath_And_Share({
  urlsData,
  len = urlsData.length,
  enableShare = true,
  shareMessageText = '',
  isWanted = () => true,
  setShowProgressLoader,
  setConvertedArr,
}: Download): Promise<void> {
  setShowProgressLoader?.(true);
  const files: string[] = [];
  try {
    await Promise.all(
      urlsData.slice(0, len).map(async ({ url, type }) => {
        files.push(
          await downloadFile(url, await freeName(passingFolder(), mediaFileName(String(Math.random()), type))),
        );
      }),
    );
  } catch (error) {
    console.error(error);
    setShowProgressLoader?.(false);
    // Files that a screen fetches ahead are no concern of the parent's.
    if (enableShare && isWanted()) tellFailure();
    return;
  }
  if (enableShare && isWanted()) {
    await ShareMedia({ hasMediaData: true, arr: files, shareMessageText, setShowProgressLoader });
    return;
  }
  setShowProgressLoader?.(false);
  if (!enableShare) setConvertedArr?.(files);
}

type MediaToShare = {
  hasMediaData: boolean;
  /** Local addresses. */
  arr: string[];
  shareMessageText: string;
  setShowProgressLoader?: SetShown;
};

/** iOS apps take either files or a text: there the files go alone. */
export async function ShareMedia({ hasMediaData, arr, shareMessageText, setShowProgressLoader }: MediaToShare) {
  setShowProgressLoader?.(false);
  const message = hasMediaData && isIos ? undefined : shareMessageText;
  await openShareSheet({ message, files: hasMediaData ? arr : undefined }).catch(console.error);
}

type Save = { urlsData: readonly RemoteFile[]; fileName: string };

/** Keeps stored files on the phone; files of one name get numbers. */
export async function onSaveMediaToDevice({ urlsData, fileName }: Save): Promise<void> {
  if (urlsData.length === 0) return tellFailure();
  const results = await Promise.allSettled(
    urlsData.map(({ url, type }) =>
      saveToDevice({ url, name: mediaFileName(fileName, type), mime: type === 'mp4' ? 'video/mp4' : 'image/png' }),
    ),
  );
  const failures = results.filter(result => result.status === 'rejected');
  if (failures.length === 0) return;
  failures.forEach(({ reason }) => console.error(reason));
  tellFailure();
}

/** Hands over a still of a video. Without one the screen keeps the picture that it shows. */
export function getGeneratedThumbnail(url = '', onPicture?: (path: string) => void): void {
  thumbnailOf(url, THUMBNAIL_AT_MS).then(onPicture, () => undefined);
}

export const bytesToMegaBytes = (bytes: number) => Math.trunc(bytes / MEGABYTE);

export const msToSec = (milliseconds: number) => Math.floor(milliseconds / 1000);

/** Whether the app may see the user's photos. On Android it always may; iOS can refuse, or show a selection. */
export async function checkGalleryPermission(): Promise<PermissionStatus> {
  return (await readPermissions(['photoLibrary'])).photoLibrary;
}

/** The size of a picture that takes a share of the window's width and keeps its proportions. */
export function dynamicImageSize(picture: { width: number; height: number }, factor: number) {
  const width = Dimensions.get('window').width * factor;
  return { width, height: (picture.height * width) / picture.width };
}
