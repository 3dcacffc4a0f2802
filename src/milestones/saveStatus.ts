import type { MilestonesAPIsUploadBehaviourResponseMutation } from './__generated__/MilestonesAPIsUploadBehaviourResponseMutation.graphql';
import { saveBehaviourResponseMutation } from '@/milestones/MilestonesAPIs';
import { trackSave } from '@/milestones/saves';
import { mutate } from '@/services/GraphqlClient';

type Answer = {
  childId: string;
  behaviourId: string;
  status: number;
  /** YYYY-MM-DD */
  day: string;
  onSuccess: () => void;
  /** `fromService`: the service has refused; otherwise nobody knows whether the answer arrived. */
  onFailure: (message: string, fromService: boolean) => void;
};

/** Sends how often a child shows a milestone. */
export function saveStatus({ childId, behaviourId, status, day, onSuccess, onFailure }: Answer): Promise<void> {
  return trackSave(
    mutate<MilestonesAPIsUploadBehaviourResponseMutation>({
      mutation: saveBehaviourResponseMutation,
      input: { behaviours: [behaviourId], childId, behaviourStatus: status, checkedDate: day },
      onSuccess,
      onFailure,
    }),
  );
}
