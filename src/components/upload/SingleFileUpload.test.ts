/*
 * Checks that a single file counts as stored only with a readable target and an answer of 204, and
 * that a failure is reported exactly once.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { postSingleFile } from '@/components/upload/SingleFileUpload';
import { showAlert } from '@/platform/alert';
import { postForm } from '@/platform/uploadForm';

vi.mock('@/platform/alert', () => ({ showAlert: vi.fn() }));
vi.mock('@/platform/uploadForm', () => ({ postForm: vi.fn() }));

beforeEach(() => void vi.clearAllMocks());

// Swapping the quotes makes the apostrophe in "Emma's" end its string early, so that text can't be
// parsed and nothing is posted.
test.each([
  ["{'url': 'store', 'fields': {'key': 'k'}}", 204, true],
  ['{"url": "store", "fields": {"key": "k"}}', 204, true],
  ["{'url': 'store', 'fields': {'key': 'k'}}", 200, false],
  ["{'url': 'store', 'fields': {'key': 'Emma's'}}", 204, false],
  [null, 204, false],
])('the single file of a milestone with the target %s, answered %i: stored %s', async (text, status, isStored) => {
  vi.mocked(postForm).mockResolvedValue({ status });
  expect(await postSingleFile(text, { path: 'a', mime: 'video/mp4', filename: 'a' })).toBe(isStored);
  expect(showAlert).toHaveBeenCalledTimes(isStored ? 0 : 1);
});
