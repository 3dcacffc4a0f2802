import { useRef, useState } from 'react';

import { readAfterSaves } from '@/milestones/answer/saves';
import { answerOverdue, type Checklist, type OverdueList, regroup } from '@/milestones/checklist/checklist';
import { createSettling } from '@/milestones/checklist/settling';
import type { MilestonesAPIsChecklistMilestoneQuery } from '@/milestones/operations/__generated__/MilestonesAPIsChecklistMilestoneQuery.graphql';
import type { MilestonesAPIsChecklistOverdueMilestoneQuery } from '@/milestones/operations/__generated__/MilestonesAPIsChecklistOverdueMilestoneQuery.graphql';
import { checklistMilestoneAPI, checklistOverdueMilestoneAPI } from '@/milestones/operations/MilestonesAPIs';
import type { MilestoneUpdate } from '@/milestones/types';
import { showAlert } from '@/platform/alert';
import { fetchQuery } from '@/services/GraphqlClient';
import { requestTexts } from '@/services/requestTexts';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';
import { useChildData } from '@/store/useChildData';

/** A refused list comes as null: it isn't an empty one. */
function given<List>(list: List): NonNullable<List> {
  if (!list) throw new Error(requestTexts.unusable);
  return list;
}

async function getAllMilestones(childId: string, age: MilestoneAgeGroup) {
  const answer = await fetchQuery<MilestonesAPIsChecklistMilestoneQuery>(checklistMilestoneAPI, {
    childId,
    ageGroupId: age.id,
  });
  const { milestoneData, overall } = given(answer.milestonesForChildChecklistpage);
  const checklist: Checklist = { milestoneData: milestoneData ?? [], overall: overall ?? {} };
  return { checklist, age, loadedAt: Date.now() };
}

async function getOverdueMilestoneList(childId: string, age: MilestoneAgeGroup) {
  const answer = await fetchQuery<MilestonesAPIsChecklistOverdueMilestoneQuery>(checklistOverdueMilestoneAPI, {
    childId,
    ageGroupId: age.id,
  });
  const { milestoneData, overall } = given(answer.overdueMilestonesForChildByCategoryChecklistpage);
  const overdue: OverdueList = { milestoneData: milestoneData ?? [], overall: overall ?? {} };
  return { overdue, age };
}

/** The milestones of a bracket, and the overdue ones of earlier brackets. */
export function useChecklist(bracket?: MilestoneAgeGroup) {
  const [settling] = useState(createSettling);
  const [hasFailed, setFailed] = useState(false);
  const told = useRef('');

  const options = {
    keys: [bracket?.id],
    onError: ({ message }: Error) => {
      setFailed(true);
      // Both lists mostly fail for the same reason, which is said once.
      if (told.current !== message) showAlert(message);
      told.current = message;
    },
  };
  const present = useChildData(async childId => {
    told.current = '';
    return bracket && readAfterSaves(() => getAllMilestones(childId, bracket));
  }, options);
  const past = useChildData(
    async childId => bracket && readAfterSaves(() => getOverdueMilestoneList(childId, bracket)),
    options,
  );

  // Another bracket's list stays until the new one is there, but it isn't what the parent has chosen.
  const list = present.data?.age.id === bracket?.id ? present.data : undefined;
  const overdue = past.data?.age.id === bracket?.id ? past.data?.overdue : undefined;

  return {
    list,
    overdue,
    hasFailed: hasFailed && !present.loading,
    reload: () => {
      present.reload();
      past.reload();
    },
    holdCards: settling.hold,
    onUpdateMilestoneData: (update: MilestoneUpdate) =>
      settling.later(() => present.setData(data => data && { ...data, checklist: regroup(data.checklist, update) })),
    onUpdateOverdueMilestoneData: (update: MilestoneUpdate) =>
      settling.later(() => past.setData(data => data && { ...data, overdue: answerOverdue(data.overdue, update) })),
  };
}
