import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';

import { requestPermissions } from '@/platform/permissions';
import { readableFiles } from '@/platform/readableFiles';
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

/** Rejects when the user closes the library. */
export function pickFromLibrary(settings: MediaPickerSettings): Promise<PickedFile[]> {
  return pick('launchImageLibraryAsync', settings);
}

async function pick(launch: 'launchCameraAsync' | 'launchImageLibraryAsync', settings: MediaPickerSettings) {
  const picker = await import('expo-image-picker');
  const { VideoExportPreset } = picker;
  const options: ImagePickerOptions = {
    mediaTypes: [...mediaTypes[settings.kind]],
    allowsMultipleSelection: settings.multiple,
    allowsEditing: settings.cropping && !settings.multiple,
    videoExportPreset: settings.isVideoUnchanged ? VideoExportPreset.Passthrough : VideoExportPreset.HighestQuality,
  };
  const { assets } = await picker[launch](options);
  if (!assets) throw new Error('User cancelled image selection');
  return readableFiles(
    settings.kind,
    assets.map(asset => ({ name: asset.fileName ?? nameOf(asset.uri), read: () => describe(asset, settings) })),
  );
}

async function describe(asset: ImagePickerAsset, settings: MediaPickerSettings): Promise<PickedFile> {
  const isVideo = asset.type === 'video';
  const size = isVideo ? undefined : smallerSize(asset, settings);
  if (size) return shrink(asset, size, settings.quality);
  return {
    path: asset.uri,
    mime: asset.mimeType ?? (isVideo ? 'video/mp4' : 'image/jpeg'),
    size: asset.fileSize ?? (await sizeOf(asset.uri)),
    duration: isVideo ? (asset.duration ?? undefined) : undefined,
    filename: asset.fileName ?? nameOf(asset.uri),
    width: asset.width,
    height: asset.height,
  };
}

async function shrink(asset: ImagePickerAsset, size: { width: number; height: number }, quality?: number) {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const change = ImageManipulator.manipulate(asset.uri).resize(size);
  const picture = await change.renderAsync();
  const { uri } = await picture.saveAsync({ compress: quality, format: SaveFormat.JPEG });
  for (const used of [picture, change]) used.release();
  const filename = (asset.fileName ?? nameOf(uri)).replace(/\.[^.]*$/, '.jpg');
  return { path: uri, mime: 'image/jpeg', size: await sizeOf(uri), filename, ...size };
}

async function sizeOf(path: string): Promise<number> {
  const { File } = await import('expo-file-system');
  return new File(path).size ?? 0;
}

const nameOf = (path: string) => decodeURIComponent(path.split('/').at(-1) ?? 'file');
