import type { UploadTarget } from '@/common/types';
import { postMultipleFilesToS3, type UploadResult } from '@/components/upload/S3Upload';
import type { UploadFile } from '@/components/upload/uploadAddress';
import multipleFileUploadSuccessMutation, {
  type APIsMultipleFileUploadSuccessMutation,
} from '@/journal/operations/__generated__/APIsMultipleFileUploadSuccessMutation.graphql';
import { sendMutation } from '@/services/GraphqlClient';

export type SentFiles<File> = {
  /** The files that the service does not have: the parent keeps them and can send them again. */
  unsent: File[];
  /** Why the files could not be confirmed. Failed files have been reported already. */
  error?: string;
  /** It was the service that refused them. Otherwise those that have arrived only need to be confirmed. */
  isRefused?: boolean;
};

export type SendingSteps = {
  /** Better for long videos, and the only way to hear of their progress. */
  oneAfterAnother?: boolean;
  /** `place` in the list of files, from 0 */
  onProgress?: (place: number, percent: number) => void;
  onEnd?: (place: number, result: UploadResult) => void;
  /** Uploads that arrived earlier, when the service could not be told of them. */
  arrivedBefore?: readonly string[];
};

/**
 * The second half of saving a record with media: posts the files to the targets that the saving mutation gave, and
 * tells the service which of them arrived.
 */
export async function sendFiles<File extends UploadFile>(
  targets: readonly UploadTarget[] | null | undefined,
  files: readonly File[],
  steps: SendingSteps = {},
): Promise<SentFiles<File>> {
  let place = 0;
  const results = await postMultipleFilesToS3(
    targets,
    files,
    number => (place = number - 1),
    percent => steps.onProgress?.(place, percent),
    steps.oneAfterAnother,
    steps.onEnd,
  );
  const arrived = results.flatMap(({ uploadId, status }) => (uploadId && status ? [uploadId] : []));
  const confirmed = [...(steps.arrivedBefore ?? []), ...arrived];

  const { data, failure } = await sendMutation<APIsMultipleFileUploadSuccessMutation>(
    multipleFileUploadSuccessMutation,
    { files: confirmed },
  );
  if (failure) return { unsent: [...files], error: failure.message, isRefused: failure.fromService };
  if (data.multipleFileUploadSuccess?.success === false && confirmed.length) {
    return { unsent: [...files], error: 'The service did not take the files.', isRefused: true };
  }
  return { unsent: files.filter((_, index) => !results[index]?.status) };
}
