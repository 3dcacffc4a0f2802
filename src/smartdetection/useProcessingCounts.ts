import { useStoreActions, useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';

/**
 * How many videos are in processing. All who ask share one count, which also follows an upload. Undefined until it is
 * known, null where no video was ever sent.
 */
export function useProcessingCounts() {
  const getCount = useStoreActions(actions => actions.getSmartDetectionProcessingCount);
  const load = useChildData(childId => getCount({ childId }));
  return { ...load, data: useStoreState(state => state.smartDetectionVideoCount) ?? load.data };
}
