/*
 * Checks what is sent when an entry is saved, and how a day from the service is turned into the
 * form used here. The saving cases build on one entry without media and on three sorts of media:
 * new files, a saved memory and a stored photo.
 */
import { expect, test } from 'vitest';

import type { PickedMedia } from '@/common/types';
import { constructInputData, type Entry } from '@/journal/saving/entry';
import { plainDay } from '@/journal/saving/readEntry';

const file = (name: string, mime: string): PickedMedia => ({ url: name, path: name, mime, isLocalmedia: true });
const memory: PickedMedia = { ...file('waving', 'video/mp4'), id: 'UploadType-7', isMemo: true };
/**
 * Has no `isLocalmedia` mark, which is what makes it count as stored.
 */
const stored: PickedMedia = { id: 'UploadType-3', url: 'beach', path: '', mime: '', file_kind: 1 };

const text = { description: ' ', date: '2024-03-05', isSensitive: true, isReviewWithPhysician: false };
const entry: Entry = { ...text, childId: 'ChildType-1', behaviours: [], media: [] };

test('a new entry without media names none', () => {
  expect(constructInputData(entry)).toEqual({
    ...text,
    childId: 'ChildType-1',
    hasFile: false,
    behaviours: [],
    fileBehaviours: [],
    fileUploadData: [],
  });
});

test('only new files are described, in the order of their uploads; memories go by id', () => {
  // The four items part three ways: the stored photo is left out, the files are described as a,
  // then b, and the memory adds just its id to `uploadId`.
  const media = [stored, file('a', 'image/jpeg'), memory, file('b', 'video/quicktime')];
  const changed = { ...entry, journalId: 'JournalType-9', behaviours: [{ id: 'x', has_file: true }], media };
  expect(constructInputData(changed)).toMatchObject({
    id: 'JournalType-9',
    hasFile: true,
    behaviours: ['x'],
    fileBehaviours: [{ id: 'x' }],
    fileUploadData: [
      { kind: 1, fileExt: 'jpeg', url: 'a' },
      { kind: 2, fileExt: 'mov', url: 'b' },
    ],
    uploadId: ['UploadType-7'],
  });
});

test('a day of the service is the same day here', () => {
  expect(plainDay('05 Mar 2023')).toBe('2023-03-05');
});
