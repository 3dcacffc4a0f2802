/*
 * Checks the app's platform functions (permissions, picking, saving, viewing, sharing, uploading)
 * against a simulated phone. A test sets the phone's answer first, calls the app's function, then
 * compares both the result and what the phone was asked. Files lie in the document and cache
 * folders, which the tests share and which are emptied before each one. The system is fixed for a
 * whole run, so some expectations and tests hold for one system only.
 */
import { beforeEach, expect, jest, test } from '@jest/globals';
import { File, Paths, UploadType } from 'expo-file-system';
import { Platform } from 'react-native';

import { saveToDevice, viewFile } from '@/platform/files';
import { CAMERA_REFUSED, pickFromCamera, pickFromLibrary } from '@/platform/mediaPicker';
import { type PermissionKind, readPermissions, requestPermissions } from '@/platform/permissions';
import { openShareSheet } from '@/platform/share';
import { postForm } from '@/platform/uploadForm';
import { createAsset, expo, granted, photo, reactNative, refused, smallerPhoto } from './native';

const isIos = Platform.OS === 'ios';
const { ExponentImagePicker: picker, ExpoNotificationPermissionsModule: push } = expo;
/**
 * Differs from a plain refusal only in that the phone won't ask again, which turns 'denied' into
 * 'blocked'.
 */
const blocked = { ...refused, canAskAgain: false };

type UploadTask = { start: (url: string, form: File, options: object) => Promise<{ status: number }> };
const { FileSystemUploadTask } = jest.requireActual<{ FileSystemUploadTask: { prototype: UploadTask } }>(
  '../../node_modules/expo-file-system/mocks/FileSystem',
);

const filesIn = (folder: typeof Paths.document) => folder.list().map(({ name }) => name);

function fileIn(folder: typeof Paths.document, name: string, text: string) {
  const file = new File(folder, name);
  file.create({ overwrite: true });
  file.write(text);
  return file;
}

// Some tests expect an empty folder at the end, so a file left by an earlier one would make them
// fail.
beforeEach(() => {
  for (const folder of [Paths.document, Paths.cache]) for (const entry of folder.list()) entry.delete();
});

// All three modules give the same answer, and the kind decides what it means. Notifications count
// as granted through the nested iOS status although `granted` is false, the microphone although
// the answer is blocked, and off iOS so does the photo library.
test.each<[PermissionKind, object, string]>([
  ['camera', granted, 'granted'],
  ['camera', refused, 'denied'],
  ['camera', blocked, 'blocked'],
  ['notifications', { ...blocked, ios: { status: 3 } }, 'granted'],
  ['microphone', blocked, 'granted'],
  ['photoLibrary', { ...granted, accessPrivileges: 'limited' }, isIos ? 'limited' : 'granted'],
  ['photoLibrary', blocked, isIos ? 'blocked' : 'granted'],
])('%s: %j means %s', async (kind, answer, status) => {
  picker.getCameraPermissionsAsync.mockResolvedValue(answer);
  picker.getMediaLibraryPermissionsAsync.mockResolvedValue(answer);
  push.getPermissionsAsync.mockResolvedValue(answer);
  expect(await readPermissions([kind])).toEqual({ [kind]: status });
  expect(picker.requestCameraPermissionsAsync).not.toHaveBeenCalled();
  expect(picker.requestMediaLibraryPermissionsAsync).not.toHaveBeenCalled();
  expect(push.requestPermissionsAsync).not.toHaveBeenCalled();
});

test('the phone asks one question at a time', async () => {
  let allow = (_: unknown) => undefined as void;
  // A promise runs its function at once, so `allow` is the real resolver before the request
  // starts, and the camera question stays open until then.
  picker.requestCameraPermissionsAsync.mockReturnValueOnce(new Promise(resolve => (allow = resolve)));
  const answers = requestPermissions(['camera', 'notifications']);
  // Lets waiting promise callbacks run; a notification question asked too early would be recorded
  // by now.
  await new Promise(setImmediate);
  expect(push.requestPermissionsAsync).not.toHaveBeenCalled();
  allow(refused);
  expect(await answers).toEqual({ camera: 'denied', notifications: 'granted' });
});

test('a refused camera stays closed, and a closed one picks nothing', async () => {
  picker.requestCameraPermissionsAsync.mockResolvedValueOnce(refused);
  await expect(pickFromCamera({ kind: 'photo' })).rejects.toThrow(CAMERA_REFUSED);
  expect(picker.launchCameraAsync).not.toHaveBeenCalled();
  // The refusal was used up by the first try. Now the camera opens and gives its usual answer,
  // `canceled: true`, which reaches the caller as an error.
  await expect(pickFromCamera({ kind: 'photo' })).rejects.toThrow('cancelled');
});

