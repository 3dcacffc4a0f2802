import { useState } from 'react';

import { Enums } from '@/common/Enums';
import { buildDateToSQLFmt } from '@/common/utils/dates';
import { isShown, type MilestoneStatus } from '@/components/milestone/answerMeanings';
import { answers, dayOfAnswer, idOf, saveAnswer } from '@/components/milestone/answers';
import { answerTexts } from '@/components/milestone/answerTexts';
import type { MilestoneBracket, MilestoneItem } from '@/components/milestone/types';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { reasonOf } from '@/services/outcome';
import { useStoreState } from '@/store/hooks';

const { NOT_YET, CHOICES } = Enums.BehaviourStatus;

type Options = {
  data: MilestoneItem;
  ageGroup: MilestoneBracket;
  /** The beginning of the analytics event's name. */
  mixpanelText: string;
  onSaved?: () => void;
};

/** The answer to take back is that of the child for whom the sheet was opened. */
type Unchecking = {
  isOpen: boolean;
  childId: string;
  behaviourId: string;
  /** What takes its place */
  chosen: MilestoneStatus;
};

/** The answer that a card shows, and what a press on another one does. */
export function useStatusChange({ data, ageGroup, mixpanelText, onSaved }: Options) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const [unchecking, setUnchecking] = useState<Unchecking>({
    isOpen: false,
    childId: '',
    behaviourId: '',
    chosen: NOT_YET,
  });

  const behaviourId = idOf(data);
  const given = answers.useValue({ childId, id: behaviourId }, data);
  const status = given?.status ?? data.status ?? 0;

  const answer = (chosen: MilestoneStatus) => {
    const now = new Date();
    const checkedDate = buildDateToSQLFmt(now);
    const wanted = { status: chosen, checkedDate: isShown(chosen) ? checkedDate : '' };
    void saveAnswer({
      childId,
      behaviourId,
      answer: wanted,
      day: dayOfAnswer(now),
      // What somebody else has seen meanwhile goes only with a reason, as on a card that shows it.
      adapt: isShown(chosen) ? undefined : standing => (isShown(standing.status) ? standing : wanted),
      onSaved: stored => {
        if (stored.status === chosen) {
          analyticsClient.track(`${mixpanelText}: ${CHOICES[chosen]}`, {
            type: 'Click',
            milestoneName: data.text,
            date: checkedDate,
            ageGroup: ageGroup.ageGroup,
          });
        } else setUnchecking({ isOpen: true, childId, behaviourId, chosen });
        onSaved?.();
      },
      onFailed: failure => showAlert('ERROR', reasonOf(failure, answerTexts.notSaved(data.text ?? ''))),
    });
  };

  const closeSheet = () => setUnchecking({ ...unchecking, isOpen: false });

  return {
    status,
    choose: (chosen: MilestoneStatus) => {
      if (!isShown(chosen) && isShown(status)) setUnchecking({ isOpen: true, childId, behaviourId, chosen });
      else answer(chosen);
    },
    unchecking,
    closeSheet,
    onUnchecked: () => {
      closeSheet();
      onSaved?.();
    },
  };
}
