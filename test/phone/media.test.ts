import { beforeEach, expect, jest, test } from '@jest/globals';
import { Directory, File, Paths, UploadType } from 'expo-file-system';
import { Platform } from 'react-native';

import { downloadFile, saveToDevice, viewFile } from '@/platform/files';
import { forgetFiles, forgetPickedFile } from '@/platform/forgetFiles';
import { tidyFiles } from '@/platform/leftFiles';
import { CAMERA_REFUSED, pickFromCamera, pickFromLibrary } from '@/platform/mediaPicker';
import { type PermissionKind, readPermissions, requestPermissions } from '@/platform/permissions';
import { openShareSheet } from '@/platform/share';
import { postForm } from '@/platform/uploadForm';
import { claimUnsent } from '@/services/unsent';
import { createAsset, expo, granted, lastAlert, photo, reactNative, refused, smallerPhoto } from './native';

const isIos = Platform.OS === 'ios';
const { ExponentImagePicker: picker, ExpoNotificationPermissionsModule: push } = expo;
const blocked = { ...refused, canAskAgain: false };

type UploadTask = { start: (url: string, form: File, options: object) => Promise<{ status: number }> };
const { FileSystemUploadTask } = jest.requireActual<{ FileSystemUploadTask: { prototype: UploadTask } }>(
  '../../node_modules/expo-file-system/mocks/FileSystem',
);

const filesIn = (folder: Directory): string[] =>
  folder.list().flatMap(entry => (entry instanceof Directory ? filesIn(entry) : entry.name));

function fileIn(folder: Directory, name: string, text: string) {
  const file = new File(folder, name);
  file.create({ overwrite: true, intermediates: true });
  file.write(text);
  return file;
}

beforeEach(() => {
  for (const folder of [Paths.document, Paths.cache]) for (const entry of folder.list()) entry.delete();
});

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
  picker.requestCameraPermissionsAsync.mockReturnValueOnce(new Promise(resolve => (allow = resolve)));
  const answers = requestPermissions(['camera', 'notifications']);
  await new Promise(setImmediate);
  expect(push.requestPermissionsAsync).not.toHaveBeenCalled();
  allow(refused);
  expect(await answers).toEqual({ camera: 'denied', notifications: 'granted' });
});

test('a refused camera stays closed, and a closed one picks nothing', async () => {
  picker.requestCameraPermissionsAsync.mockResolvedValueOnce(refused);
  await expect(pickFromCamera({ kind: 'photo' })).rejects.toThrow(CAMERA_REFUSED);
  expect(picker.launchCameraAsync).not.toHaveBeenCalled();
  await expect(pickFromCamera({ kind: 'photo' })).rejects.toThrow('cancelled');
});

test('a large photo is made smaller, and what the phone doesn’t tell of a video is found out', async () => {
  const video = fileIn(Paths.cache, 'ImagePicker/first steps.mp4', '12345');
  fileIn(Paths.cache, 'ImagePicker/before its conversion.mov', '1234567');
  fileIn(Paths.cache, 'smaller.jpg', '123');
  picker.launchImageLibraryAsync.mockResolvedValueOnce({
    canceled: false,
    assets: [
      { type: 'image', uri: 'file:///a.heic', fileName: 'IMG_1.HEIC', fileSize: 9e6, width: 4000, height: 3000 },
      { type: 'video', uri: video.uri, fileName: null, width: 1080, height: 1920, duration: 4200 },
    ],
  });
  const settings = { kind: 'any', multiple: true, cropping: true, maxWidth: 1000, quality: 0.8 } as const;
  const smaller = { width: 1000, height: 750 };
  const files = await pickFromLibrary(settings);
  expect(files).toEqual([
    { path: expect.any(String), mime: 'image/jpeg', size: 3, filename: 'IMG_1.jpg', ...smaller },
    {
      path: expect.any(String),
      mime: 'video/mp4',
      size: 5,
      filename: 'first steps.mp4',
      duration: 4200,
      width: 1080,
      height: 1920,
    },
  ]);
  // Where the system doesn't empty it, under the name that an upload will tell, and nothing else.
  expect(files.map(({ path }) => new File(path).textSync())).toEqual(['123', '12345']);
  expect(filesIn(Paths.document)).toEqual(['IMG_1.jpg', 'first_steps.mp4']);
  expect(filesIn(Paths.cache)).toEqual([]);
  expect(photo.resize).toHaveBeenCalledWith(smaller);
  expect(smallerPhoto.saveAsync).toHaveBeenCalledWith({ compress: 0.8, format: 'jpeg' });
  for (const { release } of [photo, smallerPhoto]) expect(release).toHaveBeenCalledTimes(1);
  expect(picker.launchImageLibraryAsync).toHaveBeenCalledWith(
    expect.objectContaining({ mediaTypes: ['images', 'videos'], allowsMultipleSelection: true, allowsEditing: false }),
  );
});

test('a film that can’t be fetched from the cloud is told of, a closed library isn’t', async () => {
  await expect(pickFromLibrary({ kind: 'video' })).rejects.toThrow('cancelled');
  const { alertWithArgs } = reactNative.AlertManager;
  expect((isIos ? alertWithArgs : reactNative.DialogManagerAndroid.showAlert).mock.calls).toEqual([]);
  jest.spyOn(console, 'error').mockImplementationOnce(() => undefined);
  picker.launchImageLibraryAsync.mockRejectedValueOnce(new Error('Failed to read picked video'));
  expect(await pickFromLibrary({ kind: 'video' })).toEqual([]);
  expect(lastAlert().title).toBe('Nothing was added');
  lastAlert().press('OK');
});

