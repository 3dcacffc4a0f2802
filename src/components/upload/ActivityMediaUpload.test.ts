// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';

import { getResetMedia, saveUploadMedia } from '@/components/upload/ActivityMediaUpload';
import { postSingleFile } from '@/components/upload/SingleFileUpload';
import { showAlert } from '@/platform/alert';
import { postForm } from '@/platform/uploadForm';
import { analyticsClient } from '@/services/analyticsClient';
import { sendMutation } from '@/services/GraphqlClient';

vi.mock('@/platform/alert', () => ({ showAlert: vi.fn() }));
vi.mock('@/platform/uploadForm', () => ({ postForm: vi.fn() }));
vi.mock('@/services/GraphqlClient', () => ({ sendMutation: vi.fn() }));

const target = (id: string) => ({ id, upload_url: { url: 'store', fields: { key: id } } });
const item = (name: string, more = {}) => ({ url: name, path: name, mime: 'video/mp4', filename: name, ...more });
const file = (name: string) => item(name, { isLocalmedia: true, isMemo: false });
/**
 * Has an id before it is sent, which must give way to that of its upload.
 */
const memory = (name: string) => item(name, { isLocalmedia: true, isMemo: true, id: `memory ${name}` });
const stored = item('stored', { id: 'UploadType-100' });

beforeEach(() => {
  // Forgets recorded calls only; an answer set by an earlier test would remain, so each test that
  // sends sets its own.
  vi.clearAllMocks();
  vi.spyOn(Math, 'random').mockReturnValue(0);
});

/**
 * The item as it should be once stored under the target with this id.
 */
const sent = (media: object, id: string) => ({ ...media, isLocalmedia: false, id: `UploadType-${id}` });

// Targets 7 and 9 are offered each time, and those for files come first. With one memory ahead of
// one file, the file still takes 7 and the memory 9. With two files and a memory, the files use up
// both and the memory stays as it was. An item already stored takes none.
test.each([
  [
    'files in the order of the list',
    [stored, file('a'), file('b')],
    [stored, sent(file('a'), '7'), sent(file('b'), '9')],
  ],
  ['a memory before a file', [memory('m'), file('a')], [sent(memory('m'), '9'), sent(file('a'), '7')]],
  ['too few targets', [file('a'), file('b'), file('c')], [sent(file('a'), '7'), sent(file('b'), '9'), file('c')]],
  [
    'a memory without one',
    [memory('m'), file('a'), file('b')],
    [memory('m'), sent(file('a'), '7'), sent(file('b'), '9')],
  ],
])('new items take the targets of their own kind: %s', (_name, media, expected) => {
  expect(getResetMedia(media, [target('7'), target('9')])).toEqual(expected);
});

const answer = (outcome: 'accepted' | 'refused') =>
  vi
    .mocked(sendMutation)
    .mockResolvedValue(
      outcome === 'accepted'
        ? { data: { multipleFileUploadSuccess: { success: true } } }
        : { failure: { message: 'Try again later', fromService: true } },
    );

// Posting `b` fails in both rows. Once the confirmation is refused too, `a` and `c` also count as
// unsent although their posts went through, and a second alert follows.
test.each([
  { outcome: 'accepted' as const, unsent: ['b'], alerts: ['Upload failed for some file.'] },
  { outcome: 'refused' as const, unsent: ['a', 'b', 'c'], alerts: ['Upload failed for some file.', 'Error'] },
])('a confirmation that is $outcome gives the unsent files back', async ({ outcome, unsent, alerts }) => {
  const track = vi.spyOn(analyticsClient, 'track');
  const media = ['a', 'b', 'c'].map(file);
  const targets = ['1', '2', '3'].map(target);
  const setInProg = vi.fn();
  // The name decides which post fails, so the result does not depend on the order of the calls.
  vi.mocked(postForm).mockImplementation(async (_url, _fields, { name }) => {
    if (name === 'b') throw new Error('refused');
    return { status: 204 };
  });
  answer(outcome);

  const lost = await saveUploadMedia(targets, media, setInProg);

  expect(lost.map(({ url }) => url)).toEqual(unsent);
  // One confirmation for all, naming only the targets whose posts succeeded: `b` had target 2,
  // which is missing here.
  expect(vi.mocked(sendMutation).mock.calls.map(([, input]) => input)).toEqual([{ files: ['1', '3'] }]);
  expect(vi.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual(alerts);
  expect(track.mock.calls).toEqual([['Activity media upload', { type: 'Click', success: outcome === 'accepted' }]]);
  // The progress flag is lowered once, after a refusal as well.
  expect(setInProg.mock.calls).toEqual([[false]]);
});

// The target comes as text, with single or double quotes. An apostrophe inside a single-quoted
// value makes it unreadable, and a status of 200 does not count as stored; each failure shows one
// alert.
test.each([
  ["{'url': 'store', 'fields': {'key': 'k'}}", 204, true],
  ['{"url": "store", "fields": {"key": "k"}}', 204, true],
  ["{'url': 'store', 'fields': {'key': 'k'}}", 200, false],
  ["{'url': 'store', 'fields': {'key': 'Emma's'}}", 204, false],
  [null, 204, false],
])('the single file of a milestone with the target %s, answered %i: stored %s', async (text, status, isStored) => {
  vi.mocked(postForm).mockResolvedValue({ status });
  expect(await postSingleFile(text, file('a'))).toBe(isStored);
  expect(showAlert).toHaveBeenCalledTimes(isStored ? 0 : 1);
});
