/*
 * Lets a browser pick photos and videos through a hidden file input and describes each chosen file
 * as a PickedFile with an object URL for its path. Both exported functions wait for askForFiles,
 * then give its files to describeAll, which hands readableFiles one reader per file. A reader goes
 * by the MIME type: a video is loaded for its duration and measures, a photo is decoded and, where
 * smallerSize gives a size, redrawn as a JPEG.
 */
import type { MediaPickerSettings, PickedFile } from '@/platform/mediaPicker';
import { requestPermissions } from '@/platform/permissions';
import { readableFiles } from '@/platform/readableFiles';
import { smallerSize } from '@/platform/smallerSize';
import { loadVideo } from '@/platform/videoElement';

export const CAMERA_REFUSED = 'User did not grant camera permission.';

const accepted = { photo: 'image/*', video: 'video/*', any: 'image/*,video/*' };

/** A phone's browser opens its camera, any other its file dialog. */
export async function pickFromCamera(settings: MediaPickerSettings): Promise<PickedFile[]> {
  if ((await requestPermissions(['camera'])).camera !== 'granted') throw new Error(CAMERA_REFUSED);
  // The override comes after the spread, so the camera gives one file even where the settings ask
  // for several.
  return describeAll(await askForFiles({ ...settings, multiple: false }, true), settings);
}

export async function pickFromLibrary(settings: MediaPickerSettings): Promise<PickedFile[]> {
  return describeAll(await askForFiles(settings, false), settings);
}

function askForFiles({ kind, multiple = false, onFetching }: MediaPickerSettings, isCamera: boolean): Promise<File[]> {
  return new Promise((resolve, reject) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accepted[kind];
    input.multiple = multiple;
    if (isCamera) input.setAttribute('capture', 'environment');
    input.hidden = true;
    input.onchange = () => {
      // The files are already chosen here, so onFetching needs no timer as on a phone.
      input.remove();
      onFetching?.();
      resolve([...(input.files ?? [])]);
    };
    // Without this the promise would stay pending for good once the dialog is closed.
    input.oncancel = () => {
      input.remove();
      reject(new Error('User cancelled image selection'));
    };
    document.body.append(input);
    input.click();
  });
}

const describeAll = (files: File[], settings: MediaPickerSettings) =>
  readableFiles(
    settings.kind,
    files.map(file => ({ name: file.name, read: () => describeFile(file, settings) })),
  );

/** Rejects what isn't asked for: a file dialog lets the parent choose any file. */
async function describeFile(file: File, settings: MediaPickerSettings): Promise<PickedFile> {
  // Whatever isn't a video counts as a photo, even a PDF or a file without a type; such a file
  // fails at createImageBitmap.
  const kind = file.type.startsWith('video/') ? 'video' : 'photo';
  if (settings.kind !== 'any' && settings.kind !== kind) throw new Error(`The file is a ${kind}.`);
  return kind === 'video' ? describeVideo(file) : describePhoto(file, settings);
}

async function describeVideo(file: File): Promise<PickedFile> {
  const picked = describe(file, file.name);
  try {
    const { duration, videoWidth, videoHeight } = await loadVideo(picked.path);
    // The element counts in seconds, PickedFile in milliseconds: 12.5 becomes 12500.
    return { ...picked, duration: duration * 1000, width: videoWidth, height: videoHeight };
  } catch {
    // A browser can't play every video that the service takes.
    return picked;
  }
}

async function describePhoto(file: File, settings: MediaPickerSettings): Promise<PickedFile> {
  const picture = await createImageBitmap(file);
  const size = smallerSize(picture, settings);
  if (!size) return { ...describe(file, file.name), width: picture.width, height: picture.height };
  const canvas = document.createElement('canvas');
  // This has to come before the drawing, as setting a canvas's width or height wipes it.
  Object.assign(canvas, size);
  canvas.getContext('2d')?.drawImage(picture, 0, 0, size.width, size.height);
  const smaller = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/jpeg', settings.quality));
  // Where the canvas can't be encoded, the blob is null and the original goes out. The pattern
  // also matches a name without an ending: "cat.png" and "cat" both become "cat.jpg".
  return smaller
    ? { ...describe(smaller, file.name.replace(/(\.[^.]*)?$/, '.jpg')), ...size }
    : describe(file, file.name);
}

const describe = (file: Blob, filename: string): PickedFile => ({
  path: URL.createObjectURL(file),
  mime: file.type,
  size: file.size,
  filename,
});
