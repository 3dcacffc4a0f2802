import { useState } from 'react';

import { Enums } from '@/common/Enums';
import { usePress } from '@/common/usePress';
import { buildDateToSQLFmt } from '@/common/utils/dates';
import { dayOfAnswer, saveStatus, useStatusUnderWay } from '@/milestones/answer/saveStatus';
import { milestoneTexts } from '@/milestones/milestoneTexts';
import type { MilestoneBracket, MilestoneItem, MilestoneUpdate } from '@/milestones/types';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';

const { NOT_YET, CHOICES } = Enums.BehaviourStatus;

type Options = {
  data: MilestoneItem;
  ageGroup: MilestoneBracket;
  onUpdateMilestoneData: (update: MilestoneUpdate) => void;
  /** The beginning of the analytics event's name. */
  mixpanelText: string;
};

/** The answer to take back is that of the child for whom the sheet was opened. */
type Unchecking = { isOpen: boolean; childId: string; behaviourId: string };

/** The answer that a card shows, and what a press on another one does. */
export function useStatusChange({ data, ageGroup, onUpdateMilestoneData, mixpanelText }: Options) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const [unchecking, setUnchecking] = useState<Unchecking>({ isOpen: false, childId: '', behaviourId: '' });

  const behaviourId = data.id ?? data.ID ?? '';
  // A pressed answer shows at once.
  const underWay = useStatusUnderWay(childId, behaviourId);
  const status = underWay ?? data.status ?? 0;

  const report = (updatedStatus: number, day: string) =>
    onUpdateMilestoneData({
      behaviorId: data.ID ?? data.id ?? '',
      updatedStatus,
      previousStatus: status,
      checkedDate: updatedStatus === NOT_YET ? '' : day,
      category: data.area ?? 0,
    });

  const { press: handleBehaviourCheck } = usePress((chosen: number) => {
    const now = new Date();
    const day = buildDateToSQLFmt(now);
    return saveStatus({
      childId,
      behaviourId,
      status: chosen,
      day: dayOfAnswer(now),
      onSuccess: () => {
        report(chosen, day);
        analyticsClient.track(`${mixpanelText}: ${CHOICES[chosen]}`, {
          type: 'Click',
          milestoneName: data.text,
          date: day,
          ageGroup: ageGroup.ageGroup,
        });
      },
      onFailure: (message, fromService) =>
        showAlert('ERROR', fromService ? message : milestoneTexts.notSaved(data.text ?? '')),
    });
  });

  const closeSheet = () => setUnchecking({ ...unchecking, isOpen: false });

  return {
    status,
    isSaving: underWay !== undefined,
    choose: (chosen: number) => {
      if (chosen === NOT_YET && status > NOT_YET) setUnchecking({ isOpen: true, childId, behaviourId });
      else handleBehaviourCheck(chosen);
    },
    unchecking,
    closeSheet,
    onUnchecked: () => {
      closeSheet();
      report(NOT_YET, '');
    },
  };
}
