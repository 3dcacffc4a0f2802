import type { UploadTarget } from '@/common/types';
import { postMultipleFilesToS3, type UploadResult } from '@/components/upload/S3Upload';
import { uploadAddress, type UploadFile } from '@/components/upload/uploadAddress';
import multipleFileUploadSuccessMutation, {
  type APIsMultipleFileUploadSuccessMutation,
} from '@/journal/operations/__generated__/APIsMultipleFileUploadSuccessMutation.graphql';
import { forgetPickedFile } from '@/platform/forgetFiles';
import { sendMutation } from '@/services/GraphqlClient';
import type { Failure } from '@/services/outcome';

/** `place`: in the list of files, from 0. */
type Steps = {
  /** With it the files go one after another, as is better for long videos. */
  onProgress?: (place: number, percent: number) => void;
  onEnd?: (place: number, result: UploadResult) => void;
};

type PostedFiles<File> = {
  /** The uploads that the service has yet to hear of. */
  arrived: string[];
  /** Failed files, which have been reported already. */
  unsent: File[];
};

type SentFiles<File> = {
  /** The files that the service does not have: the parent keeps them and can send them again. */
  unsent: File[];
  /** Why the files could not be confirmed. Failed files have been reported already. */
  error?: string;
};

/** Posts the files to the targets that the saving mutation gave. */
export async function postFiles<File extends UploadFile>(
  targets: readonly UploadTarget[] | null | undefined,
  files: readonly File[],
  steps?: Steps,
): Promise<PostedFiles<File>> {
  let place = 0;
  const results = await postMultipleFilesToS3(
    targets,
    files,
    number => (place = number - 1),
    percent => steps?.onProgress?.(place, percent),
    Boolean(steps?.onProgress),
    steps?.onEnd,
  );
  return {
    arrived: results.flatMap(({ uploadId, status }) => (uploadId && status ? [uploadId] : [])),
    unsent: files.filter((_, index) => !results[index]?.status),
  };
}

/** Tells the service which files have arrived; only then do they count. Resolves with why they don't. */
export async function confirmFiles(arrived: string[]): Promise<Failure | undefined> {
  const { data, failure } = await sendMutation<APIsMultipleFileUploadSuccessMutation>(
    multipleFileUploadSuccessMutation,
    { files: arrived },
  );
  if (failure) return failure;
  const isRefused = data.multipleFileUploadSuccess?.success === false && arrived.length > 0;
  return isRefused ? { message: 'The files couldn’t be uploaded.', fromService: true } : undefined;
}

/** Once the service has them, and no page shows the phone's own copies any more. */
export function forgetSentFiles(files: readonly UploadFile[]): void {
  files.forEach(file => forgetPickedFile(uploadAddress(file)));
}

/** The second half of saving a record with media. `isShown`: the page goes on showing the phone's own copies. */
export async function sendFiles<File extends UploadFile>(
  targets: readonly UploadTarget[] | null | undefined,
  files: readonly File[],
  { isShown = false } = {},
): Promise<SentFiles<File>> {
  const { arrived, unsent } = await postFiles(targets, files);
  const failure = await confirmFiles(arrived);
  if (failure) return { unsent: [...files], error: failure.message };
  if (!isShown) forgetSentFiles(files.filter(file => !unsent.includes(file)));
  return { unsent };
}
