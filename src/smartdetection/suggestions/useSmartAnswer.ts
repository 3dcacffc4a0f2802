/*
 * Holds the parent's answer to one suggestion and saves each change of it. An answer kept in
 * `answers` takes precedence over the fields the suggestion was loaded with. `choose` and
 * `changeDay` both go through `save`, except that choosing while the current status is achieved
 * only sets `unchecking`, which `closeUnchecking` clears.
 */
import { useState } from 'react';

import { Enums } from '@/common/Enums';
import { buildDateToSQLFmt } from '@/common/utils/dates';
import { isAchieved, isShown, type MilestoneStatus } from '@/components/milestone/answerMeanings';
import { answers, onDay, saveAnswer } from '@/components/milestone/answers';
import { answerTexts } from '@/components/milestone/answerTexts';
import saveBehaviourResponseMutation from '@/milestones/operations/__generated__/MilestoneAPIsUploadBehaviourResponseMutation.graphql';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { reasonOf } from '@/services/outcome';
import type { Suggestion } from '@/smartdetection/types';
import { useStoreState } from '@/store/hooks';

const { CHOICES } = Enums.BehaviourStatus;

/** What the parent says of a suggested milestone. Each answer is saved at once; what is achieved needs a reason to go. */
export function useSmartAnswer(data: Suggestion, reload: () => void) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const given = answers.useValue({ childId, id: data.id }, data);
  // With `??` a kept status of 0 still wins over the loaded one; `||` would skip it.
  const status = given?.status ?? data.status ?? 0;
  const day = given?.checkedDate ?? (data.checkedDate ? buildDateToSQLFmt(data.checkedDate) : '');
  /** The answer that waits for a reason. */
  const [unchecking, setUnchecking] = useState<MilestoneStatus>();

  // `day` always gets the date, even where the answer leaves it out because `isShown` rejects the
  // status.
  const save = (chosen: number, checkedDate: string, adapt?: ReturnType<typeof onDay>) =>
    void saveAnswer({
      childId,
      behaviourId: data.id,
      answer: { status: chosen, checkedDate: isShown(chosen) ? checkedDate : '' },
      day: checkedDate,
      adapt,
      mutation: saveBehaviourResponseMutation,
      onSaved: () =>
        analyticsClient.track(`Milestone Checked: ${CHOICES[chosen]}`, {
          type: 'Click',
          milestoneName: data.text,
          date: checkedDate,
          ageGroup: data.ageGroup?.ageGroup,
        }),
      // The list is reloaded only when the failure says `isGone`; otherwise the alert is all that
      // happens here.
      onFailed: failure => {
        showAlert('ERROR', reasonOf(failure, answerTexts.notSaved(data.text ?? '')));
        if (failure.isGone) reload();
      },
    });

  return {
    childId,
    status,
    day,
    // The test is on the current status, so choosing another achieved one also waits for a reason.
    choose: (chosen: MilestoneStatus) =>
      isAchieved(status) ? setUnchecking(chosen) : save(chosen, buildDateToSQLFmt(new Date())),
    changeDay: (chosen: string) => save(status, chosen, onDay(chosen)),
    unchecking,
    closeUnchecking: () => setUnchecking(undefined),
  };
}
