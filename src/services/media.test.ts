/*
 * Runs the sharing, saving and unit helpers for media against mocked platform modules, so nothing
 * is downloaded, shown or stored. Each test starts from downloads that succeed and a share sheet
 * that resolves, then replaces what it wants to behave differently. What counts are the calls that
 * reach the mocks: alerts, overlay switches, shared files and saved names.
 */
import { beforeEach, expect, it, vi } from 'vitest';

import { showAlert } from '@/platform/alert';
import { downloadFile, saveToDevice } from '@/platform/files';
import { openShareSheet } from '@/platform/share';
import { bytesToMegaBytes, create_MediaPath_And_Share, msToSec, onSaveMediaToDevice } from '@/services/media';

vi.mock('@/platform/alert', () => ({ showAlert: vi.fn() }));
vi.mock('@/platform/files', () => ({
  passingFolder: () => 'file:///passing',
  freeName: async (folder: string, name: string) => `${folder}/${name}`,
  downloadFile: vi.fn(),
  saveToDevice: vi.fn(),
}));
vi.mock('@/platform/share', () => ({ openShareSheet: vi.fn() }));
vi.mock('@/platform/permissions', () => ({}));
// As on Android: with iOS, files would go out without their text and the message below would be
// undefined.
vi.mock('@/platform/system', () => ({ isIos: false }));
vi.mock('@/platform/videoThumbnail', () => ({}));

const urlsData = [
  { url: 'https://store/a', type: 'mp4' },
  { url: 'https://store/b', type: 'png' },
];
const setShowProgressLoader = vi.fn();
const setConvertedArr = vi.fn();

beforeEach(() => {
  // Also drops implementations set by the test before, so the defaults have to be given again
  // here.
  vi.resetAllMocks();
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  vi.mocked(downloadFile).mockImplementation(async (_url, path) => path);
  vi.mocked(openShareSheet).mockResolvedValue('shared');
});

it('shares the files with the text, the overlay gone before the sheet opens', async () => {
  vi.mocked(openShareSheet).mockImplementation(async () => {
    expect(setShowProgressLoader.mock.calls).toEqual([[true], [false]]);
    return 'dismissed';
  });
  await create_MediaPath_And_Share({ urlsData, len: 2, shareMessageText: 'Look!', setShowProgressLoader });
  const [{ message, files = [] }] = vi.mocked(openShareSheet).mock.calls[0];
  expect(message).toBe('Look!');
  // File names come from `Math.random()`, so a name such as `0.4821.mp4` is reduced to `n.mp4`
  // before comparing.
  expect(files.map(file => file.replace(/\d\.\d+/, 'n'))).toEqual(['file:///passing/n.mp4', 'file:///passing/n.png']);
});

it.each([
  [true, 1],
  [false, 0],
])('after a failed download nothing is shared and the overlay is gone (sharing %s)', async (enableShare, alerts) => {
  // Only the first download fails; the second succeeds, yet one failure is enough to withhold all
  // files. A parent who asked to share gets one alert, while fetching ahead stays silent.
  vi.mocked(downloadFile).mockRejectedValueOnce(new Error('No connection'));
  await create_MediaPath_And_Share({ urlsData, enableShare, setShowProgressLoader, setConvertedArr });
  expect(setShowProgressLoader).toHaveBeenLastCalledWith(false);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
  expect(openShareSheet).not.toHaveBeenCalled();
  expect(setConvertedArr).not.toHaveBeenCalled();
});

it('saves every file, and says so when one of them fails', async () => {
  // The first file is refused and the second still gets its turn, because saving waits for all
  // results instead of stopping at the first failure.
  vi.mocked(saveToDevice).mockRejectedValueOnce(new Error('No connection')).mockResolvedValue();
  await onSaveMediaToDevice({ urlsData, fileName: 'First steps' });
  expect(vi.mocked(saveToDevice).mock.calls.map(([file]) => file.name)).toEqual(['First steps.mp4', 'First steps.png']);
  expect(showAlert).toHaveBeenCalledTimes(1);
  // An empty list counts as a failure too, which brings the alerts of this test from one to two.
  await onSaveMediaToDevice({ urlsData: [], fileName: 'Nothing' });
  expect(showAlert).toHaveBeenCalledTimes(2);
});

it('drops the fraction where the limits of the pickers are read', () => {
  // One byte short of 1025 megabytes still reads as 1024.
  expect([1024 * 1048576, 1025 * 1048576 - 1, 1025 * 1048576].map(bytesToMegaBytes)).toEqual([1024, 1024, 1025]);
  expect([120_999, 121_000].map(msToSec)).toEqual([120, 121]);
});
