import type { MilestonesAPIsUploadBehaviourResponseMutation } from './__generated__/MilestonesAPIsUploadBehaviourResponseMutation.graphql';
import { saveBehaviourResponseMutation } from '@/milestones/MilestonesAPIs';
import { saveInTurn } from '@/milestones/saves';
import { mutate } from '@/services/GraphqlClient';

type Answer = {
  childId: string;
  behaviourId: string;
  status: number;
  /** YYYY-MM-DD; of an answer given now, `dayOfAnswer` */
  day: string;
  onSuccess: () => void;
  /** `fromService`: the service has refused; otherwise nobody knows whether the answer arrived. */
  onFailure: (message: string, fromService: boolean) => void;
};

/** The service counts the day of an answer by the clock in Greenwich, and gives it back by the parent's own. */
export const dayOfAnswer = (given: Date): string => given.toISOString().slice(0, 10);

/** Sends how often a child shows a milestone. */
export function saveStatus({ childId, behaviourId, status, day, onSuccess, onFailure }: Answer): Promise<void> {
  return saveInTurn({ childId, behaviourId }, () =>
    mutate<MilestonesAPIsUploadBehaviourResponseMutation>({
      mutation: saveBehaviourResponseMutation,
      input: { behaviours: [behaviourId], childId, behaviourStatus: status, checkedDate: day },
      onSuccess,
      onFailure,
    }),
  );
}
