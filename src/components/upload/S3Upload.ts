import type { PresignedForm, UploadTarget } from '@/common/types';
import { subtypeOf } from '@/components/upload/mimeType';
import { uploadAddress, type UploadFile } from '@/components/upload/uploadAddress';
import { showAlert } from '@/platform/alert';
import { currentAppState, listenToAppState } from '@/platform/appState';
import { postForm } from '@/platform/uploadForm';
import { forOneParent } from '@/services/authorizationHeader';

/** Only a file that is safely in the object store has an `uploadId` and a `status`. */
export type UploadResult = { uploadId?: string; status?: true; key?: string; hmac?: string };

type Progress = (value: number) => void;

const STORED = 204;

export function reportFailedFile(reason = 'The file couldn’t be uploaded.'): void {
  showAlert('Upload failed for some file.', reason);
}

/** Never rejects: whoever waits for it gets a result without an `uploadId` for a file that did not arrive. */
export async function postToS3(
  { url, fields, hmac }: PresignedForm,
  file: UploadFile,
  uploadId = '',
  setFileNumber?: Progress,
  setPercent?: Progress,
  reportsProgress = false,
  index = 0,
): Promise<UploadResult> {
  const part = {
    uri: uploadAddress(file),
    name: file.filename || `file.${subtypeOf(file.mime)}`,
    type: file.mime,
  };
  const onProgress = (sent: number, total: number) => {
    setFileNumber?.(index + 1);
    if (total > 0) setPercent?.(Math.round((sent * 100) / total));
  };
  try {
    const { status } = await forOneParent(() => postForm(url, fields, part, reportsProgress ? onProgress : undefined));
    if (status !== STORED) reportFailedFile(`The file couldn’t be uploaded (${status}).`);
    else if (uploadId) return { uploadId, status: true };
    return { key: fields.key, ...(hmac && { hmac }) };
  } catch (error) {
    reportFailedFile(error instanceof Error ? error.message : String(error));
    return {};
  }
}

/** Android stops the clocks of an app that is behind another: there, a pause would last until the parent is back. */
function pauseInFront(ms: number): Promise<void> {
  return new Promise(resolve => {
    if (currentAppState() !== 'active') return resolve();
    const end = () => {
      clearTimeout(timer);
      stop();
      resolve();
    };
    const timer = setTimeout(end, ms);
    const stop = listenToAppState(end);
  });
}

/** Settles like the given value, after up to a second, so that the answers of a batch come in one by one. */
export async function handleUploadAsync<T>(value: T | Promise<T>): Promise<T> {
  const pause = pauseInFront(Math.floor(Math.random() * 1000));
  try {
    return await value;
  } finally {
    await pause;
  }
}

/**
 * Posts file i to target i and gives one result a target, in their order. Only posts one after another tell of
 * their progress. An answer without targets leaves every file unsent.
 */
export async function postMultipleFilesToS3(
  given: readonly UploadTarget[] | null | undefined,
  files: readonly UploadFile[],
  setFileNumber?: Progress,
  setPercent?: Progress,
  oneAfterAnother = false,
  onEnd?: (index: number, result: UploadResult) => void,
): Promise<UploadResult[]> {
  const targets = given ?? [];
  files.slice(targets.length).forEach(() => reportFailedFile());

  const post = async ({ id, upload_url }: UploadTarget, index: number): Promise<UploadResult> => {
    const file = files[index];
    if (!file) return {};
    const result = await postToS3(upload_url, file, id, setFileNumber, setPercent, oneAfterAnother, index);
    onEnd?.(index, result);
    return result;
  };

  const results: Promise<UploadResult>[] = [];
  for (const [index, target] of targets.entries()) {
    const posting = post(target, index);
    if (oneAfterAnother) await posting;
    results.push(handleUploadAsync(posting));
  }
  return Promise.all(results);
}
