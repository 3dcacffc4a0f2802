// @vitest-environment jsdom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';

import type { PickedMedia } from '@/common/types';
import { type AddMoreMedia, useAddMoreMedia } from '@/components/picker/useAddMoreMedia';
import { type PickedFile, pickFromLibrary } from '@/platform/mediaPicker';
import { showOptionSheet } from '@/platform/optionSheet';

// These mocks stand in for the native sheet, alert and pickers, so a test can read what was
// offered and decide itself when files arrive. Vitest hoists them above the imports.
vi.mock('@/platform/optionSheet', () => ({ showOptionSheet: vi.fn() }));
vi.mock('@/platform/alert', () => ({ showAlert: vi.fn() }));
vi.mock('@/store/useLoader', () => ({ useLoader: () => vi.fn() }));
vi.mock('@/platform/mediaPicker', () => ({ pickFromLibrary: vi.fn(), pickFromCamera: vi.fn() }));

// React warns about updates wrapped in `act` unless this flag marks the environment as one for
// tests.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

/**
 * The default duration of 1000 passes the limits, while the 200_000 used below is refused.
 */
const file = (path: string, duration = 1000): PickedFile => ({
  path,
  mime: 'video/mp4',
  size: 1,
  filename: path,
  duration,
});
const item = (url: string): PickedMedia => ({ url, path: url, mime: 'video/mp4', isLocalmedia: true });
const memory = { id: 'UploadType-1', url: 'memory' };
/**
 * Wrapping and flattening lets one helper read both shapes that `setMedia` can receive, a list or
 * a single item.
 */
const urls = (media: PickedMedia | PickedMedia[]) => [media].flat().map(({ url }) => url);

/**
 * Set anew on each render of `Host`, so the tests must read it after `act` to get the current
 * callbacks.
 */
let picker: ReturnType<typeof useAddMoreMedia>;

/** Draws the picker; the returned function draws it again. */
async function show(start: AddMoreMedia) {
  const root = createRoot(document.createElement('div'));
  const Host = (props: AddMoreMedia) => {
    picker = useAddMoreMedia(props);
    return null;
  };
  // The same root is used each time, so a second call changes the props of the mounted hook and
  // keeps its state.
  const render = (props: AddMoreMedia) => act(async () => root.render(<Host {...props} />));
  await render(start);
  return render;
}

/** Presses the picker and takes the library; the files come when the returned function is called. */
async function openLibrary() {
  // Assigned as soon as the promise is constructed, since its executor runs synchronously; the
  // returned function can therefore rely on it.
  let resolve: (files: PickedFile[]) => void;
  vi.mocked(pickFromLibrary).mockReturnValue(new Promise(settle => (resolve = settle)));
  // A press checks the permission before it shows the sheet, so the asynchronous `act` has to
  // finish before the last call is read.
  await act(async () => picker.press());
  const [{ options }, choose] = vi.mocked(showOptionSheet).mock.lastCall!;
  // The sheet answers with a position, so the text is looked up in the options rather than counted
  // by hand.
  choose(options.indexOf('Camera Roll'));
  return (files: PickedFile[]) => act(async () => resolve(files));
}

// Recorded calls would otherwise carry over and spoil the exact call lists and the check that
// nothing was called.
beforeEach(() => vi.clearAllMocks());

test('new files join the list as it is when they come', async () => {
  const setMedia = vi.fn();
  const render = await show({ media: [item('a'), item('b')], setMedia });
  const give = await openLibrary();
  // Item `a` goes away while the library is still open. The result must start from `b` alone,
  // which shows that the files join the list of the latest render and not that of the press.
  await render({ media: [item('b')], setMedia });
  await give([file('c'), file('too long', 200_000), file('d')]);
  expect(setMedia.mock.calls.map(([media]) => urls(media))).toEqual([['b', 'c', 'd']]);

  // `setMedia` is a mock and draws nothing again, so `media` is still just `b` and the memory
  // lands at index 1.
  await act(async () => picker.memoriesSheet.onChosen([memory]));
  expect(setMedia.mock.lastCall![0][1]).toEqual({
    id: 'UploadType-1',
    url: 'memory',
    path: 'memory',
    file_kind: 2,
    mime: 'video/mp4',
    isLocalmedia: true,
    isMemo: true,
  });
});

test('nothing is handed over when no file is accepted', async () => {
  const setMedia = vi.fn();
  await show({ media: [item('a')], setMedia });
  // The only file is refused, which leaves `handOver` with an empty list, and it returns before
  // `setMedia`.
  await (
    await openLibrary()
  )([file('too long', 200_000)]);
  expect(setMedia).not.toHaveBeenCalled();
});

test('a picker of one file hands over the file itself, from the library and from the memories', async () => {
  const setMedia = vi.fn();
  await show({ isMultimedia: false, setMedia });
  await (
    await openLibrary()
  )([file('a')]);
  await act(async () => picker.memoriesSheet.onChosen([memory]));
  // Each inner array is the argument list of one call: the item comes bare, not wrapped in a list.
  expect(setMedia.mock.calls).toMatchObject([[{ url: 'a', isMemo: false }], [{ url: 'memory', isMemo: true }]]);
});

test.each([true, false])('removing the second of three items, kept by the picker: %s', async isLocal => {
  const setMedia = vi.fn();
  const removeMultipleMedia = vi.fn();
  await show({ media: ['a', 'b', 'c'].map(item), setMedia, removeMultipleMedia, isLocal });
  picker.remove(1);
  // A local picker hands over the remaining list, `a` and `c`; otherwise the owner only gets
  // position 1 and removes the item itself.
  expect(setMedia.mock.calls.map(([media]) => urls(media))).toEqual(isLocal ? [['a', 'c']] : []);
  expect(removeMultipleMedia.mock.calls).toEqual(isLocal ? [] : [[1]]);
});
