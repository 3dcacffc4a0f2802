/*
 * Builds the request and the future record, asks the service for a target and posts the file
 * there, each step only if the one before succeeded. The caller gets either the record, which is
 * not saved here, or a message.
 */
import type { PickedMedia } from '@/common/types';
import { constructMediaData } from '@/components/upload/MediaUploadData';
import { postSingleFile } from '@/components/upload/SingleFileUpload';
import type { UploadFile } from '@/components/upload/uploadAddress';
import getUploadTarget, {
  type APIsUploadBehaviourMediaUploadUrlMutation,
} from '@/milestones/operations/__generated__/APIsUploadBehaviourMediaUploadUrlMutation.graphql';
import { sendMutation } from '@/services/GraphqlClient';

type FileRecord = ReturnType<typeof constructMediaData>['fileSave'];
/**
 * The `undefined` members let a check of one field narrow the other.
 */
type Posted = { fileSave: FileRecord; error?: undefined } | { fileSave?: undefined; error: string };

/** Stores a file for a milestone that takes them one by one. It counts once a saving has named its record. */
export async function postMilestoneFile(
  file: UploadFile & Pick<PickedMedia, 'mime'>,
  childId: string,
  behaviourId: string,
): Promise<Posted> {
  const { fileUpload, fileSave } = constructMediaData(file, childId, behaviourId);
  const target = await sendMutation<APIsUploadBehaviourMediaUploadUrlMutation>(getUploadTarget, fileUpload);
  if (target.failure) return { error: target.failure.message };
  // An answer without a target is passed on as it is: postSingleFile reports it and returns false,
  // like a failed post.
  const isStored = await postSingleFile(target.data.getChildBehaviourMedia?.behaviourResponse, file);
  return isStored ? { fileSave } : { error: 'The video didn’t upload. Please try again.' };
}
