/*
 * Runs the batch upload with the form post, the app state and the alert mocked, so each test
 * decides how a post ends and reads what was reported. Targets 7 to 9 and files a to d pair up by
 * position, which leaves d without a target when all of them are passed. Before each test, posts
 * succeed and the app is in front; a test overrides only what it is about.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { postMultipleFilesToS3 } from '@/components/upload/S3Upload';
import { showAlert } from '@/platform/alert';
import { currentAppState, listenToAppState } from '@/platform/appState';
import { postForm } from '@/platform/uploadForm';

vi.mock('@/platform/alert', () => ({ showAlert: vi.fn() }));
vi.mock('@/platform/appState', () => ({ currentAppState: vi.fn(), listenToAppState: vi.fn() }));
vi.mock('@/platform/uploadForm', () => ({ postForm: vi.fn() }));

const post = vi.mocked(postForm);
const reasons = () => vi.mocked(showAlert).mock.calls.map(([title, reason]) => [title, reason]);

const target = (id: string) => ({ id, upload_url: { url: `store/${id}`, fields: { key: `key-${id}` } } });
const file = (name: string) => ({ path: `file://${name}`, mime: 'video/mp4', filename: name });
const targets = ['7', '8', '9'].map(target);
const files = ['a', 'b', 'c', 'd'].map(file);

beforeEach(() => {
  vi.clearAllMocks();
  // A random value of 0 gives a pause of 0 ms, so tests on the real clock don't wait up to a
  // second for each answer.
  vi.spyOn(Math, 'random').mockReturnValue(0);
  // Clearing forgets only the calls. The reset also drops what an earlier test made the post do.
  post.mockReset().mockResolvedValue({ status: 204 });
  vi.mocked(currentAppState).mockReturnValue('active');
  // The pause calls the returned function when it ends, so it has to be one.
  vi.mocked(listenToAppState).mockReturnValue(() => undefined);
});

test('each file goes to its own target; only those that were stored carry their id', async () => {
  post.mockImplementation(async (url, _fields, { uri }) => {
    // A mismatch throws inside the post, where postToS3 catches it; it would show up as an empty
    // result further down.
    expect([url, uri]).toEqual(
      { a: ['store/7', 'file://a'], b: ['store/8', 'file://b'], c: ['store/9', 'file://c'] }[uri.at(-1) as 'a'],
    );
    if (uri.endsWith('b')) throw new Error('The connection was lost.');
    return { status: 204 };
  });
  expect(await postMultipleFilesToS3(targets, files.slice(0, 3))).toEqual([
    { uploadId: '7', status: true },
    {},
    { uploadId: '9', status: true },
  ]);
  expect(reasons()).toEqual([['Upload failed for some file.', 'The connection was lost.']]);
});

test('a file that was answered but not stored, and one without a target, are told of too', async () => {
  // Posts start in the order of the targets, so this one answer goes to target 7. Only 204 counts
  // as stored: its result has a key but no id.
  post.mockResolvedValueOnce({ status: 200 });
  expect(await postMultipleFilesToS3(targets, files)).toEqual([
    { key: 'key-7' },
    { uploadId: '8', status: true },
    { uploadId: '9', status: true },
  ]);
  expect(post).toHaveBeenCalledTimes(3);
  expect(reasons().map(([title]) => title)).toEqual(Array(2).fill('Upload failed for some file.'));
});

test.each([
  ['all at once, without progress', false, ['start 7', 'start 8', 'end 7', 'end 8']],
  [
    'one after another, with progress, also after a failure',
    true,
    ['start 7', 'file 1', '50 %', 'end 7', 'start 8', 'file 2', '50 %', 'end 8'],
  ],
])('%s', async (_name, oneAfterAnother, expected) => {
  const log: string[] = [];
  post.mockImplementation(async (url, _fields, _file, onProgress) => {
    log.push(`start ${url.at(-1)}`);
    onProgress?.(499, 1000);
    // The wait lets a second post start before the first ends, which is what tells the two modes
    // apart in the log.
    await new Promise(resolve => setTimeout(resolve, 5));
    log.push(`end ${url.at(-1)}`);
    if (url.endsWith('7')) throw new Error('refused');
    return { status: 204 };
  });
  const results = await postMultipleFilesToS3(
    targets.slice(0, 2),
    files.slice(0, 2),
    number => log.push(`file ${number}`),
    percent => log.push(`${percent} %`),
    oneAfterAnother,
  );
  expect(log).toEqual(expected);
  expect(results).toEqual([{}, { uploadId: '8', status: true }]);
});

test.each(['has left', 'leaves during the pause'])(
  'a parent who %s: the files count, though the clocks stand still',
  async when => {
    vi.useFakeTimers();
    // Makes the pause 900 ms on a clock that nobody moves, so only the app state can end it.
    vi.mocked(Math.random).mockReturnValue(0.9);
    if (when === 'has left') vi.mocked(currentAppState).mockReturnValue('background');
    const results = postMultipleFilesToS3(targets.slice(0, 1), files.slice(0, 1));
    // The listener is registered before the call above returns. With the app already behind there
    // is none, and this does nothing.
    vi.mocked(listenToAppState).mock.calls.forEach(([tell]) => tell('background'));
    expect(await results).toEqual([{ uploadId: '7', status: true }]);
    vi.useRealTimers();
  },
);
