/*
 * Holds the two writes for a milestone: recording it as reached, with or without a film, and
 * taking it back. Both send their mutation through `saveInTurn` with the same child and milestone
 * ids. They differ in reporting: `saveMilestone` shows its own alerts and returns flags, while
 * `uncheckMilestone` leaves the failure to its caller.
 */
import { milestoneIdOf, type Milestone } from '@/classic/milestones/types';
import { saveInTurn } from '@/components/milestone/saves';
import { postMilestoneFile } from '@/components/upload/milestoneFile';
import mutationUncheckBehaviour, {
  type APIsUncheckReasonBehaviourModalMutation,
} from '@/milestones/operations/__generated__/APIsUncheckReasonBehaviourModalMutation.graphql';
import saveBehaviourResponse, {
  type APIsUploadBehaviourResponseMutation,
} from '@/milestones/operations/__generated__/APIsUploadBehaviourResponseMutation.graphql';
import { showAlert } from '@/platform/alert';
import type { PickedFile } from '@/platform/mediaPicker';
import { sendMutation } from '@/services/GraphqlClient';

type Saving = {
  milestone: Pick<Milestone, 'id' | 'behaviour_id'>;
  childId: string;
  file?: PickedFile;
  /** It counts as reached already: without its file there is nothing to save. */
  isResponded?: boolean;
};

/** Records that the child has reached a milestone, with the film of it once that has arrived. */
export async function saveMilestone({ milestone, childId, file, isResponded = false }: Saving) {
  const behaviourId = milestoneIdOf(milestone);
  // Without a file this stays undefined and nothing is uploaded. The upload has to finish first,
  // because the mutation refers to its result.
  const posted = file && (await postMilestoneFile(file, childId, behaviourId));
  if (posted?.error !== undefined) showAlert('ERROR', posted.error);
  const fileSave = posted?.fileSave;
  // For a milestone not yet reached, a failed upload doesn't stop the save: after the alert it is
  // still recorded, giving `isSaved` true and `hasFile` false.
  if (isResponded && !fileSave) return { isSaved: false, hasFile: false };

  // `fileBehaviours` is left out altogether when there is no file, not sent as an empty list.
  const { failure } = await saveInTurn({ childId, behaviourId }, () =>
    sendMutation<APIsUploadBehaviourResponseMutation>(saveBehaviourResponse, {
      behaviours: [behaviourId],
      childId,
      ...(fileSave && { fileBehaviours: [fileSave] }),
    }),
  );
  if (failure) showAlert('ERROR', failure.message);
  return { isSaved: !failure, hasFile: !failure && fileSave !== undefined };
}

/**
 * The whole object serves both as the key for `saveInTurn` and as the mutation's variables, so a
 * field added here is also sent to the service.
 */
type Unchecking = { behaviourId: string; childId: string; uncheckingText: string; checkedOffByMistake?: boolean };

/** Takes a milestone back. */
export const uncheckMilestone = (input: Unchecking) =>
  saveInTurn(input, () =>
    sendMutation<APIsUncheckReasonBehaviourModalMutation>(mutationUncheckBehaviour, { ...input }),
  );
