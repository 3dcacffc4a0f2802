import type { GraphQLTaggedNode } from 'relay-runtime';

import { Enums } from '@/common/Enums';
import { isShown, statusOf } from '@/components/milestone/answerMeanings';
import { answerTexts } from '@/components/milestone/answerTexts';
import { sendAsItStands } from '@/components/milestone/readMilestone';
import { saveInTurn } from '@/components/milestone/saves';
import type { MilestoneItem } from '@/components/milestone/types';
import type { MilestoneAPIsUploadBehaviourResponseMutation } from '@/milestones/operations/__generated__/MilestoneAPIsUploadBehaviourResponseMutation.graphql';
import saveBehaviourResponseMutation, {
  type MilestonesAPIsUploadBehaviourResponseMutation,
} from '@/milestones/operations/__generated__/MilestonesAPIsUploadBehaviourResponseMutation.graphql';
import { createChanges } from '@/services/createChanges';
import { sendMutation } from '@/services/GraphqlClient';
import { type Failure, gone, type Outcome } from '@/services/outcome';

export type Answer = {
  /** `MilestoneStatus` as the service has it; 0 while nobody has answered */
  status: number;
  /** The parent's local day as YYYY-MM-DD; empty while the child doesn't show the milestone */
  checkedDate: string;
};

/** What the parent has just said of the child's milestones. Every card and page shows it. */
export const answers = createChanges<Answer>();

export const idOf = ({ id, ID }: Pick<MilestoneItem, 'id' | 'ID'>): string => id ?? ID ?? '';

/** A milestone that was seen in a video comes under an id of its own, yet it is one of the checklist's. */
export const checklistId = (id: string): string => id.replace('BehaviourChecklistPageType-', 'BehaviourType-');

/** The service counts the day of an answer by the clock in Greenwich, and gives it back by the parent's own. */
export const dayOfAnswer = (given: Date): string => given.toISOString().slice(0, 10);

type Given = {
  childId: string;
  behaviourId: string;
  answer: Answer;
  /** As the service counts it; of an answer given now, `dayOfAnswer` */
  day: string;
  /**
   * For an answer that rests on the one that the page shows: gives what to send instead, by the one that stands now, or
   * that very one to leave it. Fails with a `Failure` where there is nothing to change any more.
   */
  adapt?: (standing: Answer) => Answer;
  /** Smart detection has its own. */
  mutation?: GraphQLTaggedNode;
  /** With the answer that stands now */
  onSaved: (stored: Answer) => void;
  onFailed: (failure: Failure) => void;
};

/** Says how often a child shows a milestone. */
export function saveAnswer({
  childId,
  behaviourId,
  answer,
  day,
  adapt,
  mutation = saveBehaviourResponseMutation,
  ...outcome
}: Given): Promise<void> {
  const id = checklistId(behaviourId);

  const post = async (given: Answer): Promise<Outcome<Answer>> => {
    const { failure } = await sendMutation<
      MilestonesAPIsUploadBehaviourResponseMutation | MilestoneAPIsUploadBehaviourResponseMutation
    >(mutation, { behaviours: [behaviourId], childId, behaviourStatus: given.status, checkedDate: day });
    return failure ? { failure } : { data: given };
  };
  const send = async () => {
    if (!adapt) return post(answer);
    return sendAsItStands({ childId, behaviourId: id }, async ({ status, checkedDate }) => {
      const standing = { status: status ?? 0, checkedDate: checkedDate ?? '' };
      const next = adapt(standing);
      return next === standing ? { data: standing } : post(next);
    });
  };
  return answers.save(
    { childId, id },
    {
      value: answer,
      send: () => saveInTurn({ childId, behaviourId: id }, send),
      stored: standing => standing,
      ...outcome,
    },
  );
}

/** For a change of the day alone: the answer stays as somebody else may have given it meanwhile. */
export const onDay =
  (checkedDate: string) =>
  ({ status }: Answer): Answer => {
    if (!isShown(status)) throw gone(answerTexts.takenBack(Enums.BehaviourStatus.CHOICES[statusOf(status)]));
    return { status, checkedDate };
  };
