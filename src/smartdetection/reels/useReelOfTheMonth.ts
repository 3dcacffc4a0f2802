import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';
import { sendMutation } from '@/services/GraphqlClient';
import updateHighLightVideoReel, {
  type SmartDetectionApisUpdateHighLightVideoReelsMutation,
} from '@/smartdetection/operations/__generated__/SmartDetectionApisUpdateHighLightVideoReelsMutation.graphql';
import { getHighlightReel } from '@/smartdetection/results/useResults';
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
  const { failure } = await sendMutation<SmartDetectionApisUpdateHighLightVideoReelsMutation>(
    updateHighLightVideoReel,
    { highlightReelId: reel.id },
  );
  if (failure) showAlert(failure.message);
  return null;
}

export function useReelOfTheMonth(): HighlightReel | null | undefined {
  return useHomeLoad(async childId => countShowing(await getHighlightReel(childId))).data;
}
