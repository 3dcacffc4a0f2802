/*
 * Removes one photo or video from a milestone through `sendDeletion`, which gets both the request
 * and a way to look up whether the file is still stored. All of it counts as a save under way, so
 * `readAfterSaves` takes it into account.
 */
import type { GraphQLTaggedNode } from 'relay-runtime';

import { readMilestone } from '@/components/milestone/readMilestone';
import { trackSave } from '@/components/milestone/saves';
import type { MilestoneMedia } from '@/components/milestone/types';
import type { MilestoneAPIsDeleteMediaMutation } from '@/milestones/operations/__generated__/MilestoneAPIsDeleteMediaMutation.graphql';
import deleteMediaMutation, {
  type MilestonesAPIsDeleteMediaMutation,
} from '@/milestones/operations/__generated__/MilestonesAPIsDeleteMediaMutation.graphql';
import { analyticsClient } from '@/services/analyticsClient';
import { sendMutation } from '@/services/GraphqlClient';
import type { Failure } from '@/services/outcome';
import { sendDeletion } from '@/services/sendDeletion';

/**
 * Passed whole as the mutation's variables, so renaming a member changes the request.
 */
type Media = { childId: string; milestoneId: string; videoId: string };

/** Deletes a photo or video that the family keeps with a milestone. Resolves with why it couldn't be deleted. */
export async function deleteMedia(
  media: Media,
  /** Smart detection has its own. */
  mutation: GraphQLTaggedNode = deleteMediaMutation,
): Promise<Failure | undefined> {
  const { childId, milestoneId, videoId } = media;
  const send = () =>
    sendMutation<MilestonesAPIsDeleteMediaMutation | MilestoneAPIsDeleteMediaMutation>(mutation, media);
  const isStillThere = async () => {
    const { userUploadedMediaUrlV2: stored } = await readMilestone(childId, milestoneId);
    // A milestone without any list of media counts as one where the file is gone.
    return (stored as readonly MilestoneMedia[] | null)?.some(({ id }) => id === videoId) ?? false;
  };
  // Tracked but not put in turn: it doesn't wait for an answer that is being saved on the same
  // milestone.
  const { failure } = await trackSave(sendDeletion(send, isStillThere));
  if (!failure) analyticsClient.track('Milestone media deleted', { type: 'Click' });
  return failure;
}
