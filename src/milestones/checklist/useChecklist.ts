import { useRef } from 'react';

import { answers, idOf } from '@/components/milestone/answers';
import { readAfterSaves } from '@/components/milestone/saves';
import { type Checklist, type OverdueList, regroup } from '@/milestones/checklist/checklist';
import { useSettled } from '@/milestones/checklist/settling';
import checklistMilestoneAPI, {
  type MilestonesAPIsChecklistMilestoneQuery,
} from '@/milestones/operations/__generated__/MilestonesAPIsChecklistMilestoneQuery.graphql';
import checklistOverdueMilestoneAPI, {
  type MilestonesAPIsChecklistOverdueMilestoneQuery,
} from '@/milestones/operations/__generated__/MilestonesAPIsChecklistOverdueMilestoneQuery.graphql';
import { showAlert } from '@/platform/alert';
import { fetchQuery } from '@/services/GraphqlClient';
import type { Failure } from '@/services/outcome';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';
import { useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { useOnReturn } from '@/store/useOnReturn';

async function getAllMilestones(childId: string, age: MilestoneAgeGroup) {
  const answer = await fetchQuery<MilestonesAPIsChecklistMilestoneQuery>(checklistMilestoneAPI, {
    childId,
    ageGroupId: age.id,
  });
  const { milestoneData, overall } = answer.milestonesForChildChecklistpage ?? {};
  const checklist: Checklist = { milestoneData: milestoneData ?? [], overall: overall ?? {} };
  return { checklist, age, loadedAt: Date.now() };
}

async function getOverdueMilestoneList(childId: string, age: MilestoneAgeGroup) {
  const answer = await fetchQuery<MilestonesAPIsChecklistOverdueMilestoneQuery>(checklistOverdueMilestoneAPI, {
    childId,
    ageGroupId: age.id,
  });
  const { milestoneData, overall } = answer.overdueMilestonesForChildByCategoryChecklistpage ?? {};
  const overdue: OverdueList = { milestoneData: milestoneData ?? [], overall: overall ?? {} };
  return { overdue, age };
}

/** The milestones of a bracket, and the overdue ones of earlier brackets. */
export function useChecklist(bracket?: MilestoneAgeGroup) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const told = useRef('');

  const options = {
    keys: [bracket?.id],
    onError: ({ message, fromService }: Failure) => {
      // Who comes back without a connection still has the list, above which the page says so.
      const isNews = fromService || present.data?.age.id !== bracket?.id;
      // Both lists mostly fail for the same reason, which is said once.
      if (isNews && told.current !== message) showAlert(message);
      told.current = message;
    },
  };
  const present = useChildData(async id => {
    told.current = '';
    return bracket && readAfterSaves(() => getAllMilestones(id, bracket));
  }, options);
  const past = useChildData(async id => bracket && readAfterSaves(() => getOverdueMilestoneList(id, bracket)), options);
  const reload = () => [present, past].forEach(part => part.reload());
  const { settled, holdCards, whenSettled } = useSettled(answers.all);
  // A new list may take away the card whose page is open.
  useOnReturn(() => whenSettled(reload));

  // Another bracket's list stays until the new one is there, but it isn't what the parent has chosen.
  const isChosen = (loaded?: { age: MilestoneAgeGroup }) => loaded !== undefined && loaded.age.id === bracket?.id;
  const list = isChosen(present.data) ? present.data : undefined;
  const overdue = isChosen(past.data) ? past.data?.overdue : undefined;
  const loaded = list?.checklist;

  return {
    list,
    checklist: loaded && regroup(loaded, one => answers.valueOf({ childId, id: idOf(one) }, one, settled)),
    overdue,
    failure: present.failure,
    reload,
    overdueFailure: past.failure,
    reloadOverdue: past.reload,
    holdCards,
  };
}
