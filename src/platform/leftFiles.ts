import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

import { showAlert } from '@/platform/alert';
import { keepInGallery } from '@/platform/files';
import { findLeftFiles, removeFiles } from '@/platform/forgetFiles';
import { storage } from '@/platform/storage';
import { whenIdle } from '@/platform/whenIdle';

/** Android can draw the app anew while it runs on: then it still needs what lies on the phone. */
let isTidy = false;

/** At the start: saves what the camera gave after the app had ended, and removes what the last run has left. */
export async function tidyFiles(): Promise<void> {
  if (isTidy) return;
  isTidy = true;
  await whenIdle();
  const forgetLeftFiles = findLeftFiles();
  await rescuePhotos().catch(console.error);
  // While nobody knows what is still needed, all of it stays.
  await unsentTexts().then(forgetLeftFiles, console.error);
}

/** All that the app keeps for the service, which may name picked files. */
async function unsentTexts(): Promise<string> {
  return (await Promise.all((await storage.unsentKeys()).map(storage.getItem))).join();
}

/** Nobody knows any more where in the app the camera was opened. In the gallery, every picker finds what it took. */
async function rescuePhotos(): Promise<void> {
  const reason = 'Your phone closed the app while the camera was open.';
  try {
    const taken = await takePendingFiles();
    if (taken.length === 0) return;
    for (const path of taken) await keepInGallery(async () => path);
    showAlert('Your photo or video is in the gallery', `${reason} Please add it again from there.`);
  } catch (error) {
    showAlert('Your photo or video is missing', `${reason} Please take it again.`);
    throw error;
  }
}

/** The local addresses of what the camera gave while Android had ended the app behind it, handed over once. */
async function takePendingFiles(): Promise<string[]> {
  const { getPendingResultAsync } = await import('expo-image-picker');
  const result = await getPendingResultAsync();
  const assets = (result && 'assets' in result && result.assets) || [];
  const isTaken = ({ fileName }: ImagePickerAsset) => NAME_FROM_CAMERA.test(fileName ?? '');
  // From the library, the parent can simply choose again.
  removeFiles(assets.filter(asset => !isTaken(asset)).map(({ uri }) => new File(uri)));
  return assets.filter(isTaken).map(({ uri }) => uri);
}

/** The camera writes where the app has told it to, under a name that no photo of a library has. */
const NAME_FROM_CAMERA = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}\./i;
