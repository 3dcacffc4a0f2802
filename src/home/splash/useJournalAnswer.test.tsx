// @vitest-environment jsdom
import { act, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';

import type { PickedMedia, UploadTarget } from '@/common/types';
import { replaceString, useJournalAnswer } from '@/home/splash/useJournalAnswer';
import { logEntry, sendEntryFiles } from '@/journal/screens';
import { showAlert } from '@/platform/alert';

// Vitest moves these calls above the imports, so the hook gets the mocks, also through its dynamic
// `import()` of the journal.
vi.mock('@/journal/screens', () => ({ logEntry: vi.fn(), sendEntryFiles: vi.fn() }));
// Without a factory the module's functions are replaced by mocks that return undefined, so alerts
// can be counted.
vi.mock('@/platform/alert');
vi.mock('@/services/analyticsClient', () => ({ analyticsClient: { track: vi.fn() } }));
// The selector is ignored, so this works only while the hook reads nothing but the child from the
// store.
vi.mock('@/store/hooks', () => ({
  useStoreState: () => ({ id: 'ChildType-1', firstName: 'Ella' }),
  useStoreActions: () => vi.fn(),
}));

const photo = (url: string) => ({ url, path: url, mime: 'image/png' }) as PickedMedia;
const files = [photo('a'), photo('b')];
const targets = [{ id: '1' }, { id: '2' }] as UploadTarget[];
const [onFinish, close] = [vi.fn(), vi.fn()];
/**
 * The hook's latest result, kept outside React so that the tests can call it.
 */
let entry: ReturnType<typeof useJournalAnswer>;

/**
 * The effect has no dependency list and so runs after every render. `entry` then holds the
 * functions that know the newest answer and files; with an empty list, `send` would still see an
 * empty answer.
 */
function Page() {
  const own = useJournalAnswer({ question: 'What is new?', onFinish, close });
  useEffect(() => {
    entry = own;
  });
  return null;
}

// Each test starts on a new page with an answer and two files. They are set in an `act` of their
// own, so that the page has drawn again before a test calls `send`.
beforeEach(async () => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  vi.clearAllMocks();
  await act(async () => createRoot(document.createElement('div')).render(<Page />));
  await act(async () => {
    entry.setAnswer('She hops.');
    entry.picker.setMedia(files);
  });
});

/**
 * Both calls use the same `entry` with no render in between, so a disabled button couldn't stop
 * the second one; the hook itself has to.
 */
const pressTwice = () =>
  act(async () => {
    entry.send();
    entry.send();
  });

test('two presses make one entry, and nobody waits for its files', async () => {
  vi.mocked(logEntry).mockResolvedValue({ journalId: 'JournalType-1', targets });
  // This promise never settles, so `onFinish` and `close` would not be called if the hook waited
  // for the upload.
  vi.mocked(sendEntryFiles).mockReturnValue(new Promise(() => undefined));
  await pressTwice();
  expect(logEntry).toHaveBeenCalledOnce();
  expect(sendEntryFiles).toHaveBeenCalledExactlyOnceWith(
    { childId: 'ChildType-1', id: 'JournalType-1' },
    files,
    targets,
  );
  expect(onFinish).toHaveBeenCalledOnce();
  expect(close).toHaveBeenCalledOnce();
  expect(showAlert).toHaveBeenCalledExactlyOnceWith('Journal added successfully');
});

// The number is how often `onFinish` and `close` are called. Neither outcome has a `journalId`, so
// no files may be sent in either case.
test.each([
  ['refused answer stays on the page', { message: 'Too long.' }, 0],
  ['answer that is kept on the phone ends the question', { message: 'No connection.', isKept: true }, 1],
])('an %s', async (_, outcome, times) => {
  vi.mocked(logEntry).mockResolvedValue(outcome);
  await pressTwice();
  expect(showAlert).toHaveBeenCalledExactlyOnceWith('Error', outcome.message);
  expect(onFinish).toHaveBeenCalledTimes(times);
  expect(close).toHaveBeenCalledTimes(times);
  expect(sendEntryFiles).not.toHaveBeenCalled();
});

test.each([
  [1, 'she'],
  [2, 'he'],
  [3, 'he/she'],
])('a question for any child is asked about one of gender %i', (gender, pronoun) => {
  expect(replaceString('ChildName! Does ChildGender sing?', { firstName: 'Kim', gender })).toBe(
    `Kim! Does ${pronoun} sing?`,
  );
});
