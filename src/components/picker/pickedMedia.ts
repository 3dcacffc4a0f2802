/*
 * Brings picked files and saved memories into the one PickedMedia shape, so that a list can hold
 * both; isMemo tells them apart.
 */
import { Enums } from '@/common/Enums';
import type { PickedMedia } from '@/common/types';
import { fileKindOf } from '@/components/upload/MediaUploadData';
import type { Memory } from '@/journal/operations/MemoriesAPIs';
import type { PickedFile } from '@/platform/mediaPicker';

export const mediaOfFile = ({ path, mime, filename }: PickedFile): PickedMedia => ({
  url: path,
  path,
  file_kind: fileKindOf(mime),
  mime,
  filename,
  isLocalmedia: true,
  isMemo: false,
});

/**
 * A memory counts as an mp4 video whatever its url ends in.
 */
export const mediaOfMemory = ({ id, url }: Memory): PickedMedia => ({
  id,
  url,
  path: url,
  file_kind: Enums.BehaviourFileKind.VIDEO,
  mime: 'video/mp4',
  isLocalmedia: true,
  isMemo: true,
});
