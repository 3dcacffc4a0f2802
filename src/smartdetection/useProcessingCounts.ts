import { useStoreActions, useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';

/** How many videos are in processing. All who ask share one count, which also follows an upload. */
export function useProcessingCounts() {
  const getCount = useStoreActions(actions => actions.getSmartDetectionProcessingCount);
  const load = useChildData(childId => getCount({ childId }));
  return { ...load, data: useStoreState(state => state.smartDetectionVideoCount) };
}
