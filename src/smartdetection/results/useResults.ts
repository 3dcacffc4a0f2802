import { fetchQuery } from '@/services/GraphqlClient';
import {
  getSmartMilestoneVideos,
  isToConfirm,
  noDetections,
  withoutMilestone,
} from '@/smartdetection/getSmartMilestoneVideos';
import getHighLightVideoReels, {
  type SmartDetectionApisGetHighLightVideoReelsQuery,
} from '@/smartdetection/operations/__generated__/SmartDetectionApisGetHighLightVideoReelsQuery.graphql';
import { usePresentBracket } from '@/smartdetection/results/usePresentBracket';
import { tellFailure } from '@/smartdetection/tellFailure';
import type { HighlightReel } from '@/smartdetection/types';
import { useProcessingCounts } from '@/smartdetection/useProcessingCounts';
import { useChildData } from '@/store/useChildData';

async function getHighlightReel(childId: string): Promise<HighlightReel | null> {
  const answer = await fetchQuery<SmartDetectionApisGetHighLightVideoReelsQuery>(getHighLightVideoReels, { childId });
  return answer.getHighlightReel ?? null;
}

/** The film of the last month, and what was seen in the videos of the child's present age. */
export function useResults() {
  const present = usePresentBracket();
  const bracket = present.data;
  const reel = useChildData(getHighlightReel, { onError: tellFailure });
  const detections = useChildData(
    async childId =>
      bracket
        ? getSmartMilestoneVideos({ childId, ageGroupId: bracket.id, isAllDetections: false }, isToConfirm)
        : undefined,
    { keys: [bracket?.id], onError: tellFailure },
  );
  const counts = useProcessingCounts(detections.reload);

  const parts = [present, reel, detections];
  return {
    bracket,
    reel: reel.data,
    // Where the child has no bracket, there is none to see anything for.
    detections: bracket === null ? noDetections : detections.data,
    /** Of what nothing former stands for. */
    failure: parts.find(({ data, failure }) => data === undefined && failure)?.failure,
    isLoading: parts.some(({ loading }) => loading),
    counts,
    reload: () => [...parts, counts].forEach(part => part.reload()),
    onConfirmed: (behaviourId: string) => {
      detections.setData(data => data && withoutMilestone(behaviourId)(data));
      // With the last one, the tab's mark for results goes as well.
      if (detections.data?.items.length === 1) counts.reload();
    },
  };
}
