import type { PickedMedia, UploadTarget } from '@/common/types';
import type { Delivery } from '@/components/upload/createOutbox';
import { savingTexts } from '@/journal/journalTexts';
import { entryFiles, noteArrived, tellMediaChanged } from '@/journal/saving/entryFiles';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import type { Place } from '@/services/keptRecords';

/**
 * Sends the files of an entry, wherever the parent goes meanwhile. What doesn't arrive waits in the entry. Resolves with
 * why the service doesn't know of the others.
 */
export async function sendEntryFiles(
  place: Place,
  files: readonly PickedMedia[],
  targets: readonly UploadTarget[],
): Promise<Delivery['failure']> {
  entryFiles.add(place, files);
  const { arrived, unsent, failure } = await entryFiles.deliver({ files, askForTargets: async () => targets });
  // Signed out meanwhile, or the entry is deleted.
  if (arrived.size === 0 && unsent.length === 0 && !failure) return undefined;
  noteArrived(arrived);
  tellMediaChanged(place.id);
  analyticsClient.track('Journal media upload', { type: 'Click', success: !failure });
  if (!failure && unsent.length > 0) showAlert(savingTexts.filesWait.title, savingTexts.filesWait.message);
  return failure;
}
