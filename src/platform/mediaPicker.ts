import { Directory, File } from 'expo-file-system';
import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';

import { showAlert } from '@/platform/alert';
import { safeFileName } from '@/platform/fileNames';
import { forgetPickerFiles } from '@/platform/forgetFiles';
import { withoutLayers } from '@/platform/layerTurns';
import { requestPermissions } from '@/platform/permissions';
import { pickedFiles } from '@/platform/pickedFiles';
import { readableFiles } from '@/platform/readableFiles';
import { savePicture } from '@/platform/savePicture';
import { smallerSize } from '@/platform/smallerSize';

export type MediaPickerSettings = {
  kind: 'photo' | 'video' | 'any';
  /** Several files at once, from the library. */
  multiple?: boolean;
  /** A larger photo is made smaller until it fits. */
  maxWidth?: number;
  maxHeight?: number;
  /** Of a photo that is made smaller, from 0 to 1. */
  quality?: number;
  /** Lets the user cut a single photo. */
  cropping?: boolean;
  /** iOS: hand videos on as they are instead of converting them. */
  isVideoUnchanged?: boolean;
  /** Called when the parent has chosen, or may have: until the files are there, a film can take a minute. */
  onFetching?: () => void;
};

export type PickedFile = {
  /** The local address. */
  path: string;
  mime: string;
  /** In bytes. */
  size: number;
  /** Of a video, in milliseconds. */
  duration?: number;
  filename: string;
  sourceURL?: string;
  width?: number;
  height?: number;
};

export const CAMERA_REFUSED = 'User did not grant camera permission.';

const mediaTypes = { photo: ['images'], video: ['videos'], any: ['images', 'videos'] } as const;

/** Rejects when the user closes the camera, and with CAMERA_REFUSED when it may not be used. */
export async function pickFromCamera(settings: MediaPickerSettings): Promise<PickedFile[]> {
  if ((await requestPermissions(['camera'])).camera !== 'granted') throw new Error(CAMERA_REFUSED);
  return pick('launchCameraAsync', settings);
}

/**
 * Rejects when the user closes the library. Its window needs no permission, but an iPhone's owner who is asked can share
 * a choice of photos with the app, and is offered the child's stored videos from then on.
 */
export async function pickFromLibrary(settings: MediaPickerSettings): Promise<PickedFile[]> {
  const { photoLibrary } = await requestPermissions(['photoLibrary']);
  if (photoLibrary === 'blocked') throw new Error('User did not grant library permission.');
  return pick('launchImageLibraryAsync', settings);
}

/**
 * No phone tells when its picker closes. On iOS, the app lies hidden below it by then; Android stops the clocks of an app
 * that is behind another, and so this one ends when the parent is back.
 */
const UNTIL_OPEN = 1000;

/** Of the pickers whose files are still on their way. */
let open = 0;

async function pick(launch: 'launchCameraAsync' | 'launchImageLibraryAsync', settings: MediaPickerSettings) {
  const { kind, multiple, cropping, isVideoUnchanged, onFetching } = settings;
  const picker = await import('expo-image-picker');
  const { HighestQuality, Passthrough } = picker.VideoExportPreset;
  const options: ImagePickerOptions = {
    mediaTypes: [...mediaTypes[kind]],
    allowsMultipleSelection: multiple,
    allowsEditing: cropping && !multiple,
    videoExportPreset: isVideoUnchanged ? Passthrough : HighestQuality,
    shouldDownloadFromNetwork: true,
  };
  const timer = setTimeout(() => onFetching?.(), UNTIL_OPEN);
  open += 1;
  try {
    const { assets } = await withoutLayers(picker[launch](options)).catch(error => explainFailure(error, launch));
    if (!assets) throw new Error('User cancelled image selection');
    return await readableFiles(
      kind,
      assets.map(asset => ({ name: asset.fileName ?? nameOf(asset.uri), read: () => takeOver(asset, settings) })),
    );
  } finally {
    clearTimeout(timer);
    open -= 1;
    if (open === 0) forgetPickerFiles();
  }
}

const failures = {
  launchCameraAsync: 'The camera couldn’t hand over what you have taken. Please try again.',
  launchImageLibraryAsync:
    'A photo or video couldn’t be fetched. If it is kept in the cloud, it needs a good connection. ' +
    'Please try again, or choose without it.',
};

/** Closing a picker is no failure. Where one file of several can't be fetched, the system gives none of them. */
function explainFailure(error: Error & { code?: string }, launch: keyof typeof failures): { assets: [] } {
  if (error.code === 'ERR_USER_REJECTED_PERMISSIONS') throw new Error(CAMERA_REFUSED);
  console.error(error);
  showAlert('Nothing was added', failures[launch]);
  return { assets: [] };
}

async function takeOver(asset: ImagePickerAsset, settings: MediaPickerSettings): Promise<PickedFile> {
  // Of another kind, Android hands over the original itself.
  if (!asset.type) throw new Error('The file is neither a photo nor a video.');
  const isVideo = asset.type === 'video';
  const size = isVideo ? undefined : smallerSize(asset, settings);
  const name = asset.fileName ?? nameOf(asset.uri);
  if (size) {
    const uri = await savePicture(asset.uri, { size, quality: settings.quality });
    const filename = name.replace(/\.[^.]*$/, '.jpg');
    const file = await keep(uri, filename);
    return { path: file.uri, mime: 'image/jpeg', size: file.size, filename, ...size };
  }
  const file = await keep(asset.uri, name);
  return {
    path: file.uri,
    mime: asset.mimeType ?? (isVideo ? 'video/mp4' : 'image/jpeg'),
    size: asset.fileSize ?? file.size,
    duration: isVideo ? (asset.duration ?? undefined) : undefined,
    filename: name,
    width: asset.width,
    height: asset.height,
  };
}

/** In a folder of its own, as an upload sends a file under the name that it has here. */
async function keep(address: string, name: string): Promise<File> {
  const file = new File(address);
  const folder = new Directory(pickedFiles, plain(file.name));
  folder.create({ intermediates: true, idempotent: true });
  await file.move(new File(folder, plain(name)), { overwrite: true });
  return file;
}

/** What makes stills of a video takes its address as it stands, without decoding it. */
const plain = (name: string) => safeFileName(name).replace(/[^\w.-]/g, '_');

const nameOf = (path: string) => decodeURIComponent(path.split('/').at(-1) ?? 'file');
