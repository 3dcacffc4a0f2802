import { Enums } from '@/common/Enums';
import type { PickedMedia, UploadTarget } from '@/common/types';
import type { UploadDescription } from '@/components/upload/MediaUploadData';
import { subtypeOf } from '@/components/upload/mimeType';
import { sendFiles } from '@/components/upload/sendFiles';
import { storedId } from '@/components/upload/storedId';
import { uploadAddress } from '@/components/upload/uploadAddress';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';

type SetFlag = (value: boolean) => void;

/** Activities take videos only. */
export function constructUploadMedia(items: readonly PickedMedia[]): UploadDescription[] {
  return items.map(item => ({
    kind: Enums.BehaviourFileKind.VIDEO,
    fileExt: subtypeOf(item.mime),
    url: uploadAddress(item),
  }));
}

/**
 * New items as they are once they are stored. The targets hold one for each new file, then one for each new memory: a
 * later deletion must name the upload of its own video.
 */
export function getResetMedia(media: readonly PickedMedia[], targets: readonly UploadTarget[]): PickedMedia[] {
  const newFiles = media.filter(item => item.isLocalmedia && !item.isMemo).length;
  const forFiles = targets.slice(0, newFiles).values();
  const forMemories = targets.slice(newFiles).values();
  return media.map(item => {
    const target = item.isLocalmedia ? (item.isMemo ? forMemories : forFiles).next().value : undefined;
    return target ? { ...item, isLocalmedia: false, id: storedId(target.id) } : item;
  });
}

/** Resolves with the files that the service does not have after all. */
export async function saveUploadMedia(
  targets: readonly UploadTarget[],
  files: readonly PickedMedia[],
  setInProg: SetFlag = () => undefined,
  setShowProgressLoader: SetFlag = () => undefined,
): Promise<PickedMedia[]> {
  const { unsent, error } = await sendFiles(targets, files, { isShown: true });
  analyticsClient.track('Activity media upload', { type: 'Click', success: error === undefined });
  setInProg(false);
  setShowProgressLoader(false);
  if (error !== undefined) showAlert('Error', error);
  return unsent;
}
