import type { UploadTarget } from '@/common/types';
import { postMultipleFilesToS3 } from '@/components/upload/S3Upload';
import type { UploadFile } from '@/components/upload/uploadAddress';
import multipleFileUploadSuccessMutation, {
  type APIsMultipleFileUploadSuccessMutation,
} from '@/journal/operations/__generated__/APIsMultipleFileUploadSuccessMutation.graphql';
import { sendMutation } from '@/services/GraphqlClient';

type Progress = { setFileNumber: (number: number) => void; setPercent: (percent: number) => void };

export type PostedFiles<File> = {
  /** The uploads that the service has yet to hear of. */
  arrived: string[];
  /** Failed files, which have been reported already. */
  unsent: File[];
};

export type SentFiles<File> = {
  /** The files that the service does not have: the parent keeps them and can send them again. */
  unsent: File[];
  /** Why the service refused the confirmation. Failed files have been reported already. */
  error?: string;
};

/** Posts the files to the targets that the saving mutation gave. With `progress` they go one after another. */
export async function postFiles<File extends UploadFile>(
  targets: readonly UploadTarget[] | null | undefined,
  files: readonly File[],
  progress?: Progress,
): Promise<PostedFiles<File>> {
  const results = await postMultipleFilesToS3(
    targets,
    files,
    progress?.setFileNumber,
    progress?.setPercent,
    Boolean(progress),
  );
  return {
    arrived: results.flatMap(({ uploadId, status }) => (uploadId && status ? [uploadId] : [])),
    unsent: files.filter((_, index) => !results[index]?.status),
  };
}

/** Tells the service which files have arrived; only then do they count. Resolves with why it has refused. */
export async function confirmFiles(arrived: string[]): Promise<string | undefined> {
  const { data, failure } = await sendMutation<APIsMultipleFileUploadSuccessMutation>(
    multipleFileUploadSuccessMutation,
    { files: arrived },
  );
  if (failure) return failure.message;
  const isRefused = data.multipleFileUploadSuccess?.success === false && arrived.length > 0;
  return isRefused ? 'The service did not take the files.' : undefined;
}

/** The second half of saving a record with media. */
export async function sendFiles<File extends UploadFile>(
  targets: readonly UploadTarget[] | null | undefined,
  files: readonly File[],
  progress?: Progress,
): Promise<SentFiles<File>> {
  const { arrived, unsent } = await postFiles(targets, files, progress);
  const error = await confirmFiles(arrived);
  return error === undefined ? { unsent } : { unsent: [...files], error };
}
