import { fetchQuery } from '@/services/GraphqlClient';
import { getSmartMilestoneVideos, isToConfirm, withoutMilestone } from '@/smartdetection/getSmartMilestoneVideos';
import getHighLightVideoReels, {
  type SmartDetectionApisGetHighLightVideoReelsQuery,
} from '@/smartdetection/operations/__generated__/SmartDetectionApisGetHighLightVideoReelsQuery.graphql';
import { usePresentBracket } from '@/smartdetection/results/usePresentBracket';
import { tellFailure } from '@/smartdetection/tellFailure';
import type { HighlightReel } from '@/smartdetection/types';
import { useProcessingCounts } from '@/smartdetection/useProcessingCounts';
import { useChildData } from '@/store/useChildData';

export async function getHighlightReel(childId: string): Promise<HighlightReel | null> {
  const answer = await fetchQuery<SmartDetectionApisGetHighLightVideoReelsQuery>(getHighLightVideoReels, { childId });
  return answer.getHighlightReel ?? null;
}

/** The film of the last month, and what was seen in the videos of the child's present age. */
export function useResults() {
  const present = usePresentBracket();
  const { bracket } = present;
  const counts = useProcessingCounts();
  const reel = useChildData(getHighlightReel, { onError: tellFailure });
  const detections = useChildData(
    async childId =>
      bracket && getSmartMilestoneVideos({ childId, ageGroupId: bracket.id, isAllDetections: false }, isToConfirm),
    { keys: [bracket?.id], onError: tellFailure },
  );

  const parts = [present, counts, reel, detections];
  return {
    bracket,
    counts: counts.data,
    reel: reel.data,
    detections: detections.data,
    isLoading: parts.some(({ loading }) => loading),
    hasFailed: parts.some(({ failure }) => failure),
    reload: () => parts.forEach(part => part.reload()),
    onConfirmed: (behaviourId: string) => {
      detections.setData(data => data && withoutMilestone(behaviourId)(data));
      // With the last one, the tab's mark for results goes as well.
      if (detections.data?.items.length === 1) counts.reload();
    },
  };
}
