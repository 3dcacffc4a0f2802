import type { GraphQLTaggedNode } from 'relay-runtime';

import type { PickedMedia, UploadTarget } from '@/common/types';
import { createOutbox, type OutgoingFile } from '@/components/upload/createOutbox';
import { constructFileMedia } from '@/components/upload/MediaUploadData';
import superAnnotateVideoUploadMutation, {
  type HomeAPIsSuperAnnotateVideoUploadMutation,
} from '@/home/operations/__generated__/HomeAPIsSuperAnnotateVideoUploadMutation.graphql';
import type { HomeMainAPIsSuperAnnotateVideoUploadMutation } from '@/home/operations/__generated__/HomeMainAPIsSuperAnnotateVideoUploadMutation.graphql';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';

/** By the id of the child whom they show. */
const uploads = createOutbox<string>('detection');

export type SmartUpload = OutgoingFile<string>;

/** The videos that the parent has picked for a child and that the service doesn't have yet. */
export const useSmartUploads = (childId?: string) => uploads.useFiles(place => place === childId);

/** `media` is the whole new list. */
export function keepPicked(childId: string, before: readonly SmartUpload[], media: readonly PickedMedia[]): void {
  uploads.remove(before.map(({ file }) => file).filter(file => !media.includes(file)));
  uploads.add(childId, media);
}

async function askForTargets(
  childId: string,
  files: readonly PickedMedia[],
  mutation: GraphQLTaggedNode,
): Promise<UploadTarget[] | undefined> {
  const { data, failure } = await sendMutation<
    HomeAPIsSuperAnnotateVideoUploadMutation | HomeMainAPIsSuperAnnotateVideoUploadMutation
  >(mutation, { childId, fileUploadData: constructFileMedia(files) });
  if (!failure) return data.superAnnotateVideoUploadMutation?.fileUploadData ?? [];
  showAlert('Error', failure.message);
  return undefined;
}

/** Resolves with whether any of them has arrived. */
export const sendSmartVideos = (
  childId: string,
  files: readonly PickedMedia[],
  mutation: GraphQLTaggedNode = superAnnotateVideoUploadMutation,
): Promise<boolean> => uploads.send({ files, askForTargets: missing => askForTargets(childId, missing, mutation) });

/** How far the videos have come that are on their way. */
export function progressOf(videos: readonly SmartUpload[]) {
  const lastMoving = videos.findLastIndex(({ percent }) => percent !== undefined);
  const firstMissing = videos.findIndex(({ uploadId }) => !uploadId);
  const current = lastMoving >= 0 ? lastMoving : Math.max(0, firstMissing);
  return {
    /** From 1. */
    number: current + 1,
    percent: videos[current]?.percent ?? 0,
    /** Every one has had its turn; the service is being told. */
    isComplete: videos.every(({ uploadId, hasFailed }) => uploadId || hasFailed),
  };
}
