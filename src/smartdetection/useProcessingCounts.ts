import { useEffect, useEffectEvent, useRef } from 'react';

import { useStoreActions, useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';

/**
 * How many videos are in processing. All who ask share one count, which also follows an upload. Undefined until it is
 * known, null where no video was ever sent. `onProgress`: one was sent, or looked through, so there is more to see.
 */
export function useProcessingCounts(onProgress: () => void = () => undefined) {
  const getCount = useStoreActions(actions => actions.getSmartDetectionProcessingCount);
  const load = useChildData(childId => getCount({ childId }));
  const data = useStoreState(state => state.smartDetectionVideoCount) ?? load.data;

  const progress = data && `${data.processing_videos_count}/${data.total_videos_count}`;
  const former = useRef(progress);
  const tell = useEffectEvent(onProgress);
  useEffect(() => {
    if (former.current && former.current !== progress) tell();
    former.current = progress;
  }, [progress]);

  return { ...load, data };
}
