/*
 * Pins down how picked media are described to the service, running one photo and one video through
 * three builders to show where their results differ.
 */
import { expect, test } from 'vitest';

import { constructFileMedia, constructMediaData, constructUploadMedia } from '@/components/upload/MediaUploadData';

const item = (mime: string) => ({ mime, url: 'address', path: 'path', filename: 'x' });

test('a photo and a video as the service is told of them', () => {
  const items = [item('image/png'), { ...item('video/mp4'), sourceURL: 'original' }];
  expect(constructFileMedia(items)).toEqual([
    { kind: 1, fileExt: 'png', url: 'address' },
    { kind: 2, fileExt: 'mp4', url: 'address' },
  ]);
  expect(constructUploadMedia(items)).toEqual([
    { kind: 2, fileExt: 'png', url: 'path' },
    { kind: 2, fileExt: 'mp4', url: 'original' },
  ]);
  // Only the video carries a `fileExt`, in both halves.
  expect(items.map(({ mime }) => constructMediaData({ mime }, 'child', 'milestone'))).toEqual([
    {
      fileUpload: { childId: 'child', behaviourId: 'milestone', isUpload: true },
      fileSave: { id: 'milestone', has_file: true, file_kind: 1 },
    },
    {
      fileUpload: { childId: 'child', behaviourId: 'milestone', isUpload: true, fileExt: 'mp4' },
      fileSave: { id: 'milestone', has_file: true, file_kind: 2, fileExt: 'mp4' },
    },
  ]);
});
