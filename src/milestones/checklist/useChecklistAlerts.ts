/*
 * Shows up to two alerts when a checklist has been loaded: one about areas that have no milestones
 * at all, one about a bracket from before joining.
 */
import { useEffect, useEffectEvent } from 'react';

import { Enums } from '@/common/Enums';
import { type Checklist, checkEmptyArrays } from '@/milestones/checklist/checklist';
import { milestoneTexts } from '@/milestones/milestoneTexts';
import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';

const SHOWN_KEY = 'showPreviousAgeAlert';

type Loaded = { checklist: Checklist; age: MilestoneAgeGroup; loadedAt: number };

/** What a parent has to know about brackets from before the child joined. */
export function useChecklistAlerts(list?: Loaded) {
  const tell = useEffectEvent(() => {
    if (!list) return;
    const sections = list.checklist.milestoneData;
    const isFromBeforeJoining = list.age.validAgeBrackets === Enums.AgeBracketCategory.PREVIOUS;
    // Only an exact 0 counts; an area without a total says nothing.
    if (sections.some(section => section.total_milestones_count === 0)) showAlert('', milestoneTexts.newBrackets);
    if (isFromBeforeJoining && !checkEmptyArrays(sections)) void getDataAndShowAlert();
  });
  // Depends on the time of loading, so a reload tells anew while answers and other redraws don't.
  useEffect(() => tell(), [list?.loadedAt]);
}

/** Once, until the next log-out. */
async function getDataAndShowAlert() {
  // Has to be read before the next line writes it, or the alert would never appear.
  const shown = await storage.getItem(SHOWN_KEY);
  await storage.setItem(SHOWN_KEY, 'AlertShow');
  const { title, message } = milestoneTexts.pastCompleted;
  if (!shown) showAlert(title, message, [{ text: 'Ok' }]);
}