const portrait = { url: 'https://example.com/1', name: 'Ella.png', mime: 'image/png' };

if (isIos) {
  test('photos to keep are offered one after the other, also after one that failed', async () => {
    const { shareAsync } = expo.ExpoSharing;
    let fail = (_: Error) => undefined as void;
    shareAsync.mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
    const saved = Promise.allSettled([saveToDevice(portrait), saveToDevice(portrait)]);
    await new Promise(resolve => setTimeout(resolve, 50));
    expect(shareAsync).toHaveBeenCalledTimes(1);
    fail(new Error('no room'));
    expect((await saved).map(({ status }) => status)).toEqual(['rejected', 'fulfilled']);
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
    expect(filesIn(Paths.document)).toEqual([]);
  });

  test('a report opens in another app, which may read it', async () => {
    const report = fileIn(Paths.document, 'Report.pdf', 'PDF');
    await viewFile(report.uri, 'application/pdf');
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
  expect(urls[0].startsWith(isIos ? Paths.document.uri : Paths.cache.uri)).toBe(true);
  expect(new File(urls[0]).textSync()).toBe('Ella');

  reactNative.RNShare.open.mockResolvedValueOnce({ success: false });
  expect(await openShareSheet({ files: [uri] })).toBe('dismissed');
});

test('a file is uploaded as a form', async () => {
  const start = jest.spyOn(FileSystemUploadTask.prototype, 'start').mockResolvedValue({ status: 204 });
  const video = fileIn(Paths.document, 'a.mp4', 'moving');
  const file = { uri: video.uri, name: 'a.mp4', type: 'video/mp4' };
  const send = (uri = file.uri) => postForm('https://example.com/store', { key: 'k' }, { ...file, uri });
  expect(await send()).toEqual({ status: 204 });
  const [url, sent, form] = start.mock.lastCall!;
  expect([url, sent.uri]).toEqual(['https://example.com/store', video.uri]);
  expect(form).toMatchObject({
    httpMethod: 'POST',
    uploadType: UploadType.MULTIPART,
    parameters: { key: 'k' },
    fieldName: 'file',
    mimeType: 'video/mp4',
    sessionType: 'foreground',
  });

  start.mockResolvedValueOnce({ status: 403 });
  await expect(send()).rejects.toThrow('403');
  start.mockRejectedValueOnce(new Error('no connection'));
  await expect(send('https://example.com/kept.mp4')).rejects.toThrow('no connection');
  expect(start.mock.lastCall![1].uri.startsWith(Paths.cache.uri)).toBe(true);
  expect(filesIn(Paths.cache)).toEqual([]);
});

function fillPhone() {
  for (const name of ['ImagePicker/a.jpg', 'ImageManipulator/b.jpg', 'uploads/c', '0.4711.mp4', 'library.db']) {
    fileIn(Paths.cache, name, 'x');
  }
  for (const name of ['picked/1/film.mp4', 'Ella report.PDF', 'storage.sqlite']) fileIn(Paths.document, name, 'x');
}

test('after a log-out nothing of the family is left, nor comes late', async () => {
  fillPhone();
  jest.spyOn(File, 'downloadFileAsync').mockImplementationOnce(async () => {
    await forgetFiles();
    return fileIn(Paths.document, 'Report.pdf', 'x');
  });
  const fetching = downloadFile('https://example.com/report', `${Paths.document.uri}Report.pdf`);
  await expect(fetching).rejects.toThrow('logged out');
  expect([...filesIn(Paths.document), ...filesIn(Paths.cache)]).toEqual(['storage.sqlite', 'library.db']);
});

test('what an ended session has left waits for the same parent, and is gone for the next', async () => {
  await claimUnsent('maya');
  fillPhone();
  await claimUnsent('maya');
  expect(filesIn(Paths.document)).toContain('film.mp4');
  await claimUnsent('jonas');
  expect(filesIn(Paths.document)).toEqual(['storage.sqlite']);
});

test('a sent film leaves the phone, and never anything that isn’t the app’s own copy', () => {
  const [sent, other] = ['picked/1/film.mp4', 'film.mp4'].map(name => fileIn(Paths.document, name, 'x'));
  for (const address of [sent.uri, other.uri, 'content://media/1', 'https://example.com/a.mp4', '']) {
    forgetPickedFile(address);
  }
  expect([sent.exists, other.exists]).toEqual([false, true]);
});

test('the start removes what the last run has left, and saves what the camera gave after its end', async () => {
  fillPhone();
  const name = '0b7c1c3e-1c3e-4c3e-8c3e-1c3e0b7c1c3e.jpeg';
  const assets = [name, 'IMG_1.jpg'].map(fileName => ({
    fileName,
    uri: fileIn(Paths.cache, `ImagePicker/new ${fileName}`, 'x').uri,
  }));
  picker.getPendingResultAsync.mockResolvedValueOnce({ canceled: false, assets });
  await tidyFiles();
  expect(createAsset.mock.calls.map(([uri]) => uri)).toEqual([assets[0].uri]);
  expect(lastAlert().title).toContain('in the gallery');
  expect([...filesIn(Paths.document), ...filesIn(Paths.cache)]).toEqual(['storage.sqlite', 'library.db']);

  // The app is drawn anew while it runs.
  fillPhone();
  await tidyFiles();
  expect(filesIn(Paths.document)).toContain('film.mp4');
});
