import { Enums } from '@/common/Enums';
import type { PickedMedia } from '@/common/types';
import { isVideoType, subtypeOf } from '@/components/upload/mimeType';
import { uploadAddress } from '@/components/upload/uploadAddress';

/** What the service is told of a file before it gives a place to put it. */
export type UploadDescription = { kind: number; fileExt: string; url: string };

const { IMAGE, VIDEO } = Enums.BehaviourFileKind;

export const fileKindOf = (mime?: string | null): number => (isVideoType(mime) ? VIDEO : IMAGE);

export function constructFileMedia(items: readonly PickedMedia[]): UploadDescription[] {
  return items.map(({ mime, url }) => ({ kind: fileKindOf(mime), fileExt: subtypeOf(mime), url }));
}

/** Where only videos are taken. */
export function constructUploadMedia(items: readonly PickedMedia[]): UploadDescription[] {
  return items.map(item => ({ kind: VIDEO, fileExt: subtypeOf(item.mime), url: uploadAddress(item) }));
}

/** For a milestone that takes one file: the request for its upload target, and the file's record to save. */
export function constructMediaData({ mime }: Pick<PickedMedia, 'mime'>, childId: string, behaviourId: string) {
  const ofVideo = isVideoType(mime) ? { fileExt: subtypeOf(mime) } : {};
  return {
    fileUpload: { childId, behaviourId, isUpload: true, ...ofVideo },
    fileSave: { id: behaviourId, has_file: true, file_kind: fileKindOf(mime), ...ofVideo },
  };
}
