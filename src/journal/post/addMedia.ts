/*
 * Adds files to a post that the service already has, by a different route for each type. For an
 * entry, one request describes the files together, and its answer holds the targets they are then
 * sent to. For a milestone, each file is uploaded first and reported afterwards. Failures that
 * these calls report come back as text, and undefined means success.
 */
import { mediaOfFile } from '@/components/picker/pickedMedia';
import type { LocalFile } from '@/components/picker/QMMultipleMediaPicker';
import { constructFileMedia } from '@/components/upload/MediaUploadData';
import { postMilestoneFile } from '@/components/upload/milestoneFile';
import addJournalMedia, {
  type APIsReactAddJournalMultimediaMutation,
} from '@/journal/operations/__generated__/APIsReactAddJournalMultimediaMutation.graphql';
import { sendEntryFiles } from '@/journal/saving/sendEntryFiles';
import saveBehaviourResponse, {
  type APIsUploadBehaviourResponseMutation,
} from '@/milestones/operations/__generated__/APIsUploadBehaviourResponseMutation.graphql';
import { sendMutation } from '@/services/GraphqlClient';

/** Both resolve with why the files couldn't be added. */
export async function addToEntry(
  journalId: string,
  childId: string,
  files: readonly LocalFile[],
): Promise<string | undefined> {
  // One list serves both to describe the files and to send them, so the two keep the same order.
  const media = files.map(mediaOfFile);
  const { data, failure } = await sendMutation<APIsReactAddJournalMultimediaMutation>(addJournalMedia, {
    journalId,
    childId,
    fileUploadData: constructFileMedia(media),
  });
  if (failure) return failure.message;
  const targets = data.reactAddJournalMultimedia?.fileUploadData ?? [];
  return (await sendEntryFiles({ childId, id: journalId }, media, targets))?.message;
}

/** A milestone takes its files one by one, and is only told of a file that has arrived. */
export async function addToMilestone(
  behaviourId: string,
  childId: string,
  files: readonly LocalFile[],
): Promise<string | undefined> {
  // Stops at the first failure: if the second of three files fails, the first is already saved and
  // the third is never sent.
  for (const file of files) {
    const { fileSave, error } = await postMilestoneFile(file, childId, behaviourId);
    if (error !== undefined) return error;
    const { failure } = await sendMutation<APIsUploadBehaviourResponseMutation>(saveBehaviourResponse, {
      behaviours: [behaviourId],
      childId,
      fileBehaviours: [fileSave],
    });
    if (failure) return failure.message;
  }
  return undefined;
}
