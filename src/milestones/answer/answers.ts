import type { GraphQLTaggedNode } from 'relay-runtime';

import { saveInTurn } from '@/milestones/answer/saves';
import saveBehaviourResponseMutation, {
  type MilestonesAPIsUploadBehaviourResponseMutation,
} from '@/milestones/operations/__generated__/MilestonesAPIsUploadBehaviourResponseMutation.graphql';
import type { MilestoneAPIsUploadBehaviourResponseMutation } from '@/milestones/operations/__generated__/MilestoneAPIsUploadBehaviourResponseMutation.graphql';
import type { MilestoneItem } from '@/milestones/types';
import { createChanges } from '@/services/createChanges';
import { sendMutation } from '@/services/GraphqlClient';
import type { Failure } from '@/services/outcome';

export type Answer = {
  /** `Enums.BehaviourStatus` */
  status: number;
  /** The parent's local day as YYYY-MM-DD; empty for "Not yet" */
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
  /** Smart detection has its own. */
  mutation?: GraphQLTaggedNode;
  onSaved: () => void;
  onFailed: (failure: Failure) => void;
};

/** Says how often a child shows a milestone. */
export function saveAnswer({
  childId,
  behaviourId,
  answer,
  day,
  mutation = saveBehaviourResponseMutation,
  ...outcome
}: Given): Promise<void> {
  const send = () =>
    sendMutation<MilestonesAPIsUploadBehaviourResponseMutation | MilestoneAPIsUploadBehaviourResponseMutation>(
      mutation,
      {
        behaviours: [behaviourId],
        childId,
        behaviourStatus: answer.status,
        checkedDate: day,
      },
    );
  const id = checklistId(behaviourId);
  return answers.save(
    { childId, id },
    { value: answer, send: () => saveInTurn({ childId, behaviourId: id }, send), ...outcome },
  );
}
