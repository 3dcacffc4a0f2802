import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import getHighLightVideoReels, {
  type SmartDetectionMainApisGetHighLightVideoReelsQuery,
} from '@/smartdetection/operations/__generated__/SmartDetectionMainApisGetHighLightVideoReelsQuery.graphql';
import updateHighLightVideoReel, {
  type SmartDetectionMainApisUpdateHighLightVideoReelsMutation,
} from '@/smartdetection/operations/__generated__/SmartDetectionMainApisUpdateHighLightVideoReelsMutation.graphql';
import type { HighlightReel } from '@/smartdetection/types';
import { useHomeLoad } from '@/store/useHomeLoad';

/** The signed-in start at which a reel has been shown often enough. The app counts them while there is a count. */
const LAST_START = 4;

/** Begins the count with the first reel, and ends it with the reel. */
async function countShowing(reel: HighlightReel | null): Promise<HighlightReel | null> {
  const count = await storage.getItem('sessionCount');
  if (Number.parseInt(count ?? '', 10) !== LAST_START) {
    if (!count || count === 'NaN') await storage.setItem('sessionCount', '1');
    return reel;
  }
  await storage.setItem('sessionCount', '');
  if (!reel) return null;
  const { failure } = await sendMutation<SmartDetectionMainApisUpdateHighLightVideoReelsMutation>(
    updateHighLightVideoReel,
    { highlightReelId: reel.id },
  );
  if (failure) showAlert(failure.message);
  return null;
}

export function useReelOfTheMonth(): HighlightReel | null | undefined {
  return useHomeLoad(async childId => {
    const { getHighlightReel } = await fetchQuery<SmartDetectionMainApisGetHighLightVideoReelsQuery>(
      getHighLightVideoReels,
      { childId },
    );
    return countShowing(getHighlightReel ?? null);
  }).data;
}
