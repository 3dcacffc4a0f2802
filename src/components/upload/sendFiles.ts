import type { UploadTarget } from '@/common/types';
import { postMultipleFilesToS3 } from '@/components/upload/S3Upload';
import type { UploadFile } from '@/components/upload/uploadAddress';
import multipleFileUploadSuccessMutation, {
  type APIsMultipleFileUploadSuccessMutation,
} from '@/journal/operations/__generated__/APIsMultipleFileUploadSuccessMutation.graphql';
import { sendMutation } from '@/services/GraphqlClient';

type Progress = { setFileNumber: (number: number) => void; setPercent: (percent: number) => void };

export type SentFiles<File> = {
  /** The files that the service does not have: the parent keeps them and can send them again. */
  unsent: File[];
  /** Why the service refused the confirmation. Failed files have been reported already. */
  error?: string;
};

/**
 * The second half of saving a record with media: posts the files to the targets that the saving mutation gave, and
 * tells the service which of them arrived. With `progress` they go one after another.
 */
export async function sendFiles<File extends UploadFile>(
  targets: readonly UploadTarget[] | null | undefined,
  files: readonly File[],
  progress?: Progress,
): Promise<SentFiles<File>> {
  const results = await postMultipleFilesToS3(
    targets,
    files,
    progress?.setFileNumber,
    progress?.setPercent,
    Boolean(progress),
  );
  const arrived = results.flatMap(({ uploadId, status }) => (uploadId && status ? [uploadId] : []));

  const { data, failure } = await sendMutation<APIsMultipleFileUploadSuccessMutation>(
    multipleFileUploadSuccessMutation,
    { files: arrived },
  );
  if (failure) return { unsent: [...files], error: failure.message };
  if (data.multipleFileUploadSuccess?.success === false && arrived.length) {
    return { unsent: [...files], error: 'The service did not take the files.' };
  }
  return { unsent: files.filter((_, index) => !results[index]?.status) };
}
