import type { UploadTarget } from '@/common/types';
import { sendFiles } from '@/components/upload/sendFiles';
import { showAlert } from '@/platform/alert';
import type { PickedFile } from '@/platform/mediaPicker';
import { analyticsClient } from '@/services/analyticsClient';

/** Resolves with whether the service has the photo. A failure has been shown by then. */
export async function uploadChildImage(
  targets: readonly UploadTarget[] | null | undefined,
  photo: PickedFile,
): Promise<boolean> {
  const { unsent, error } = await sendFiles(targets, [photo], { isShown: true });
  if (error !== undefined) showAlert('Error', error);
  if (unsent.length > 0) return false;
  analyticsClient.track('Child image upload', { type: 'Click' });
  return true;
}
