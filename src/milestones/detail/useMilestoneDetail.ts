import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { allSaved, readAfterSaves } from '@/milestones/answer/saves';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { unsentNote } from '@/milestones/detail/notes';
import type { MilestonesAPIsBehaviourDetailQuery } from '@/milestones/operations/__generated__/MilestonesAPIsBehaviourDetailQuery.graphql';
import { milestoneDetailedAPI } from '@/milestones/operations/MilestonesAPIs';
import type { MilestoneRecord, MilestoneUpdate } from '@/milestones/types';
import { showAlert } from '@/platform/alert';
import { timeZone } from '@/platform/system';
import { analyticsClient } from '@/services/analyticsClient';
import { fetchQuery } from '@/services/GraphqlClient';
import { useChildData } from '@/store/useChildData';

async function getMilestonDetailedData(childId: string, behaviourId: string): Promise<MilestoneRecord> {
  const { behaviourDetail } = await fetchQuery<MilestonesAPIsBehaviourDetailQuery>(milestoneDetailedAPI, {
    childId,
    behaviourId,
    timezone: timeZone(),
  });
  if (!behaviourDetail) throw new Error(detailTexts.notLoaded);
  return behaviourDetail;
}

type Options = {
  behaviourId: string;
  /** The status with which the page was opened. */
  previousStatus: number;
  onUpdateMilestoneData?: (update: MilestoneUpdate) => void;
};

/** The milestone as the service has it, and what the opener gets to know when the page is left. */
export function useMilestoneDetail({ behaviourId, previousStatus, onUpdateMilestoneData }: Options) {
  const isFocused = useIsFocused();
  const [hasFailed, setFailed] = useState(false);
  const status = useRef(0);
  const change = useRef<MilestoneUpdate>(null);
  const hasLeft = useRef(false);

  const { data, loading, reload, setData } = useChildData(
    async childId => {
      const record = await readAfterSaves(() => getMilestonDetailedData(childId, behaviourId));
      return { record, unsent: await unsentNote({ childId, behaviourId }, record.note ?? '') };
    },
    {
      keys: [behaviourId],
      onError: ({ message }) => {
        setFailed(true);
        showAlert('ERROR', message);
      },
    },
  );
  const record = data?.record;

  useEffect(() => {
    if (isFocused) analyticsClient.track('Milestone Details', { type: 'View' });
  }, [isFocused]);
  useEffect(() => {
    status.current = record?.status ?? 0;
  }, [record]);

  // However the page is left, the list behind it must not go on showing the former answer.
  const handBack = useEffectEvent(() => {
    if (change.current) onUpdateMilestoneData?.(change.current);
  });
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
      handBack();
    };
  }, []);

  const patch = (news: Partial<MilestoneRecord>) =>
    setData(former => ({ ...former, record: { ...former.record, ...news } }));

  return {
    record,
    unsent: data?.unsent,
    loading,
    hasFailed: hasFailed && !loading,
    reload,
    patch,
    /** For requests that repeat the status: they must not bring back one that has just been changed. */
    statusNow: async () => {
      await allSaved();
      return status.current;
    },
    onStatusChange: (update: MilestoneUpdate) => {
      // The service has answered after the page was left, and what came before has been handed back.
      if (hasLeft.current) return onUpdateMilestoneData?.(update);
      change.current = { ...update, previousStatus };
      status.current = update.updatedStatus;
      patch({ status: update.updatedStatus, checkedDate: update.checkedDate || null });
      reload();
    },
  };
}
