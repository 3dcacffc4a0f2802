// @vitest-environment jsdom
import { act, createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';

import { forgetShared } from '@/common/createShared';
import { pickVideos, savePickedVideos, useActivityVideos } from '@/library/activities/videos/activityVideos';
import { postForm } from '@/platform/uploadForm';
import { sendMutation } from '@/services/GraphqlClient';

vi.mock('@/platform/alert', () => ({ showAlert: vi.fn() }));
vi.mock('@/platform/uploadForm', () => ({ postForm: vi.fn() }));
vi.mock('@/services/GraphqlClient', () => ({ sendMutation: vi.fn() }));
// A fixed value keeps whatever draws on `Math.random` the same from run to run.
vi.spyOn(Math, 'random').mockReturnValue(0);
// React warns about `act` unless this global flag is set.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

// Shared values and `localStorage` both outlast a test, so videos of one test would otherwise turn
// up in the next.
beforeEach(() => {
  forgetShared();
  localStorage.clear();
});

const place = { childId: 'ella', activity: { id: 'hats' } };
const film = (name: string) => ({ url: name, path: name, mime: 'video/mp4', filename: name, isLocalmedia: true });
const memory = { ...film('memory'), isMemo: true, id: 'old' };
const target = (id: string) => ({ id, upload_url: { url: 'store', fields: {} } });

/**
 * Mounts the hook in a throwaway component and turns each video into one line, such as 'first
 * stored UploadType-7'. A picked film has no id, and `trim` removes the space that this leaves.
 */
const shown = async () => {
  let videos: ReturnType<typeof useActivityVideos>['videos'] = [];
  const Strip = () => {
    ({ videos } = useActivityVideos(place, []));
    return null;
  };
  const root = createRoot(document.body);
  await act(async () => root.render(createElement(Strip)));
  act(() => root.unmount());
  return videos.map(({ video: { filename, id = '' }, state }) => `${filename} ${state} ${id}`.trim());
};

/** `confirmation`: what the service says of the files that have arrived. */
async function save(confirmation: object, fails: (name: string) => boolean = () => false) {
  // The outcome of an upload hangs on the file name alone: 204 for arrived, 500 for failed.
  vi.mocked(postForm).mockImplementation(async (_url, _fields, { name }) => ({ status: fails(name) ? 500 : 204 }));
  const sent: unknown[] = [];
  vi.mocked(sendMutation).mockImplementation((async (
    _text: object,
    input: { files?: string[]; uploadId?: object[] },
  ) => {
    // One mock serves both mutations: the one with `files` confirms uploads, the other asks for
    // targets. `sent` therefore records the order of the calls.
    sent.push(input.files ?? 'saving');
    if (input.files) return confirmation;
    // Memories get a target only when some were announced; without `uploadId` the list stays
    // undefined.
    const memoryUploadData = input.uploadId?.map(() => target('9'));
    return { data: { addActivitiesMultimedia: { fileUploadData: [target('7'), target('8')], memoryUploadData } } };
  }) as never);
  await savePickedVideos(place);
  // `savePickedVideos` ends with the saving while the uploads go on, so the result counts only
  // once nothing is 'sending'.
  await vi.waitFor(async () => expect((await shown()).join()).not.toContain('sending'));
  return sent;
}

const accepted = { data: { multipleFileUploadSuccess: { success: true } } };

test('each video gets the id of its own upload, by which it can be deleted; what fails can be sent again', async () => {
  // The memory is picked first, yet targets are matched films first: 'first' gets 7, 'second' gets
  // 8 and the memory gets 9.
  pickVideos(place, [memory, film('first'), film('second')]);
  await save(accepted, name => name === 'second');
  expect(await shown()).toEqual(['memory stored UploadType-9', 'first stored UploadType-7', 'second picked']);
});

test('where only the last word was lost, no film goes out twice', async () => {
  pickVideos(place, [film('first'), film('second')]);
  expect(await save({ failure: { message: 'No connection' } })).toEqual(['saving', ['7', '8']]);
  expect(await shown()).toEqual(['first picked', 'second picked']);
  // Both films kept their upload ids from the first attempt, so no targets are asked for and only
  // the confirmation is repeated.
  expect(await save(accepted)).toEqual([['7', '8']]);
  expect(await shown()).toEqual(['first stored UploadType-7', 'second stored UploadType-8']);
});

test('a film that lies on the phone in the former way is still there', async () => {
  // The flat ids and the `video` key are what `asFound` recognises; it rebuilds the item as a
  // place and a file that is not being sent.
  const item = { childId: 'ella', activityId: 'hats', video: film('first'), state: 'picked' };
  localStorage.setItem('unsentFiles activities', JSON.stringify([{ address: 'first', item }]));
  await shown();
  expect(await shown()).toEqual(['first picked']);
});