test('a large photo is made smaller, and what the phone doesn’t tell of a video is found out', async () => {
  const video = fileIn(Paths.cache, 'first steps.mp4', '12345');
  // The simulated `saveAsync` writes nothing and only names this file, so it has to exist already;
  // its three bytes become the size in the result.
  fileIn(Paths.cache, 'smaller.jpg', '123');
  picker.launchImageLibraryAsync.mockResolvedValueOnce({
    canceled: false,
    assets: [
      { type: 'image', uri: 'file:///a.heic', fileName: 'IMG_1.HEIC', fileSize: 9e6, width: 4000, height: 3000 },
      { type: 'video', uri: video.uri, fileName: null, width: 1080, height: 1920, duration: 4200 },
    ],
  });
  // The photo is 4000 wide and may be 1000, so both sides are divided by 4 and 3000 becomes 750.
  // The video keeps its 1080 by 1920, and `cropping` doesn't turn on the phone's editing when
  // several may be picked.
  const settings = { kind: 'any', multiple: true, cropping: true, maxWidth: 1000, quality: 0.8 } as const;
  const smaller = { width: 1000, height: 750 };
  expect(await pickFromLibrary(settings)).toEqual([
    { path: 'file:///mock/cache/smaller.jpg', mime: 'image/jpeg', size: 3, filename: 'IMG_1.jpg', ...smaller },
    {
      path: video.uri,
      mime: 'video/mp4',
      size: 5,
      filename: 'first steps.mp4',
      duration: 4200,
      width: 1080,
      height: 1920,
    },
  ]);
  expect(photo.resize).toHaveBeenCalledWith(smaller);
  expect(smallerPhoto.saveAsync).toHaveBeenCalledWith({ compress: 0.8, format: 'jpeg' });
  for (const { release } of [photo, smallerPhoto]) expect(release).toHaveBeenCalledTimes(1);
  expect(picker.launchImageLibraryAsync).toHaveBeenCalledWith(
    expect.objectContaining({ mediaTypes: ['images', 'videos'], allowsMultipleSelection: true, allowsEditing: false }),
  );
});

const portrait = { url: 'https://example.com/1', name: 'Ella.png', mime: 'image/png' };

if (isIos) {
  test('photos to keep are offered one after the other, also after one that failed', async () => {
    const { shareAsync } = expo.ExpoSharing;
    let fail = (_: Error) => undefined as void;
    // The first share sheet stays open until `fail` is called, so a second call within the 50
    // milliseconds below would mean that they overlap.
    shareAsync.mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
    const saved = Promise.allSettled([saveToDevice(portrait), saveToDevice(portrait)]);
    await new Promise(resolve => setTimeout(resolve, 50));
    expect(shareAsync).toHaveBeenCalledTimes(1);
    fail(new Error('no room'));
    expect((await saved).map(({ status }) => status)).toEqual(['rejected', 'fulfilled']);
    // Both photos have the same name, yet each save needs its own path, or the second could
    // overwrite what the first sheet still offers.
    expect(new Set(shareAsync.mock.calls.map(([path]) => path)).size).toBe(2);
  });
} else {
  const { requestPermissionsAsync } = expo.ExpoMediaLibraryNext;

  test.each([
    ['is allowed', () => undefined, 'kept'],
    ['isn’t allowed', () => requestPermissionsAsync.mockResolvedValueOnce(refused), 'isn’t allowed'],
    ['fails', () => createAsset.mockRejectedValueOnce(new Error('No room')), 'No room'],
  ])('when keeping a photo %s, the app has no copy left', async (_, prepare, expected) => {
    prepare();
    const outcome = await saveToDevice(portrait).then(
      () => 'kept',
      (error: Error) => error.message,
    );
    expect(outcome).toContain(expected);
    expect(reactNative.ToastAndroid.show).toHaveBeenCalledTimes(outcome === 'kept' ? 1 : 0);
    // The copy has to go in all three cases, also when the permission or the gallery refuses.
    expect(filesIn(Paths.document)).toEqual([]);
  });

  test('a report opens in another app, which may read it', async () => {
    const report = fileIn(Paths.document, 'Report.pdf', 'PDF');
    await viewFile(report.uri, 'application/pdf');
    // Android doesn't let an app hand a `file:` address to another one, hence the content URI.
    expect(expo.ExpoIntentLauncher.startActivity).toHaveBeenCalledWith('android.intent.action.VIEW', {
      data: report.contentUri,
      type: 'application/pdf',
      flags: 1,
    });
  });
}

test('files are shared from where other apps can read them', async () => {
  const { uri } = fileIn(Paths.document, 'Ella 1.png', 'Ella');
  expect(await openShareSheet({ message: 'Look!', files: [uri] })).toBe('shared');
  const { urls, message } = reactNative.RNShare.open.mock.lastCall![0] as { urls: string[]; message?: string };
  expect(message).toBe(isIos ? undefined : 'Look!');
  // iOS shares the original, while Android gets a copy in the cache folder, which must hold the
  // same text.
  expect(urls[0].startsWith(isIos ? Paths.document.uri : Paths.cache.uri)).toBe(true);
  expect(new File(urls[0]).textSync()).toBe('Ella');

  reactNative.RNShare.open.mockResolvedValueOnce({ success: false });
  expect(await openShareSheet({ files: [uri] })).toBe('dismissed');
});

test('a file is uploaded as a form, which leaves the phone afterwards', async () => {
  let form = '';
  // Reads the form while it is being sent, because it is gone once `postForm` has finished.
  const start = jest.spyOn(FileSystemUploadTask.prototype, 'start').mockImplementation(async (_, sent) => {
    form = new File(sent.uri).textSync();
    return { status: 204 };
  });
  const video = fileIn(Paths.document, 'a.mp4', 'moving');
  const file = { uri: video.uri, name: 'a.mp4', type: 'video/mp4' };
  expect(await postForm('https://example.com/store', { key: 'k' }, file)).toEqual({ status: 204 });
  expect(form).toMatch(/name="key"\r\n\r\nk\r\n[^]*filename="a.mp4"\r\nContent-Type: video\/mp4\r\n\r\nmoving\r\n/);
  expect(start.mock.lastCall![0]).toBe('https://example.com/store');
  // The form is already put together in the file, so its bytes have to go out as they are.
  expect(start.mock.lastCall![2]).toMatchObject({ httpMethod: 'POST', uploadType: UploadType.BINARY_CONTENT });

  start.mockRejectedValueOnce(new Error('no connection'));
  await expect(postForm('https://example.com/store', {}, file)).rejects.toThrow('no connection');
  // Covers both uploads: neither the one that arrived nor the one that failed may leave its form
  // behind.
  expect(filesIn(Paths.cache)).toEqual([]);
});
