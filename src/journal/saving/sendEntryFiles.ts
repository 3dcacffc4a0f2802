import type { PickedMedia, UploadTarget } from '@/common/types';
import { confirmFiles, forgetSentFiles, postFiles } from '@/components/upload/sendFiles';
import { savingTexts } from '@/journal/journalTexts';
import { holdFiles } from '@/journal/saving/entryFiles';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { rememberSession } from '@/services/keptRecords';

export type Sent = {
  journalId: string;
  files: readonly PickedMedia[];
  /** The uploads that the service has yet to hear of. */
  arrived: string[];
  unsent: readonly PickedMedia[];
};

/** Resolves with why the service doesn't know of the files; those that didn't arrive wait in the entry. */
export async function confirmEntryFiles({ journalId, files, arrived, unsent }: Sent): Promise<string | undefined> {
  const isSameParent = await rememberSession();
  const error = (await confirmFiles(arrived))?.message;
  if (!(await isSameParent())) return undefined;
  analyticsClient.track('Journal media upload', { type: 'Click', success: error === undefined });
  holdFiles(journalId, error === undefined ? unsent : files);
  if (error === undefined) forgetSentFiles(files.filter(file => !unsent.includes(file)));
  if (error === undefined && unsent.length > 0) showAlert(savingTexts.filesWait.title, savingTexts.filesWait.message);
  return error;
}

/** Posts the new files of an entry. They are held until the service has them, wherever the parent goes meanwhile. */
export async function postEntryFiles(
  journalId: string,
  targets: readonly UploadTarget[],
  files: readonly PickedMedia[],
): Promise<Sent | undefined> {
  const isSameParent = await rememberSession();
  holdFiles(journalId, files, true);
  const posted = await postFiles(targets, files);
  // Signed out meanwhile: the next person on this phone has nothing to do with them.
  return (await isSameParent()) ? { journalId, files, ...posted } : undefined;
}
