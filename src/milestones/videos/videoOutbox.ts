import { useEffect, useEffectEvent, useRef } from 'react';

import { createShared } from '@/common/createShared';
import type { PickedMedia, UploadTarget } from '@/common/types';
import { constructFileMedia, constructMediaData } from '@/components/upload/MediaUploadData';
import { sendFiles } from '@/components/upload/sendFiles';
import { saveInTurn } from '@/milestones/answer/saves';
import { detailTexts } from '@/milestones/detail/detailTexts';
import saveBehaviourResponseMutation, {
  type APIsUploadBehaviourResponseMutation,
} from '@/milestones/operations/__generated__/APIsUploadBehaviourResponseMutation.graphql';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { sendMutation } from '@/services/GraphqlClient';
import { announceUnsent } from '@/services/unsent';

export type OutgoingVideo = { childId: string; behaviourId: string; file: PickedMedia; isSending: boolean };

/**
 * Picked videos that the service doesn't have yet. They outlive the page: an upload goes on when the parent leaves it,
 * and what couldn't be sent is still there when they come back.
 */
const outbox = createShared<readonly OutgoingVideo[]>([]);
announceUnsent(() => outbox.get().length > 0);

type Upload = {
  childId: string;
  behaviourId: string;
  files: readonly PickedMedia[];
  /** The upload repeats the milestone's status, which must stay what it is. */
  statusNow: () => Promise<number>;
};

async function askForTargets({ childId, behaviourId, files, statusNow }: Upload): Promise<UploadTarget[] | undefined> {
  const behaviourStatus = await statusNow();
  const { data, failure } = await saveInTurn({ childId, behaviourId }, () =>
    sendMutation<APIsUploadBehaviourResponseMutation>(saveBehaviourResponseMutation, {
      behaviours: [behaviourId],
      childId,
      behaviourStatus,
      fileUploadData: constructFileMedia(files),
      fileBehaviours: files.map(file => constructMediaData(file, childId, behaviourId).fileSave),
    }),
  );
  if (!failure) return data.addBehaviourResponse?.fileUploadData ?? [];
  showAlert('ERROR', failure.fromService ? failure.message : detailTexts.videos.notSent);
  return undefined;
}

/** Gives the files that the service doesn't have after all. */
async function saveUpload(upload: Upload): Promise<readonly PickedMedia[]> {
  const targets = await askForTargets(upload);
  if (!targets) return upload.files;
  const { unsent, error } = await sendFiles(targets, upload.files);
  if (error !== undefined) showAlert('Error', error);
  else if (unsent.length < upload.files.length) analyticsClient.track('Milestone media upload', { type: 'Click' });
  return unsent;
}

/** Sends new videos, or once more those that couldn't be sent. */
export async function sendVideos(upload: Upload): Promise<void> {
  const { childId, behaviourId, files } = upload;
  const isMeant = ({ file }: OutgoingVideo) => files.includes(file);
  const sending = files.map(file => ({ childId, behaviourId, file, isSending: true }));
  outbox.set([...outbox.get().filter(video => !isMeant(video)), ...sending]);
  const unsent = await saveUpload(upload);
  outbox.set(
    outbox
      .get()
      .filter(video => !isMeant(video) || unsent.includes(video.file))
      .map(video => (isMeant(video) ? { ...video, isSending: false } : video)),
  );
}

export function forgetVideo(forgotten: OutgoingVideo): void {
  outbox.set(outbox.get().filter(video => video !== forgotten));
}

/** The videos of a milestone that are on their way or couldn't be sent; `onEnd` runs whenever an upload has ended. */
export function useOutgoingVideos(childId: string, behaviourId: string, onEnd: () => void) {
  const videos = outbox
    .useValue(all => all)
    .filter(video => video.childId === childId && video.behaviourId === behaviourId);
  const sending = videos.filter(({ isSending }) => isSending).length;

  const formerly = useRef(sending);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (sending < formerly.current) end();
    formerly.current = sending;
  }, [sending]);

  return videos;
}
