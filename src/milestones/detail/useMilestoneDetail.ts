/*
 * Loads a milestone together with a note still waiting on the device, and lays the answer held in
 * the shared answers store over the loaded record. The page gets the merged record, while reload
 * and patch act on the loaded data underneath. Whether a load follows a return to the app decides
 * if its failure is worth an alert.
 */
import { useRef } from 'react';

import { useOnFocus } from '@/common/useOnFocus';
import { overdueKindAfter } from '@/components/milestone/answerMeanings';
import { answers } from '@/components/milestone/answers';
import { readMilestone } from '@/components/milestone/readMilestone';
import { readAfterSaves } from '@/components/milestone/saves';
import type { MilestoneRecord } from '@/components/milestone/types';
import { unsentNote } from '@/milestones/detail/notes';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { isLost } from '@/services/outcome';
import { useChildData } from '@/store/useChildData';
import { useOnReturn } from '@/store/useOnReturn';

/**
 * One object for all renders: a literal in the call below would be a new value each time.
 */
const nothing = {};

/** The milestone as the service has it, with what the parent has said meanwhile. */
export function useMilestoneDetail(childId: string, behaviourId: string) {
  const place = { childId, id: behaviourId };

  // Kept in a ref because onError reads it later, when the load has failed.
  const isReturn = useRef(false);

  const { data, loading, failure, reload, setData } = useChildData(
    async () => {
      // The order matters: the kept note is compared with the note the service has just returned,
      // so the record must be there first. A null note counts as an empty one.
      const record = await readAfterSaves(() => readMilestone(childId, behaviourId));
      return { record, unsent: await unsentNote({ childId, behaviourId }, record.note ?? '') };
    },
    {
      keys: [behaviourId],
      onError: problem => {
        // Who comes back without a connection still has the page.
        const isNews = data ? !isReturn.current || !isLost(problem) : !problem.isGone;
        if (isNews) showAlert('ERROR', problem.message);
      },
    },
  );
  // The flag has to be set before the reload, whose failure is judged by it.
  const load = (afterReturn: boolean) => {
    isReturn.current = afterReturn;
    reload();
  };
  useOnReturn(() => load(true));
  const loaded = data?.record;
  const answer = answers.useValue(place, loaded ?? nothing);
  // The stored answer wins over the loaded status and date, an empty date becomes null, and
  // overdueKind is worked out anew to fit the status.
  const record =
    loaded && answer
      ? {
          ...loaded,
          status: answer.status,
          checkedDate: answer.checkedDate || null,
          overdueKind: overdueKindAfter(answer.status, loaded.overdueKind),
        }
      : loaded;

  useOnFocus(() => analyticsClient.track('Milestone Details', { type: 'View' }));

  return {
    record,
    unsent: data?.unsent,
    loading,
    failure,
    reload: () => load(false),
    // Merges into the loaded record alone; the unsent note beside it stays as it was.
    patch: (news: Partial<MilestoneRecord>) =>
      setData(former => ({ ...former, record: { ...former.record, ...news } })),
  };
}
