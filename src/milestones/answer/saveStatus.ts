import { createShared } from '@/common/createShared';
import { saveInTurn } from '@/milestones/answer/saves';
import type { MilestonesAPIsUploadBehaviourResponseMutation } from '@/milestones/operations/__generated__/MilestonesAPIsUploadBehaviourResponseMutation.graphql';
import { saveBehaviourResponseMutation } from '@/milestones/operations/MilestonesAPIs';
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

const underWay = createShared<Readonly<Record<string, number | undefined>>>({});

const setUnderWay = (place: string, status?: number) => underWay.set({ ...underWay.get(), [place]: status });

/** The answer that is being sent. Every card and page of the milestone shows it, whichever of them was pressed. */
export function useStatusUnderWay(childId: string, behaviourId: string): number | undefined {
  return underWay.useValue(all => all[`${childId} ${behaviourId}`]);
}

/** Sends how often a child shows a milestone. */
export function saveStatus({ childId, behaviourId, status, day, onSuccess, onFailure }: Answer): Promise<void> {
  const place = `${childId} ${behaviourId}`;
  setUnderWay(place, status);
  return saveInTurn({ childId, behaviourId }, () =>
    mutate<MilestonesAPIsUploadBehaviourResponseMutation>({
      mutation: saveBehaviourResponseMutation,
      input: { behaviours: [behaviourId], childId, behaviourStatus: status, checkedDate: day },
      onSuccess,
      onFailure,
    }),
  ).finally(() => setUnderWay(place));
}
