/*
 * Runs the camera and library functions against mocked pickers, permissions and alerts, mainly to
 * see what follows a refused camera. The tests compare three things: the files given back, how
 * often the camera was opened, and the titles of the alerts.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { chooseFromLibrary, takeFromCamera } from '@/components/picker/openMediaSource';
import { showAlert } from '@/platform/alert';
import { CAMERA_REFUSED, pickFromCamera, pickFromLibrary } from '@/platform/mediaPicker';
import { readPermissions, requestPermissions } from '@/platform/permissions';

/**
 * vi.mock is moved above the imports, so the object its factory returns has to be hoisted too. The
 * tests change isIos on this same object.
 */
const phone = vi.hoisted(() => ({ isIos: true }));
vi.mock('@/platform/system', () => phone);
vi.mock('@/platform/alert', () => ({ showAlert: vi.fn() }));
vi.mock('@/platform/permissions', () => ({ readPermissions: vi.fn(), requestPermissions: vi.fn() }));
// The rest of the module stays real, so CAMERA_REFUSED is the very text that openMediaSource
// compares with.
vi.mock('@/platform/mediaPicker', async original => ({
  ...(await original<object>()),
  pickFromCamera: vi.fn(),
  pickFromLibrary: vi.fn(),
}));

const file = { path: 'x', mime: 'video/mp4', size: 1, filename: 'x' };
/**
 * With one argument the microphone gets the same answer as the camera.
 */
const permissions = (camera: 'granted' | 'blocked' | 'denied', microphone = camera) => ({ camera, microphone });
const opened = () => vi.mocked(pickFromCamera).mock.calls.map(([{ kind }]) => kind);
const alerts = () => vi.mocked(showAlert).mock.calls.map(([title]) => title);

beforeEach(() => {
  // Drops answers as well as recorded calls, so no test inherits a permission or a queued refusal
  // from the one before.
  vi.resetAllMocks();
  phone.isIos = true;
});

// A row without read or asked expects that question not to be put. Its mock would give undefined,
// taking the permissions from that would throw, and an alert with another title would appear.
test.each([
  { when: 'iOS allows both already', read: permissions('granted'), asked: undefined, opens: 2, tells: [] },
  {
    when: 'the parent allows both now',
    read: permissions('denied'),
    asked: permissions('granted'),
    opens: 2,
    tells: [],
  },
  {
    when: 'the microphone stays off',
    read: permissions('granted', 'denied'),
    asked: permissions('granted', 'blocked'),
    opens: 1,
    tells: ['Camera Permission'],
  },
  { when: 'the phone runs Android', isIos: false, opens: 1, tells: ['Camera Permission'] },
])('a refused camera when $when', async ({ isIos = true, read, asked, opens, tells }) => {
  phone.isIos = isIos;
  if (read) vi.mocked(readPermissions).mockResolvedValue(read as never);
  if (asked) vi.mocked(requestPermissions).mockResolvedValue(asked as never);
  // Only the first opening is refused; a second one delivers the file, so two openings go with a
  // result of one file.
  vi.mocked(pickFromCamera).mockRejectedValueOnce(new Error(CAMERA_REFUSED)).mockResolvedValue([file]);

  expect(await takeFromCamera('video', { settlesRefusal: true })).toEqual(opens === 2 ? [file] : []);
  expect(opened()).toEqual(Array(opens).fill('video'));
  expect(alerts()).toEqual(tells);
});

test('a camera that refuses in spite of its permission is not opened for ever', async () => {
  // The permission is granted at once, so the camera is opened again. That second call runs
  // without settlesRefusal, and its refusal ends in an empty list.
  vi.mocked(readPermissions).mockResolvedValue(permissions('granted') as never);
  vi.mocked(pickFromCamera).mockRejectedValue(new Error(CAMERA_REFUSED));
  expect(await takeFromCamera('video', { settlesRefusal: true })).toEqual([]);
  expect(opened()).toHaveLength(2);
});

test('a permission that cannot be read is told of', async () => {
  vi.mocked(pickFromCamera).mockRejectedValue(new Error(CAMERA_REFUSED));
  // The error's message becomes the title of the alert, and the explanation of camera access is
  // left out.
  vi.mocked(readPermissions).mockRejectedValue(new Error('No camera here'));
  expect(await takeFromCamera('any', { settlesRefusal: true })).toEqual([]);
  expect(alerts()).toEqual(['No camera here']);
});

// For the camera, an error with any text but CAMERA_REFUSED counts as closing it, even with
// settlesRefusal; for the library every error does.
test('closing the camera or the library changes nothing', async () => {
  vi.mocked(pickFromCamera).mockRejectedValue(new Error('User cancelled image selection'));
  vi.mocked(pickFromLibrary).mockRejectedValue(new Error('User cancelled image selection'));
  expect(await takeFromCamera('any', { settlesRefusal: true })).toEqual([]);
  expect(await chooseFromLibrary('any', { multiple: true })).toEqual([]);
  expect(alerts()).toEqual([]);
});
