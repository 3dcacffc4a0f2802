import { useEffect, useEffectEvent, useRef } from 'react';

import type { PickedMedia, UploadTarget } from '@/common/types';
import { checklistId } from '@/components/milestone/answers';
import { answerTexts } from '@/components/milestone/answerTexts';
import { sendAsItStands } from '@/components/milestone/readMilestone';
import { saveInTurn } from '@/components/milestone/saves';
import { createOutbox, type OutgoingFile } from '@/components/upload/createOutbox';
import { constructFileMedia, constructMediaData } from '@/components/upload/MediaUploadData';
import saveBehaviourResponseMutation, {
  type APIsUploadBehaviourResponseMutation,
} from '@/milestones/operations/__generated__/APIsUploadBehaviourResponseMutation.graphql';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { sendMutation } from '@/services/GraphqlClient';
import { reasonOf } from '@/services/outcome';

type Milestone = { childId: string; behaviourId: string };
export type OutgoingVideo = OutgoingFile<Milestone>;

const outbox = createOutbox<Milestone>('milestones');
export const forgetVideo = ({ file }: OutgoingVideo) => outbox.remove([file]);

type Upload = Milestone & { files: readonly PickedMedia[] };

/** A memory, which the service has already, goes alone and gets no target. */
async function askForTargets({ childId, behaviourId, files }: Upload): Promise<UploadTarget[] | undefined> {
  const memory = files.find(({ isMemo }) => isMemo);
  const { data, failure } = await saveInTurn({ childId, behaviourId: checklistId(behaviourId) }, () =>
    // The request repeats the milestone's status, which must stay what it is.
    sendAsItStands({ childId, behaviourId }, ({ status }) =>
      sendMutation<APIsUploadBehaviourResponseMutation>(saveBehaviourResponseMutation, {
        behaviours: [behaviourId],
        childId,
        behaviourStatus: status,
        ...(memory ? { uploadId: memory.id } : { fileUploadData: constructFileMedia(files) }),
        fileBehaviours: files.map(file => constructMediaData(file, childId, behaviourId).fileSave),
      }),
    ),
  );
  if (!failure) return data.addBehaviourResponse?.fileUploadData ?? [];
  showAlert('ERROR', reasonOf(failure, answerTexts.videosNotSent));
  return undefined;
}

/** Sends new videos, or once more those that couldn't be sent. Resolves with whether any of them has arrived. */
export async function sendVideos(upload: Upload): Promise<boolean> {
  const { childId, behaviourId, files } = upload;
  outbox.add({ childId, behaviourId }, files);
  const films = files.filter(({ isMemo }) => !isMemo);
  const memories = files.filter(({ isMemo }) => isMemo);
  const ask = (missing: readonly PickedMedia[]) => askForTargets({ ...upload, files: missing });
  const outcomes = await Promise.all([
    films.length > 0 && outbox.send({ files: films, askForTargets: ask }),
    ...memories.map(memory => outbox.saveStored(memory, async () => (await ask([memory])) !== undefined)),
  ]);
  const hasArrived = outcomes.includes(true);
  if (hasArrived) analyticsClient.track('Milestone media upload', { type: 'Click' });
  return hasArrived;
}

/**
 * The videos of a milestone, or of all the child's, that are on their way or couldn't be sent; `onEnd` runs whenever an
 * upload has ended.
 */
export function useOutgoingVideos(childId: string, behaviourId?: string, onEnd: () => void = () => undefined) {
  const videos = outbox.useFiles(
    place => place.childId === childId && (!behaviourId || place.behaviourId === behaviourId),
  );
  const sending = videos.filter(({ isSending }) => isSending).length;

  const formerly = useRef(sending);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (sending < formerly.current) end();
    formerly.current = sending;
  }, [sending]);

  return videos;
}
