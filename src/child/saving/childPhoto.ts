/*
 * Tells a newly picked photo from a stored one and describes the new one for upload.
 */
import { Enums } from '@/common/Enums';
import type { UploadDescription } from '@/components/upload/MediaUploadData';
import { subtypeOf } from '@/components/upload/mimeType';
import { uploadAddress } from '@/components/upload/uploadAddress';
import type { PickedFile } from '@/platform/mediaPicker';

/** Without members: no photo. A stored photo has only its address, as `path`. */
export type ChildPhoto = PickedFile | { path?: string; mime?: undefined };

/**
 * Rests on `mime` alone, as a stored photo has a `path` too.
 */
export const isNewPhoto = (photo: ChildPhoto): photo is PickedFile => Boolean(photo.mime);

/**
 * An image/png photo gives one entry with fileExt png; a stored photo or none gives an empty list.
 */
export function constructChildPhotoMedia(photo: ChildPhoto): UploadDescription[] {
  if (!isNewPhoto(photo)) return [];
  return [{ kind: Enums.BehaviourFileKind.IMAGE, fileExt: subtypeOf(photo.mime), url: uploadAddress(photo) }];
}
