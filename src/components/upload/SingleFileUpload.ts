import type { PresignedForm } from '@/common/types';
import { postToS3, reportFailedFile } from '@/components/upload/S3Upload';
import type { UploadFile } from '@/components/upload/uploadAddress';

/** The service writes this one target as a text with single quotes. */
function parseTarget(text: string): PresignedForm | null {
  try {
    const target = JSON.parse(text.replaceAll("'", '"'));
    return target?.url && target.fields ? target : null;
  } catch {
    return null;
  }
}

/**
 * For a milestone that takes one file: true once the object store has it. Only then may its record be saved; a file
 * that did not arrive has been reported.
 */
export async function postSingleFile(targetText: string | null | undefined, file: UploadFile): Promise<boolean> {
  const target = parseTarget(targetText ?? '');
  if (!target) {
    reportFailedFile();
    return false;
  }
  // Only a post with an id tells that the file was stored; here any id will do.
  const { status } = await postToS3(target, file, 'file');
  return status === true;
}
